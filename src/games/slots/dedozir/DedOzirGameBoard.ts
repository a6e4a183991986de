import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { LineBBoardBase } from '../lineb/LineBBoardBase.ts';
import './dedOzirConfig.ts';

/** The level is the bet on one line. */
export class DedOzirGameBoard extends LineBBoardBase {
  /** The chosen offer of free spins, from 1 to 3; 0 before the choice. */
  typeFreeSpin = 0;

  override get lineCounts(): number[] {
    return PreLoaderConfig.ItemBetCoin.ListItem;
  }

  /** The line count at entry, and the most to which a fit to the balance goes. */
  override get usualLines(): number {
    return Math.min(PreLoaderConfig.NumBetLineDefault ?? 1, this.lineCounts.at(-1) ?? 1);
  }

  override get hasBonusGame(): boolean {
    return true;
  }

  get landingResult(): number[][] {
    return this.isFreeSpin ? this.listResultOriginal : this.listResult;
  }

  /** The lowest balance with which a spin may be made. */
  get minBet(): number {
    return PreLoaderConfig.MinBet ?? 0;
  }

  /** Whether the balance pays the chosen level on so many lines, and is high enough to play at all. */
  validateCoinBet(count: number): boolean {
    return this.limit >= Math.max(this.stakeOf(this.betCoin, count), this.minBet);
  }

  override get isCheckHaveSpin(): boolean {
    return this.validateCoinBet(this.totalRowBet);
  }
}
