import { gsap } from 'gsap';
import { Point, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { fitFontSize, toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { UIButtonBase } from './UIButtonBase.ts';

export interface SingleSpriteButtonOptions {
  textureUp?: Texture;
  textureDisable?: Texture;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  text?: string;
  style?: TextStyleRecord;
  /** Room that the label leaves free; without it the label keeps its size. */
  paddingText?: number;
}

const GROWTH = 0.1;

/** A button of one picture that lights up under the pointer and shrinks when it is pressed. */
export class UIButtonSingleSprite extends UIButtonBase {
  useTweenOver = false;
  useTweenDown = true;
  colorDisabled = 0xa5a5a5;
  readonly txtName: Text | null = null;

  private readonly _btnHover: Sprite;
  private readonly _btnDisable: Sprite | null = null;
  private readonly _currentScale = new Point(1, 1);
  private _enabled = true;

  constructor(options: SingleSpriteButtonOptions = {}) {
    super(options);
    const texture = this._btnUp.texture;
    this._btnHover = this.addChild(new Sprite({ texture, anchor: 0.5, blendMode: 'screen', visible: false }));
    this.currentScale = { x: options.scale ?? options.scaleX ?? 1, y: options.scale ?? options.scaleY ?? 1 };
    this.scale.copyFrom(this._currentScale);
    if (options.textureDisable) {
      this._btnDisable = this.addChild(new Sprite({ texture: options.textureDisable, anchor: 0.5, visible: false }));
    }
    if (options.text) this.txtName = this._makeLabel(options.text, options);
    this.pointerOver(() => this._onOver());
    this.pointerOut(() => this._onOut());
    this.pointerDown(() => this._onDown());
    this.pointerUp(() => this._onUp());
    this.pointerUpOutSide(() => this.resetEffectButton());
  }

  /** The scale at rest. */
  get currentScale(): PointData {
    return this._currentScale;
  }
  set currentScale(scale: PointData) {
    this._currentScale.copyFrom(scale);
  }

  get enabled(): boolean {
    return this._enabled;
  }
  set enabled(value: boolean) {
    this._enabled = value;
    this.interactButtonMode = value;
    this._btnUp.visible = value || !this._btnDisable;
    this._btnHover.visible = false;
    if (this._btnDisable) this._btnDisable.visible = !value;
    for (const child of this.children) {
      if (child !== this._btnHover && child !== this._btnDisable) child.tint = value ? 0xffffff : this.colorDisabled;
    }
  }

  override get texture(): Texture | null {
    return super.texture;
  }
  override set texture(texture: Texture | null) {
    super.texture = texture;
    if (texture) this._btnHover.texture = texture;
  }

  resetEffectButton(): void {
    this._btnHover.visible = false;
    this._btnUp.visible = true;
    this._tweenButton(this._currentScale);
  }

  /** The look under the pointer, without one. */
  effectHover(): void {
    this._btnHover.visible = true;
    this._btnUp.visible = true;
  }

  _tweenButton(scale: PointData, duration = 0.1): void {
    gsap.killTweensOf(this);
    gsap.to(this, { scaleX: scale.x, scaleY: scale.y, duration });
  }

  _onOver(): void {
    this._btnHover.visible = true;
    if (this._btnDisable) this._btnDisable.visible = false;
    if (this.useTweenOver) this._tweenButton(this._grown(GROWTH));
  }

  _onOut(): void {
    this.resetEffectButton();
    if (this._btnDisable) this._btnDisable.visible = false;
  }

  _onDown(): void {
    if (this.useTweenDown) this._tweenButton(this._grown(-GROWTH), 0.05);
  }

  _onUp(): void {
    if (this.useTweenDown) this._tweenButton(this.useTweenOver ? this._grown(GROWTH) : this._currentScale);
  }

  private _grown(by: number): PointData {
    return { x: this._currentScale.x + by, y: this._currentScale.y + by };
  }

  private _makeLabel(text: string, { style, paddingText }: SingleSpriteButtonOptions): Text {
    this.name = text;
    const label = new Text({ text, style: toTextStyle(style ?? { fill: 0xffffff }), anchor: 0.5 });
    if (paddingText) fitFontSize(label, this.width - paddingText);
    return this.addChild(label);
  }
}
