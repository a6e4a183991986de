import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { paced } from '../../../../core/utilities/paced.ts';
import { slot } from '../slot.ts';
import './jackpotConfig.ts';

export interface JackpotCountRules {
  /** Counts even when `ConfigEffect.tweenCoinJackpot` is off. */
  always?: boolean;
  /** The last stretch takes `TimingTweenTextCoinInJackpot` seconds, however far it goes: the first time only, or always. */
  fixedTime?: 'once' | 'always';
}

/** Four amounts count all the time, so they are repainted less often than a win that is counted up. */
const REDRAW_SECONDS = 0.1;

/** Counts a jackpot's amount up from one server update to the next. */
export class JackpotCounter {
  /** The amount on screen, already multiplied by the money rate. */
  shown = 0;
  private _goal = 0;
  private _isNear = false;
  private _tween?: gsap.core.Tween | undefined;

  constructor(
    private readonly _show: (amount: number) => void,
    private readonly _rules: JackpotCountRules = {},
  ) {}

  /** `amount` is a server amount. */
  tweenTextCoin(amount: number): void {
    const { gameBoard } = slot();
    this._goal = gameBoard.setBetRate(amount);
    if (!this._rules.always && !PreLoaderConfig.ConfigEffect?.tweenCoinJackpot) {
      this.stop();
      this._set(this._goal);
      return;
    }
    const near = Math.max(0, gameBoard.setBetRate(amount - PreLoaderConfig.TweenTextCoinToJackpot));
    if (this._isNear && this.shown > this._goal) {
      // The jackpot has been won: it counts down to its new start.
      this.stop();
      this._isNear = false;
    }
    if (this._isNear)
      this._grow(this._rules.fixedTime === 'always' ? this._steadySeconds : Math.round(this._secondsLeft));
    else if (!this._tween) this._approach(near);
  }

  stop(): void {
    this._tween?.kill();
    this._tween = undefined;
  }

  private _approach(near: number): void {
    this._run(near, PreLoaderConfig.TimingTweenTheFirstTextCoinInJackpot, () => {
      this._isNear = true;
      this._grow(this._rules.fixedTime ? this._steadySeconds : this._secondsLeft);
    });
  }

  private get _steadySeconds(): number {
    return PreLoaderConfig.TimingTweenTextCoinInJackpot;
  }

  /** At the steady pace, which is in shown coins, so the money rate doesn't change it. */
  private get _secondsLeft(): number {
    return ((this._goal - this.shown) * this._steadySeconds) / PreLoaderConfig.TweenTextCoinToJackpot;
  }

  private _grow(duration: number): void {
    if (duration > 0) this._run(this._goal, duration);
    else this.stop();
  }

  private _run(shown: number, duration: number, onEnd?: () => void): void {
    this._tween?.kill();
    const onUpdate = paced(() => this._show(this.shown), REDRAW_SECONDS);
    const onComplete = (): void => {
      this._show(shown);
      onEnd?.();
    };
    this._tween = gsap.to(this, { shown, duration, ease: 'none', onUpdate, onComplete });
  }

  private _set(amount: number): void {
    this.shown = amount;
    this._show(amount);
  }
}
