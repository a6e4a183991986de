import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { Countdown } from '../../../core/Countdown.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { endWith } from '../../../core/tweens.ts';
import { removeElementFromArray } from '../../../core/utilities/lists.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { mustGiveWay } from '../../../ui/widgets/keepClear.ts';
import { CountDownToast } from './CountDownToast.ts';
import { TextToast } from './Toast.ts';
import type { Toast } from './Toast.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that a toast stays. */
    TimeShowToast: number;
  }
}

const SECONDS = 0.4;
/** How far below its place a toast appears. */
const RISE = 30;
/** From the usual place to the screen's upper edge, where a message leaves an open popup readable. */
const ABOVE_POPUPS = -412;

/** Short messages on the middle of the screen, the newest at the bottom. One of them may count down to something. */
export class CompoToast extends CompoBase {
  readonly contentDetail = this.addChild(new Container());
  /** The toasts on the screen, the oldest first. */
  readonly listMessage: Toast[] = [];

  private _countDown?: { toast: CountDownToast; timer: Countdown };

  constructor() {
    super();
    this.name = 'compoToast';
    this.eventMode = 'none';
  }

  addMessage(text: string): Toast {
    const toast = new TextToast(text);
    if (this.listMessage.length === 0) this.contentDetail.y = mustGiveWay(this, true) ? ABOVE_POPUPS : 0;
    this._push(toast);
    endWith(
      toast,
      gsap.delayedCall(PreLoaderConfig.TimeShowToast, () => this._expire(toast)),
    );
    return toast;
  }

  get isCountingDown(): boolean {
    return this._countDown !== undefined;
  }

  /** Replaces a count-down that runs. `onComplete` is called when the time is over, not when somebody cancels. */
  addToastMessageCountDown(
    text: string,
    seconds: number,
    suffix = '',
    onComplete?: (() => void) | null,
    numberStyle?: TextStyleRecord,
    textStyle?: TextStyleRecord,
  ): CountDownToast {
    this.cancelToastMessageCountDown();
    this.parent?.addChild(this);
    if (this.listMessage.length === 0) this.contentDetail.y = 0;
    const toast = new CountDownToast(text, Math.max(0, Math.ceil(seconds) || 0), suffix, numberStyle, textStyle);
    const end = (): void => {
      this._countDown = undefined;
      this._expire(toast, onComplete);
    };
    this._push(toast);
    if (toast.time === 0) {
      end();
      return toast;
    }
    const timer = new Countdown((left) => left < toast.time && toast.tick(left), end);
    this._countDown = { toast, timer };
    timer.start(toast.time);
    return toast;
  }

  /** Given a toast, cancels only if that one is the count-down. Other toasts stay. */
  cancelToastMessageCountDown(only?: CountDownToast): void {
    if (!this._countDown || (only && only !== this._countDown.toast)) return;
    const { toast, timer } = this._countDown;
    this._countDown = undefined;
    timer.stop();
    removeElementFromArray(this.listMessage, toast);
    toast.destroy({ children: true });
  }

  clear(): void {
    this.cancelToastMessageCountDown();
    for (const toast of this.listMessage.splice(0)) toast.destroy({ children: true });
  }

  private _push(toast: Toast): void {
    this.listMessage.push(toast);
    this.contentDetail.addChild(toast);
    const place = this._placeOf(toast);
    gsap.fromTo(toast, { y: place + toast.plateHeight + RISE }, { y: place, duration: SECONDS });
  }

  private _expire(toast: Toast, onGone?: (() => void) | null): void {
    removeElementFromArray(this.listMessage, toast);
    for (const other of this.listMessage) {
      gsap.to(other, { y: this._placeOf(other), duration: SECONDS, overwrite: true });
    }
    toast.destroy({ children: true });
    if (onGone) gsap.delayedCall(SECONDS, onGone);
  }

  /** Toasts are placed by their middle, and a long one takes more room. */
  private _placeOf(toast: Toast): number {
    const above = this.listMessage.slice(0, this.listMessage.indexOf(toast));
    const before = above.reduce((sum, other) => sum + other.plateHeight, 0);
    return above[0] ? before + (toast.plateHeight - above[0].plateHeight) / 2 : 0;
  }
}
