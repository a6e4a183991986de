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
  private readonly lines = this.addChild(new Container({ label: 'lines' }));
  private readonly window = this.addChild(new Graphics());
  private readonly wheel: MouseScrollEvent;
  private readonly culler: RowCuller;
  private readonly view: { x: number; y: number };
  private bar: Sprite;
  private thumb: Sprite;
  /** What the pointer holds, and where. */
  private held?: { thumb: boolean; offset: number };

  constructor(
    viewWidth: number,
    viewHeight: number,
    private readonly content: Container,
  ) {
    super();
    this.name = 'scrollChatContent';
    this.view = { x: viewWidth, y: viewHeight };
    this.lines.addChild(content);
    this.lines.mask = this.window;
    this.lines.eventMode = 'static';
    this.lines.on('pointerdown', (event: FederatedPointerEvent) => this.hold(event, false));
    this.lines.on('globalpointermove', (event: FederatedPointerEvent) => this.move(event));
    for (const end of ['pointerup', 'pointerupoutside']) this.lines.on(end, () => (this.held = undefined));
    this.wheel = new MouseScrollEvent(this.lines, true);
    this.wheel.onMouseScroll = (_event, { y }) => this.moveTo(content.y - y);
    this.culler = new RowCuller(content, this.view);
    this.bar = this.addChild(box(BAR_WIDTH, viewHeight, 0x222222));
    this.bar.x = viewWidth;
    this.thumb = new Sprite();
    this._cursor = box(BAR_WIDTH, THUMB_HEIGHT, 0xaaaaaa);
    this.cutWindow(0, 0);
    EnterFrameInfo.addEventEnterFrame(this.onFrame);
  }

  get viewHeight(): number {
    return this.view.y;
  }
  set viewHeight(height: number) {
    this.view.y = height;
    this.cutWindow(0, 0);
  }

  get scrollBarX(): number {
    return this.bar.x;
  }
  set scrollBarX(x: number) {
    this.bar.x = x;
  }
  get scrollBarY(): number {
    return this.bar.y;
  }
  set scrollBarY(y: number) {
    this.bar.y = y;
  }

  /** A new bar takes over the thumb and the place of the old one. */
  get scrollBar(): Sprite {
    return this.bar;
  }
  set scrollBar(bar: Sprite) {
    if (bar === this.bar) return;
    bar.position.copyFrom(this.bar);
    bar.addChild(this.thumb);
    this.thumb.x = (bar.texture.width - this.thumb.width) / 2;
    this.bar.destroy();
    this.bar = this.addChild(bar);
  }

  get _cursor(): Sprite {
    return this.thumb;
  }
  set _cursor(thumb: Sprite) {
    if (thumb === this.thumb) return;
    this.thumb.destroy();
    this.thumb = this.bar.addChild(thumb);
    thumb.interactButtonMode = true;
    thumb.on('pointerdown', (event: FederatedPointerEvent) => this.hold(event, true));
    thumb.on('globalpointermove', (event: FederatedPointerEvent) => this.move(event));
    for (const end of ['pointerup', 'pointerupoutside']) thumb.on(end, () => this.release());
  }

  /** The window becomes the box of this object, which isn't shown itself. */
  set maskContent({ x, y, width, height }: Pick<Container, 'x' | 'y' | 'width' | 'height'>) {
    this.view.x = width;
    this.view.y = height;
    this.cutWindow(x, y);
  }

  /** A few lines stand at the bottom. */
  movieCursorToEnd(): void {
    if (this.held) return;
    this.content.y = -this.surplus;
    this.thumb.y = this.track;
  }

  override dispose(): void {
    super.dispose();
    this.wheel.stopEvent();
    EnterFrameInfo.removeEventEnterFrame(this.onFrame);
  }

  override destroy(options?: DestroyOptions): void {
    this.dispose();
    super.destroy(options);
  }

  private readonly onFrame = (): void => void this.culler.onFrame(true);

  /** The height by which the lines overflow the window; negative when they fit. */
  private get surplus(): number {
    return this.content.height - this.view.y;
  }
  private get track(): number {
    return this.view.y - this.thumb.height;
  }

  private cutWindow(x: number, y: number): void {
    this.window.clear().rect(x, y, this.view.x, this.view.y).fill(0xffffff);
    this.lines.hitArea = new Rectangle(x, y, this.view.x, this.view.y);
  }

  private hold(event: FederatedPointerEvent, thumb: boolean): void {
    const { y } = event.getLocalPosition(this);
    this.held = { thumb, offset: y - (thumb ? this.thumb.y : this.content.y) };
  }

  private move(event: FederatedPointerEvent): void {
    if (!this.held || this.content.y > 0) return;
    const y = event.getLocalPosition(this).y - this.held.offset;
    this.moveTo(this.held.thumb ? (-this.surplus * y) / this.track : y);
  }

  private release(): void {
    this.held = undefined;
    if (this.content.y > 0) this.moveTo(0);
  }

  private moveTo(y: number): void {
    const surplus = Math.max(0, this.surplus);
    this.content.y = Math.min(0, Math.max(-surplus, y));
    this.thumb.y = surplus > 0 ? (-this.content.y / surplus) * this.track : 0;
  }
}
