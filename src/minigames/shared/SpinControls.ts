import { Observable } from '../../core/Observable.ts';
import { isOutOfSight } from '../../ui/isOutOfSight.ts';
import { MiniCompo } from './MiniCompo.ts';

const COUNT_DOWN = 'countDown';

/** The spin event of poker and slot, and the count-down to the next automatic spin. */
export abstract class SpinControls extends MiniCompo {
  readonly onSpin = new Observable();
  /** The count-down has raised the last spin, and not a tap. */
  isSpinAutomatic = false;
  private _isHeld = false;

  abstract offAutoSpin(): void;

  stopCountdownAuto(): void {
    this.stop(COUNT_DOWN);
  }

  /** While it is held no count-down runs. One that is due starts from its beginning afterwards. */
  holdCountdownAuto(isHeld: boolean): void {
    this._isHeld = isHeld;
    const countDown = this.animation(COUNT_DOWN);
    if (isHeld) countDown?.pause(0);
    else countDown?.restart();
  }

  protected countDown(seconds: number): gsap.core.Timeline {
    const countDown: gsap.core.Timeline = this.play(COUNT_DOWN, { paused: this._isHeld });
    // The time is counted anew then.
    return countDown.call(() => (isOutOfSight() ? void countDown.restart() : this.raiseSpin(true)), [], seconds);
  }

  protected raiseSpin(isAutomatic = false): void {
    this.isSpinAutomatic = isAutomatic;
    this.stopCountdownAuto();
    this.onSpin.notifyObservers();
  }
}
