import '../extensions/display.ts';
import { Sprite, Text } from 'pixi.js';
import type { DestroyOptions, PointData, Texture } from 'pixi.js';
import { stage } from '../stage.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { PressEffect } from '../press/PressEffect.ts';
import { PressState, watchPress } from '../press/PressState.ts';

type SpriteButtonState = 'up' | 'down' | 'hover' | 'out' | 'disable';

const TIME = 0.1;

/** A button of one picture: it lights up and grows under the pointer, shrinks when pressed and greys when disabled. */
export class SpriteButton extends Sprite {
  static readonly UP = 'up';
  static readonly DOWN = 'down';
  static readonly HOVER = 'hover';
  static readonly OUT = 'out';

  /** Whether the button grows under the pointer, and whether it changes its size when pressed. */
  useTween = true;
  useTweenDown = true;
  /** Owners clear it when they have moved the button; the button finds its place by itself. */
  originalPivot: PointData | null = null;

  private readonly _press = new PressState();
  private readonly _effect = new PressEffect(this, () => ({
    x: (0.5 - this.anchor.x) * this.texture.width,
    y: (0.5 - this.anchor.y) * this.texture.height,
  }));
  private _state: SpriteButtonState = 'up';
  private _isEnabled = true;
  private _light?: Sprite;
  private _caption?: Text;

  constructor(texture: Texture, name = '') {
    super(texture);
    this.name = name;
    this.interactButtonMode = true;
    watchPress(this, (event) => this.handleEvent(event));
  }

  override get texture(): Texture {
    return super.texture;
  }
  /** Also under the pointer, where the old picture would shine through. */
  override set texture(texture: Texture) {
    super.texture = texture;
    if (this._light) this._light.texture = texture;
  }

  handleEvent(event: 'up' | 'down' | 'hover' | 'out'): void {
    if (this._isEnabled) this.currentState = this._press.next(event);
  }

  onMouseHover(): void {
    this.handleEvent('hover');
  }

  onMouseOut(): void {
    this.handleEvent('out');
  }

  get currentState(): SpriteButtonState {
    return this._state;
  }
  set currentState(state: SpriteButtonState) {
    this._state = state;
    if (state === 'down') this.effectDown();
    else if (state === 'hover') this.effectHover();
    else this.effectReset(true);
  }

  effectHover(): void {
    this._showLight();
    if (this.useTween) this._effect.play(1.1, TIME);
    else this._effect.reset(0);
  }

  effectDown(): void {
    this._showLight();
    // Under a finger a smaller button would not be seen.
    if (this.useTweenDown) this._effect.play(stage.isMobilePage ? 1.1 : 0.9, TIME);
    else this._effect.reset(0);
  }

  effectReset(animated: boolean): void {
    if (this._light) this._light.visible = false;
    this._effect.reset(animated ? TIME : 0);
  }

  /** The bright copy of the picture that is laid over it. */
  get hoverLayer(): Sprite {
    this._light ??= this.addChildAt(new Sprite({ texture: this.texture, blendMode: 'screen', visible: false }), 0);
    return this._light;
  }
  set hoverLayer(layer: Sprite) {
    if (layer === this._light) return;
    this._light?.destroy();
    this._light = this.addChildAt(layer, 0);
  }

  createLabel(text = '', style: TextStyleRecord = {}): Text {
    this._caption?.destroy();
    this._caption = new Text({ text, style: toTextStyle(style), anchor: 0.5 });
    this._caption.position.set((0.5 - this.anchor.x) * this.texture.width, (0.5 - this.anchor.y) * this.texture.height);
    return this.addChild(this._caption);
  }

  getLabel(): Text | undefined {
    return this._caption;
  }

  get enabled(): boolean {
    return this._isEnabled;
  }
  set enabled(value: boolean) {
    this._isEnabled = value;
    this.interactButtonMode = value;
    this.tint = value ? 0xffffff : 0xbdbdbd;
    this._press.pressed = false;
    this.currentState = value ? 'up' : 'disable';
  }

  override destroy(options: DestroyOptions = { children: true }): void {
    super.destroy(options);
  }

  dispose(): void {
    this.destroy();
  }

  private _showLight(): void {
    const light = this.hoverLayer;
    light.texture = this.texture;
    light.anchor.copyFrom(this.anchor);
    light.blendMode = 'screen';
    light.visible = true;
  }
}
