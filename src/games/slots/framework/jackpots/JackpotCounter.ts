import { gameToShown } from '../../../../core/money.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import './jackpotConfig.ts';

export interface JackpotCountRules {
  /** Counts even when `ConfigEffect.tweenCoinJackpot` is off. */
  always?: boolean;
  /** The last stretch takes `TimingTweenTextCoinInJackpot` seconds, however far it goes: the first time only, or always. */
  fixedTime?: 'once' | 'always';
}

/** Four amounts count all the time, so they are repainted less often than a win that is counted up. */
const PACE = 0.1;

/** Counts a jackpot's amount up from one server update to the next. */
export class JackpotCounter {
  /** The amount on screen, already multiplied by the money rate. */
  shown = 0;
  private _goal = 0;
  /** Whether the quick stretch has ended, and only the steady one is left. */
  private _isNear = false;
  private _tween?: gsap.core.Tween | undefined;

  constructor(
    private readonly _show: (amount: number) => void,
    private readonly _rules: JackpotCountRules = {},
  ) {}

  /** `amount` is a server amount. */
  tweenTextCoin(amount: number): void {
    this._goal = gameToShown(amount);
    if (!this._rules.always && !PreLoaderConfig.ConfigEffect?.tweenCoinJackpot) {
      this.stop();
      this._set(this._goal);
    } else if (!this._isNear) this._approach(this._tween ? this._tween.duration() - this._tween.time() : undefined);
    // The jackpot has been won: it counts down to its new start.
    else if (this.shown > this._goal) this._approach();
    else this._grow(this._rules.fixedTime === 'always' ? this._steadySeconds : Math.round(this._secondsLeft));
  }

  stop(): void {
    this._tween?.kill();
    this._tween = undefined;
  }

  private _approach(seconds = PreLoaderConfig.TimingTweenTheFirstTextCoinInJackpot): void {
    this._isNear = false;
    this._run(Math.max(0, this._goal - this._steadyCoins), seconds, () => {
      this._isNear = true;
      this._grow(this._rules.fixedTime ? this._steadySeconds : this._secondsLeft);
    });
  }

  private get _steadySeconds(): number {
    return PreLoaderConfig.TimingTweenTextCoinInJackpot;
  }

  /** The steady pace grows with the money rate, as the jackpot does. */
  private get _steadyCoins(): number {
    return gameToShown(PreLoaderConfig.TweenTextCoinToJackpot);
  }

  private get _secondsLeft(): number {
    return ((this._goal - this.shown) * this._steadySeconds) / this._steadyCoins;
  }

  private _grow(duration: number): void {
    if (duration > 0) this._run(this._goal, duration);
    else this.stop();
  }

  private _run(to: number, seconds: number, onEnd?: () => void): void {
    const count = { from: this.shown, to, seconds, pace: PACE };
    this._tween = countAmount(this, count, (amount) => this._set(amount), onEnd);
  }

  private _set(amount: number): void {
    this.shown = amount;
    this._show(amount);
  }
}
