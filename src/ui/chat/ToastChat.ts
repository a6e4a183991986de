import { gsap } from 'gsap';
import { Container, Text } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Graphics } from '../extensions/Graphics.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { CompoBase } from '../widgets/CompoBase.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that a line of the chat stays over a game. */
    TimeShowToastChat?: number;
  }
}

const TIME = 0.4;
/** How far a new line rises into its place. */
const RISE = 40;
const LINE = 24;
const MARGIN = 4;
/** They fill the screen. A phone that wakes up gets the lines of its whole sleep at once. */
const MOST_LINES = 25;
/** Where a name leaves less, the message stands below it. */
const NARROWEST_TEXT = 90;

interface Toast {
  view: Container;
  height: number;
  removal: gsap.core.Tween;
}

/** The latest lines of the chat over a game whose chat box is closed. The oldest leaves first and the others move up. */
export class ToastChat extends CompoBase {
  readonly containerBox = this.addChild(new Container());
  generalStyleNickName: TextStyleRecord = {
    fontFamily: 'Arial',
    fontSize: 13,
    fontWeight: 'bold',
    align: 'left',
    fill: 0xffe400,
  };
  generalStyleContent: TextStyleRecord = {
    fontFamily: 'Arial',
    fontSize: 13,
    fill: 0xffffff,
    align: 'left',
    wordWrap: true,
    wordWrapWidth: 170,
  };

  /** New lines push the others up, for games that have something right below. */
  growsUp = false;

  private _toasts: Toast[] = [];
  private _window?: Graphics;
  /** The mask's right edge. Messages wrap before it, however long the name is. */
  private _rightEdge = Infinity;

  constructor(_owner?: unknown) {
    super();
    this.containerBox.y = RISE;
    this.eventMode = 'none';
  }

  /** Later lines take these styles. */
  setStyleContentChat(nickName: TextStyleRecord, content: TextStyleRecord): void {
    this.generalStyleNickName = nickName;
    this.generalStyleContent = content;
  }

  creatMaskInContainer(x: number, y: number, width: number, height: number): void {
    this._window?.destroy();
    this._window = this.addChild(Graphics.Rectangle(x, y, width, height, 0xffffff));
    this.containerBox.mask = this._window;
    this._rightEdge = x + width;
  }

  addToastMessage(nickName: string, message: string): void {
    const view = this.containerBox.addChild(this.makeLine(nickName, message.trim()));
    const toast: Toast = {
      view,
      height: view.height,
      removal: gsap.delayedCall(PreLoaderConfig.TimeShowToastChat ?? 5, () => this._effectRemoveMessage(toast)),
    };
    const above = this._toasts.at(-1);
    this._toasts.push(toast);
    // The one above may still be on its way, too.
    view.y = Math.max(this._places().at(-1)! + RISE, above ? above.view.y + above.height : 0);
    this._forget(this._toasts.length - MOST_LINES);
    this._updatePositionToastMessage();
  }

  hide(): void {
    const { containerBox } = this;
    const onComplete = () => (containerBox.visible = false);
    this._slide({ x: -containerBox.width, alpha: 0, onComplete });
  }

  show(): void {
    this.containerBox.visible = true;
    this._slide({ x: 0, alpha: 1 });
  }

  /** Forgets all lines at once. */
  hideNow(): void {
    this.containerBox.visible = false;
    this._forget(this._toasts.length);
  }

  override destroy(options?: DestroyOptions): void {
    this.hideNow();
    super.destroy(options);
  }

  protected makeLine(nickName: string, message: string): Container {
    return this.makePlate(`${nickName}: `, message);
  }

  /** Dark, since nobody knows over what it will lie. */
  protected makePlate(title: string, message: string): Container {
    const nick = new Text({ text: title, x: MARGIN, y: MARGIN, style: toTextStyle(this.generalStyleNickName) });
    const content = new Text({ text: message, style: toTextStyle(this.generalStyleContent) });
    content.position.set(nick.x + nick.width, MARGIN);
    const roomAt = (x: number): number => this._rightEdge - x - MARGIN;
    if (roomAt(content.x) < NARROWEST_TEXT) content.position.set(MARGIN, MARGIN + nick.height);
    content.style.wordWrapWidth = Math.min(content.style.wordWrapWidth, roomAt(content.x));
    const width = Math.max(nick.x + nick.width, content.x + content.width) + MARGIN;
    const height = content.y + content.height + MARGIN;
    const plate = Graphics.RoundedRect(0, 0, width, height, 8, 0x1c0626, 0.75);
    // The next one keeps a distance.
    plate.rect(0, height, 1, MARGIN / 2).paint(0, 0);
    return new Container({ children: [plate, nick, content] });
  }

  /** Where a line goes when its time is over. */
  protected exitX(view: Container): number {
    return -view.width - view.x - 100;
  }

  /** The oldest lines go at once. */
  private _forget(count: number): void {
    for (const { removal, view } of this._toasts.splice(0, count)) {
      removal.kill();
      view.destroy({ children: true });
    }
  }

  private _effectRemoveMessage(toast: Toast): void {
    this._toasts = this._toasts.filter((other) => other !== toast);
    const { view } = toast;
    gsap.to(view, {
      x: this.exitX(view),
      alpha: 0,
      duration: TIME,
      ease: 'none',
      onComplete: () => view.destroy({ children: true }),
    });
    this._updatePositionToastMessage(TIME);
  }

  private _places(): number[] {
    const heights = this._toasts.map(({ height }) => height);
    const whole = heights.reduce((sum, height) => sum + height, 0);
    let next = this.growsUp ? LINE - whole : 0;
    return heights.map((height) => (next += height) - height);
  }

  private _updatePositionToastMessage(delay = 0): void {
    this._places().forEach((y, index) => {
      gsap.to(this._toasts[index]!.view, { y, duration: TIME, delay, overwrite: true });
    });
  }

  private _slide(to: gsap.TweenVars): void {
    gsap.killTweensOf(this.containerBox);
    gsap.to(this.containerBox, { ...to, duration: TIME, ease: 'none' });
  }
}
