import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';
import { fitFontSize, toFontSize, toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { watchPress } from '../press/PressState.ts';
import { ImageButton } from './ImageButton.ts';

const TIME = { over: 0.1, down: 0.05, reset: 0.05 };

/** A picture with a centred label whose letters shrink until it fits the picture. */
export class TextSpriteButton extends ImageButton {
  /** The size at which the label starts, and the room that it leaves free. */
  fontSizeDef = 25;
  paddingText = 10;
  colorDisabled = 0xa5a5a5;
  /** Whether the button grows under the pointer, lights up there at all, and shrinks when pressed. */
  useTweenOver = false;
  usePointerOver = true;
  useTweenDown = true;

  private _face: Texture;
  private _caption?: Text;
  private _light?: Sprite;
  private _isEnabled = true;

  constructor(texture: Texture, text = '') {
    super(texture, text);
    this._face = texture;
    if (text) this.updateText(text);
    watchPress(this, (event) => {
      if (event === 'down') this._pressed();
      else if (event === 'hover') this._hovered();
      else this.effectReset(true);
    });
  }

  /** The label, made when it is first asked for. */
  get textName(): Text {
    if (!this._caption) {
      const style = toTextStyle({ fill: 0xffffff, fontSize: this.fontSizeDef });
      this._caption = this.addChild(new Text({ text: '', style, anchor: 0.5 }));
    }
    return this._caption;
  }

  get valueText(): string {
    return this._caption?.text ?? '';
  }

  updateText(text: string, style?: TextStyleRecord, padding?: number): void {
    this.textName.text = text;
    if (style) return this.changeStyleText(style, padding);
    this.textName.style.fontSize = this.fontSizeDef;
    this._fitLabel();
  }

  changeStyleText(style: TextStyleRecord, padding = 0): void {
    this.paddingText = padding;
    if (style.fontSize) this.fontSizeDef = toFontSize(style.fontSize);
    this.textName.style = toTextStyle({ fill: 0xffffff, fontSize: this.fontSizeDef, ...style });
    this._fitLabel();
  }

  /** Holds the button in its bright look and ignores the pointer. */
  highLightButton(on: boolean): void {
    this.effectReset(true);
    if (on) this._hovered();
    this.interactive = !on;
  }

  effectReset(animated: boolean): void {
    if (this._light) this._light.visible = false;
    if (animated) this._scaleParts(1, TIME.reset);
  }

  get enabled(): boolean {
    return this._isEnabled;
  }
  set enabled(value: boolean) {
    this._isEnabled = value;
    this.interactButtonMode = value;
    for (const child of this.children) child.tint = value ? 0xffffff : this.colorDisabled;
    this.effectReset(true);
  }

  /** The picture; owners exchange it to flip the button between two looks. */
  get textureButton(): Texture {
    return this._face;
  }
  set textureButton(texture: Texture) {
    this._face = texture;
    this.texture = texture;
    this.hoverLayer.texture = texture;
  }

  /** The bright copy of the picture, above it and beneath the label. */
  get hoverLayer(): Sprite {
    this._light ??= this.addChildAt(
      new Sprite({ texture: this._face, anchor: 0.5, blendMode: 'screen', visible: false }),
      1,
    );
    return this._light;
  }

  private _pressed(): void {
    this.effectReset(false);
    this.hoverLayer.visible = true;
    if (this.useTweenDown) this._scaleParts(0.9, TIME.down);
  }

  private _hovered(): void {
    if (!this.usePointerOver) return;
    this.effectReset(false);
    this.hoverLayer.visible = true;
    if (this.useTweenOver) this._scaleParts(1.1, TIME.over);
  }

  /** The parts scale, each about its middle; the button keeps the scale that its owner gave it. */
  private _scaleParts(scale: number, duration: number): void {
    for (const part of this.children) {
      stopTweensOf(part, 'scaleX,scaleY');
      gsap.to(part, { scaleX: scale, scaleY: scale, duration, ease: 'none' });
    }
  }

  private _fitLabel(): void {
    fitFontSize(this.textName, this._face.width - this.paddingText);
  }
}
