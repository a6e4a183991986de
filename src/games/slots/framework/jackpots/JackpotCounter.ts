import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { slot } from '../slot.ts';
import './jackpotConfig.ts';

/** Lets the amount of a jackpot grow at a steady pace from one report of the server to the next. */
export class JackpotCounter {
  /** What is seen, as the player sees amounts. */
  shown = 0;
  private _goal = 0;
  private _isNear = false;
  private _tween?: gsap.core.Tween | undefined;

  constructor(private readonly show: (amount: number) => void) {}

  /** `amount` is a server amount. */
  update(amount: number): void {
    const { gameBoard } = slot();
    this._goal = gameBoard.setBetRate(amount);
    if (!PreLoaderConfig.ConfigEffect.tweenCoinJackpot) {
      this.stop();
      this.set(this._goal);
      return;
    }
    const near = Math.max(0, this._goal - gameBoard.setBetRate(PreLoaderConfig.TweenTextCoinToJackpot));
    if (this.shown > this._goal) {
      // Somebody has won it: it begins anew.
      this.stop();
      this.set(near);
      this._isNear = true;
    }
    if (this._isNear) this.grow();
    else if (!this._tween) this.approach(near);
  }

  private approach(near: number): void {
    this.run(near, PreLoaderConfig.TimingTweenTheFirstTextCoinInJackpot, () => {
      this._isNear = true;
      this.grow();
    });
  }

  private grow(): void {
    const { TimingTweenTextCoinInJackpot: seconds, TweenTextCoinToJackpot: coins } = PreLoaderConfig;
    const duration = Math.round(((this._goal - this.shown) * seconds) / slot().gameBoard.setBetRate(coins));
    if (duration > 0) this.run(this._goal, duration);
    else this.stop();
  }

  private run(shown: number, duration: number, onComplete?: () => void): void {
    this._tween?.kill();
    const onUpdate = (): void => this.show(this.shown);
    this._tween = gsap.to(this, { shown, duration, ease: 'none', onUpdate, ...(onComplete && { onComplete }) });
  }

  private set(amount: number): void {
    this.shown = amount;
    this.show(amount);
  }

  stop(): void {
    this._tween?.kill();
    this._tween = undefined;
  }
}
