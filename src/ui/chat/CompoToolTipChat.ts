import { Text } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { messageText } from '../../core/texts.ts';
import { Timer } from '../../core/Timer.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { Graphics } from '../extensions/Graphics.ts';
import { toTextStyle } from '../extensions/text.ts';
import { CompoBase } from '../widgets/CompoBase.ts';

const YELLOW = 0xf1db5f;
const LINE_END = '\r';
const MARGIN = 6;
const WIDTH = { min: 70, max: 265 };
/** How far the tail sticks out. */
const TAIL = 13;
/** Where it leaves the balloon, where it points and where it comes back, for a balloon on each side of its seat. */
const TAILS = {
  left: { stands: [33, 45, 46], hangs: [30, 40, 42] },
  right: { stands: [39, 35, 55], hangs: [30, 32, 45] },
};

/** A speech balloon of a seat. Its lines leave one by one, the one farthest from the seat first. */
export class CompoToolTipChat extends CompoBase {
  /** The balloon stands above the seat, or hangs below it with its tail up. */
  static readonly TOP_RIGHT = 1;
  static readonly TOP_LEFT = 2;
  static readonly BOTTOM_LEFT = 3;
  static readonly BOTTOM_RIGHT = 4;

  Orient: number = CompoToolTipChat.TOP_LEFT;
  messageChat = '';
  /** Lines that still wait for their end. */
  totalMessage = 0;
  /** Whether lines leave by themselves. */
  useTimer = true;

  readonly theTip = this.addChild(new Graphics());
  readonly theText: Text;

  private readonly _timer = new Timer(1500, 0, () => this.WaitTimeOut());

  constructor(_owner?: unknown) {
    super();
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontWeight: 'bold',
      fontSize: 13,
      fill: 0x000000,
      align: 'left',
      wordWrap: true,
      wordWrapWidth: WIDTH.max - 2 * MARGIN,
    });
    this.theText = this.theTip.addChild(new Text({ text: '', x: MARGIN, style }));
    this.eventMode = 'none';
    this.visible = false;
  }

  private get _hangs(): boolean {
    return this.Orient === CompoToolTipChat.BOTTOM_LEFT || this.Orient === CompoToolTipChat.BOTTOM_RIGHT;
  }

  /** Says one more line. */
  addLine(text: string): void {
    const lines = this.messageChat ? this.messageChat.split(LINE_END) : [];
    if (this._hangs) lines.unshift(text);
    else lines.push(text);
    this.messageChat = lines.join(LINE_END);
    this.totalMessage++;
    this.drawTooltip();
  }

  drawTooltip(): void {
    this.theTip.visible = false;
    if (this.totalMessage === 0) {
      this.visible = false;
      return;
    }
    if (!this.messageChat) return;
    if (this.useTimer && !this._timer.running) this._timer.Start();
    if (this.messageChat === messageText('Cancel')) return;
    this.visible = true;
    this.showTip(this.messageChat);
  }

  /** One step of the timer: the farthest line goes. */
  WaitTimeOut(): void {
    this.totalMessage--;
    const lines = this.messageChat.split(LINE_END);
    this.messageChat = (this._hangs ? lines.slice(0, -1) : lines.slice(1)).join(LINE_END);
    if (this.totalMessage <= 0) {
      this.totalMessage = 0;
      this.messageChat = '';
      this._timer.Stop();
    }
    this.drawTooltip();
  }

  showTip(text: string): void {
    this.theText.text = StringUtils.breakString(text, 36);
    const textWidth = this.theText.width;
    const width = Math.min(Math.max(textWidth + 2 * MARGIN, WIDTH.min), WIDTH.max);
    const height = Math.max(this.theText.height + 6, 10);
    const isLeft = this.Orient === CompoToolTipChat.TOP_LEFT || this.Orient === CompoToolTipChat.BOTTOM_LEFT;
    // On the left of its seat, a wide balloon grows to the left, while its tail stays at the seat.
    let shift = 0;
    if (isLeft) shift = textWidth >= WIDTH.min ? WIDTH.min - textWidth : 10;

    this._draw_baloon(width, height, isLeft, shift);
    this.theText.y = 3;
    this.theTip.x = shift;
    this.theTip.y = this._hangs ? 75 + TAIL : -(20 + height);
    this.theTip.visible = true;
  }

  override dispose(): void {
    this._timer.Stop();
    super.dispose();
  }

  override destroy(options?: DestroyOptions): void {
    this.dispose();
    super.destroy(options);
  }

  private _draw_baloon(width: number, height: number, isLeft: boolean, shift: number): void {
    const { stands, hangs } = isLeft ? TAILS.left : TAILS.right;
    const [from, tip, to] = (this._hangs ? hangs : stands).map((x) => x - shift);
    const edge = this._hangs ? 1 : height - 1;
    const end = this._hangs ? -TAIL : height + TAIL;
    this.theTip
      .clear()
      .roundRect(0, 0, width, height, 5)
      .poly([from!, edge, tip!, end, to!, edge])
      .fill({ color: YELLOW });
  }
}
