import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import type { Delay } from '../../shared/GameCompo.ts';

export type { Delay } from '../../shared/GameCompo.ts';

/** Seconds in which a count-down toast fades after it has reached zero. */
const TOAST_FADE_SECONDS = 0.4;

/** The base of a slot's components. */
export abstract class SlotCompo extends GameCompo {
  /** Pixels by which its count-downs stand lower, where the toast's usual place would cover its own texts. */
  protected readonly countDownDrop: number = 0;
  /** Its count-downs end when their toast has faded, not when it reaches zero. */
  protected readonly waitsForToastFade: boolean = true;

  /**
   * Shows "text seconds unit" as a toast and calls `onEnd` when it has run out. The time is kept here, not by the
   * toast, which any other count-down may replace. Killing the result cancels the call and removes only this toast.
   */
  protected countDown(text: string, seconds: number, onEnd: () => void, unit = messageText('Seconds')): Delay {
    const { compoToast } = AppInfo.preLoader.globalCompoController;
    const toast = compoToast.addToastMessageCountDown(text, seconds, unit);
    if (this.countDownDrop) toast.pivot.y = -this.countDownDrop;
    const delay = this.after(seconds + (this.waitsForToastFade ? TOAST_FADE_SECONDS : 0), onEnd);
    return {
      kill: () => {
        delay.kill();
        compoToast.cancelToastMessageCountDown(toast);
      },
    };
  }
}
