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

  private grip?: { pointerId: number; offset: number };

  constructor(
    readonly area: ScrollArea,
    theme: Theme = Theme.global,
    readonly orientation: Orientation = 'vertical',
  ) {
    super(theme, 'scroll_bar', [`${orientation}_track`]);
    this.thumb = this.addChild(new Thumb(theme, orientation));
    this.interactive = true;
    this.on('pointerdown', (event) => this.onPress(event));
    this.on('globalpointermove', (event) => this.onMove(event));
    this.on('pointerup', () => (this.grip = undefined));
    this.on('pointerupoutside', () => (this.grip = undefined));
    area.bar = this;
    if (this.lies) this.width = area.width;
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
    const before = this.place;
    this.place = Math.min(Math.max(this.lies ? x : y, 0), this.way);
    return this.place !== before;
  }

  /** Brings the content to where the thumb stands. */
  scrollToThumb(): void {
    const { content } = this.area;
    const part = this.way > 0 ? this.place / this.way : 0;
    if (this.lies) content.x = -part * this.contentWay;
    else content.y = -part * this.contentWay;
  }

  /** Brings the thumb to where the content stands. */
  followContent(): void {
    const { content } = this.area;
    const place = this.contentWay > 0 ? (-(this.lies ? content.x : content.y) / this.contentWay) * this.way : 0;
    this.moveThumb(place, place);
  }

  private get lies(): boolean {
    return this.orientation === 'horizontal';
  }
  private get place(): number {
    return this.lies ? this.thumb.x : this.thumb.y;
  }
  private set place(value: number) {
    if (this.lies) this.thumb.x = value;
    else this.thumb.y = value;
  }
  /** How far the thumb can go, and how far the content. */
  private get way(): number {
    return Math.max(0, this.lies ? this.layoutWidth - this.thumb.width : this.layoutHeight - this.thumb.height);
  }
  private get contentWay(): number {
    const { area } = this;
    return Math.max(0, this.lies ? area.content.width - area.width : area.content.height - area.height);
  }

  private onPress(event: FederatedPointerEvent): void {
    event.stopPropagation();
    const length = this.lies ? this.thumb.width : this.thumb.height;
    const pointer = this.along(event);
    const onThumb = pointer >= this.place && pointer <= this.place + length;
    this.grip = { pointerId: event.pointerId, offset: onThumb ? pointer - this.place : length / 2 };
    this.onMove(event);
  }

  private onMove(event: FederatedPointerEvent): void {
    if (this.grip?.pointerId !== event.pointerId) return;
    const place = this.along(event) - this.grip.offset;
    if (this.moveThumb(place, place)) this.scrollToThumb();
  }

  private along(event: FederatedPointerEvent): number {
    const { x, y } = event.getLocalPosition(this);
    return this.lies ? x : y;
  }
}

class Thumb extends Button {
  /** Keeps its size, however long the thumb is. */
  private readonly grip?: Container;

  constructor(theme: Theme, orientation: Orientation) {
    super(theme, 'scroll_bar', [`${orientation}_up`, `${orientation}_hover`, `${orientation}_down`]);
    this.grip = theme.getSkin('scroll_bar', `${orientation}_thumb`);
    if (this.grip) this.addChild(this.grip);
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
    this.grip?.position.set((this.layoutWidth - this.grip.width) / 2, (this.layoutHeight - this.grip.height) / 2);
  }
}
