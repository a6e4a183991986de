import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { BetChip, chipOfSet } from '../../framework/chips/BetChip.ts';
import type { ChipFlight } from '../../framework/chips/BetChip.ts';

/** The room's bet in server coins. Chip pictures and the split of a standing bet follow it. */
export const betCoinRoom = (): number => AppInfo.betCoin || (PreLoaderConfig.BetRateMoney ?? 0);

export const restingScale = (): number => PreLoaderConfig.ScalePhinhMove ?? 1;

/** A chip whose origin is its centre. It shrinks to its resting size while it flies. */
export class TaiXiuChip extends BetChip {
  betId = 0;
  private _shrinking?: gsap.core.Tween;

  constructor() {
    super(undefined, undefined, (value) => chipOfSet(betCoinRoom(), value));
    this.anchor.set(0.5);
  }

  override fly(flight: ChipFlight, onArrive?: () => void): void {
    super.fly(flight, onArrive);
    const scale = restingScale();
    if (this.scale.x === scale) return;
    const { seconds: duration, delay = 0, ease } = flight;
    this._shrinking = gsap.to(this.scale, { x: scale, y: scale, duration, delay, ease });
  }

  override stopFlight(): void {
    super.stopFlight();
    this._shrinking?.kill();
    this._shrinking = undefined;
  }
}
