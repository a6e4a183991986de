import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { BetChip, chipOfSet } from '../../framework/chips/BetChip.ts';

/** The room's bet in server coins. Chip pictures and the split of a standing bet follow it. */
export const betCoinRoom = (): number => AppInfo.betCoin || (PreLoaderConfig.BetRateMoney ?? 0);

export const restingScale = (): number => PreLoaderConfig.ScalePhinhMove ?? 1;

/** A chip whose origin is its centre. */
export class TaiXiuChip extends BetChip {
  betId = 0;

  constructor() {
    super(undefined, undefined, (value) => chipOfSet(betCoinRoom(), value));
    this.anchor.set(0.5);
  }
}
