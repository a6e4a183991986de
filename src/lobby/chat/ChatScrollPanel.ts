import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import type { DestroyOptions, FederatedPointerEvent } from 'pixi.js';
import { EnterFrameInfo } from '../../core/frames.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MouseScrollEvent } from '../../ui/kit/Interaction/MouseScrollEvent.ts';
import { RowCuller } from '../../ui/kit/RowCuller.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';

const BAR_WIDTH = 25;
const THUMB_HEIGHT = 40;

const box = (width: number, height: number, tint: number): Sprite => {
  const sprite = new Sprite({ texture: Texture.WHITE, tint });
  sprite.setSize(width, height);
  return sprite;
};

/** The chat's scrolling window. It scrolls by the thumb of its bar or by dragging the lines. */
export class ChatScrollPanel extends CompoBase {
  private readonly _lines = this.addChild(new Container({ label: 'lines' }));
  private readonly _window = this.addChild(new Graphics());
  private readonly _wheel: MouseScrollEvent;
  private readonly _culler: RowCuller;
  private readonly _view: { x: number; y: number };
  private _bar: Sprite;
  private _thumb: Sprite;
  /** What the pointer holds, and where. */
  private _held?: { thumb: boolean; offset: number };

  constructor(
    viewWidth: number,
    viewHeight: number,
    private readonly _content: Container,
  ) {
    super();
    this.name = 'scrollChatContent';
    this._view = { x: viewWidth, y: viewHeight };
    this._lines.addChild(_content);
    this._lines.mask = this._window;
    this._lines.eventMode = 'static';
    this._lines.on('pointerdown', (event: FederatedPointerEvent) => this._hold(event, false));
    this._lines.on('globalpointermove', (event: FederatedPointerEvent) => this._move(event));
    for (const end of ['pointerup', 'pointerupoutside']) this._lines.on(end, () => (this._held = undefined));
    this._wheel = new MouseScrollEvent(this._lines, true);
    this._wheel.onMouseScroll = (_event, { y }) => this._moveTo(_content.y - y);
    this._culler = new RowCuller(_content, this._view);
    this._bar = this.addChild(box(BAR_WIDTH, viewHeight, 0x222222));
    this._bar.x = viewWidth;
    this._thumb = new Sprite();
    this._cursor = box(BAR_WIDTH, THUMB_HEIGHT, 0xaaaaaa);
    this._cutWindow(0, 0);
    EnterFrameInfo.addEventEnterFrame(this._onFrame);
  }

  get viewHeight(): number {
    return this._view.y;
  }
  set viewHeight(height: number) {
    this._view.y = height;
    this._cutWindow(0, 0);
  }

  /** What fits beside the bar. */
  get lineWidth(): number {
    return Math.min(this._view.x, this._bar.x);
  }

  get scrollBarX(): number {
    return this._bar.x;
  }
  set scrollBarX(x: number) {
    this._bar.x = x;
  }
  get scrollBarY(): number {
    return this._bar.y;
  }
  set scrollBarY(y: number) {
    this._bar.y = y;
  }

  /** A new bar takes over the thumb and the place of the old one. */
  get scrollBar(): Sprite {
    return this._bar;
  }
  set scrollBar(bar: Sprite) {
    if (bar === this._bar) return;
    bar.position.copyFrom(this._bar);
    bar.addChild(this._thumb);
    this._thumb.x = (bar.texture.width - this._thumb.width) / 2;
    this._bar.destroy();
    this._bar = this.addChild(bar);
  }

  get _cursor(): Sprite {
    return this._thumb;
  }
  set _cursor(thumb: Sprite) {
    if (thumb === this._thumb) return;
    this._thumb.destroy();
    this._thumb = this._bar.addChild(thumb);
    thumb.interactButtonMode = true;
    thumb.on('pointerdown', (event: FederatedPointerEvent) => this._hold(event, true));
    thumb.on('globalpointermove', (event: FederatedPointerEvent) => this._move(event));
    for (const end of ['pointerup', 'pointerupoutside']) thumb.on(end, () => this._release());
  }

  /** The window becomes the box of this object, which isn't shown itself. */
  set maskContent({ x, y, width, height }: Pick<Container, 'x' | 'y' | 'width' | 'height'>) {
    this._view.x = width;
    this._view.y = height;
    this._cutWindow(x, y);
  }

  /** A few lines stand at the bottom. */
  movieCursorToEnd(): void {
    if (this._held) return;
    this._content.y = -this._surplus;
    this._thumb.y = this._track;
  }

  override destroy(options?: DestroyOptions): void {
    this._wheel.stopEvent();
    EnterFrameInfo.removeEventEnterFrame(this._onFrame);
    super.destroy(options);
  }

  private readonly _onFrame = (): void => void this._culler.onFrame(true);

  /** The height by which the lines overflow the window; negative when they fit. */
  private get _surplus(): number {
    return this._content.height - this._view.y;
  }
  private get _track(): number {
    return this._view.y - this._thumb.height;
  }

  private _cutWindow(x: number, y: number): void {
    this._window.clear().rect(x, y, this._view.x, this._view.y).fill(0xffffff);
    this._lines.hitArea = new Rectangle(x, y, this._view.x, this._view.y);
  }

  private _hold(event: FederatedPointerEvent, thumb: boolean): void {
    const { y } = event.getLocalPosition(this);
    this._held = { thumb, offset: y - (thumb ? this._thumb.y : this._content.y) };
  }

  private _move(event: FederatedPointerEvent): void {
    if (!this._held || this._content.y > 0) return;
    const y = event.getLocalPosition(this).y - this._held.offset;
    this._moveTo(this._held.thumb ? (-this._surplus * y) / this._track : y);
  }

  private _release(): void {
    this._held = undefined;
    if (this._content.y > 0) this._moveTo(0);
  }

  private _moveTo(y: number): void {
    const surplus = Math.max(0, this._surplus);
    this._content.y = Math.min(0, Math.max(-surplus, y));
    this._thumb.y = surplus > 0 ? (-this._content.y / surplus) * this._track : 0;
  }
}
