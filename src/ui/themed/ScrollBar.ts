import { Texture } from 'pixi.js';
import type { Container, FederatedPointerEvent } from 'pixi.js';
import { Button, pictureTheme } from './Button.ts';
import { Control } from './Control.ts';
import type { Orientation } from './LayoutGroup.ts';
import { ScrollArea } from './ScrollArea.ts';
import { Theme } from './Theme.ts';

/** A track with a thumb that follows the content of a scroll area and moves it. */
export class ScrollBar extends Control {
  /**
   * Pictures of the track, the thumb, the pressed thumb, the thumb under the pointer, and what lies on the thumb's
   * middle, in this order.
   */
  static FromTexture(
    area: ScrollArea,
    textures: Texture[],
    orientation: Orientation = 'vertical',
  ): ScrollBar | undefined {
    const [track, up, down = up, hover = up, grip] = textures;
    if (!track || !(area instanceof ScrollArea)) return undefined;
    const thumb = up ?? Texture.EMPTY;
    const theme = pictureTheme('scroll_bar', {
      [`${orientation}_track`]: track,
      [`${orientation}_up`]: thumb,
      [`${orientation}_down`]: down ?? thumb,
      [`${orientation}_hover`]: hover ?? thumb,
      ...(grip && { [`${orientation}_thumb`]: grip }),
    });
    theme.thumbSize = orientation === 'vertical' ? thumb.height : thumb.width;
    return new ScrollBar(area, theme, orientation);
  }

  readonly thumb: Thumb;
  isFixedThumbSize = false;
  thumbSize = 20;
  isAlwaysVisible = false;

  private _grip?: { pointerId: number; offset: number };

  constructor(
    readonly area: ScrollArea,
    theme: Theme = Theme.global,
    readonly orientation: Orientation = 'vertical',
  ) {
    super(theme, 'scroll_bar', [`${orientation}_track`]);
    this.thumb = this.addChild(new Thumb(theme, orientation));
    this.interactive = true;
    this.on('pointerdown', (event) => this._onPress(event));
    this.on('globalpointermove', (event) => this._onMove(event));
    this.on('pointerup', () => (this._grip = undefined));
    this.on('pointerupoutside', () => (this._grip = undefined));
    area.bar = this;
    if (this._lies) this.width = area.width;
    else this.height = area.height;
  }

  /** Whether the track is drawn; a bar without one shows its thumb alone. */
  get invalidTrack(): boolean {
    return this.skin(this.currentState)?.visible ?? false;
  }
  set invalidTrack(value: boolean) {
    const track = this.skin(this.currentState);
    if (track) track.visible = value;
  }

  /** Moves the thumb along the track as far as it goes; tells whether it moved. */
  moveThumb(x: number, y: number): boolean {
    const before = this._place;
    this._place = Math.min(Math.max(this._lies ? x : y, 0), this._way);
    return this._place !== before;
  }

  /** Brings the content to where the thumb stands. */
  scrollToThumb(): void {
    const { content } = this.area;
    const part = this._way > 0 ? this._place / this._way : 0;
    if (this._lies) content.x = -part * this._contentWay;
    else content.y = -part * this._contentWay;
  }

  /** Brings the thumb to where the content stands. */
  followContent(): void {
    const { content } = this.area;
    const place = this._contentWay > 0 ? (-(this._lies ? content.x : content.y) / this._contentWay) * this._way : 0;
    this.moveThumb(place, place);
  }

  private get _lies(): boolean {
    return this.orientation === 'horizontal';
  }
  private get _place(): number {
    return this._lies ? this.thumb.x : this.thumb.y;
  }
  private set _place(value: number) {
    if (this._lies) this.thumb.x = value;
    else this.thumb.y = value;
  }
  /** How far the thumb can go, and how far the content. */
  private get _way(): number {
    return Math.max(0, this._lies ? this.layoutWidth - this.thumb.width : this.layoutHeight - this.thumb.height);
  }
  private get _contentWay(): number {
    const { area } = this;
    return Math.max(0, this._lies ? area.content.width - area.width : area.content.height - area.height);
  }

  private _onPress(event: FederatedPointerEvent): void {
    event.stopPropagation();
    const length = this._lies ? this.thumb.width : this.thumb.height;
    const pointer = this._along(event);
    const onThumb = pointer >= this._place && pointer <= this._place + length;
    this._grip = { pointerId: event.pointerId, offset: onThumb ? pointer - this._place : length / 2 };
    this._onMove(event);
  }

  private _onMove(event: FederatedPointerEvent): void {
    if (this._grip?.pointerId !== event.pointerId) return;
    const place = this._along(event) - this._grip.offset;
    if (this.moveThumb(place, place)) this.scrollToThumb();
  }

  private _along(event: FederatedPointerEvent): number {
    const { x, y } = event.getLocalPosition(this);
    return this._lies ? x : y;
  }
}

class Thumb extends Button {
  /** Keeps its size, however long the thumb is. */
  private readonly _grip?: Container;

  constructor(theme: Theme, orientation: Orientation) {
    super(theme, 'scroll_bar', [`${orientation}_up`, `${orientation}_hover`, `${orientation}_down`]);
    this._grip = theme.getSkin('scroll_bar', `${orientation}_thumb`);
    if (this._grip) this.addChild(this._grip);
    this.updateDimensions();
    if (theme !== Theme.global) return;
    if (orientation === 'horizontal') this.width = theme.thumbSize * 3;
    else this.height = theme.thumbSize * 3;
  }

  override get currentState(): string {
    return super.currentState;
  }
  override set currentState(state: string) {
    const [up = ''] = this.validStates;
    super.currentState = state.includes('_') ? state : up.replace('up', state);
  }

  override updateDimensions(): void {
    super.updateDimensions();
    this._grip?.position.set((this.layoutWidth - this._grip.width) / 2, (this.layoutHeight - this._grip.height) / 2);
  }
}
