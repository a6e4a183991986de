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

  private readonly press = new PressState();
  private readonly effect = new PressEffect(this, () => ({
    x: (0.5 - this.anchor.x) * this.texture.width,
    y: (0.5 - this.anchor.y) * this.texture.height,
  }));
  private state: SpriteButtonState = 'up';
  private isEnabled = true;
  private light?: Sprite;
  private caption?: Text;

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
    if (this.light) this.light.texture = texture;
  }

  handleEvent(event: 'up' | 'down' | 'hover' | 'out'): void {
    if (this.isEnabled) this.currentState = this.press.next(event);
  }

  onMouseHover(): void {
    this.handleEvent('hover');
  }

  onMouseOut(): void {
    this.handleEvent('out');
  }

  get currentState(): SpriteButtonState {
    return this.state;
  }
  set currentState(state: SpriteButtonState) {
    this.state = state;
    if (state === 'down') this.effectDown();
    else if (state === 'hover') this.effectHover();
    else this.effectReset(true);
  }

  effectHover(): void {
    this.showLight();
    if (this.useTween) this.effect.play(1.1, TIME);
    else this.effect.reset(0);
  }

  effectDown(): void {
    this.showLight();
    // Under a finger a smaller button would not be seen.
    if (this.useTweenDown) this.effect.play(stage.isMobilePage ? 1.1 : 0.9, TIME);
    else this.effect.reset(0);
  }

  effectReset(animated: boolean): void {
    if (this.light) this.light.visible = false;
    this.effect.reset(animated ? TIME : 0);
  }

  /** The bright copy of the picture that is laid over it. */
  get hoverLayer(): Sprite {
    this.light ??= this.addChildAt(new Sprite({ texture: this.texture, blendMode: 'screen', visible: false }), 0);
    return this.light;
  }
  set hoverLayer(layer: Sprite) {
    if (layer === this.light) return;
    this.light?.destroy();
    this.light = this.addChildAt(layer, 0);
  }

  createLabel(text = '', style: TextStyleRecord = {}): Text {
    this.caption?.destroy();
    this.caption = new Text({ text, style: toTextStyle(style), anchor: 0.5 });
    this.caption.position.set((0.5 - this.anchor.x) * this.texture.width, (0.5 - this.anchor.y) * this.texture.height);
    return this.addChild(this.caption);
  }

  getLabel(): Text | undefined {
    return this.caption;
  }

  get enabled(): boolean {
    return this.isEnabled;
  }
  set enabled(value: boolean) {
    this.isEnabled = value;
    this.interactButtonMode = value;
    this.tint = value ? 0xffffff : 0xbdbdbd;
    this.press.pressed = false;
    this.currentState = value ? 'up' : 'disable';
  }

  override destroy(options: DestroyOptions = { children: true }): void {
    super.destroy(options);
  }

  dispose(): void {
    this.destroy();
  }

  private showLight(): void {
    const light = this.hoverLayer;
    light.texture = this.texture;
    light.anchor.copyFrom(this.anchor);
    light.blendMode = 'screen';
    light.visible = true;
  }
}
