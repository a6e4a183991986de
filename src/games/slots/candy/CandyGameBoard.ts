import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { CandyCascadeStep, CandyCell } from '../../../rules/slots/candy/CandyCascadeStep.ts';
import { LevelBoardBase } from '../parts/plates/LevelBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** A spin costs the bet level times this. */
    JumpBet: number;
  }
}

/**
 * Candy's state. `listResult` is the board before any step. The bonus mode is a chain of the framework: its turns
 * belong to the spin that won them, so `goesOn` holds while turns are left.
 */
export class CandyGameBoard extends LevelBoardBase {
  cascadeSteps: CandyCascadeStep[] = [];
  /** Cells whose candies stay in view while the columns roll. */
  listItemHoldInReel: CandyCell[] = [];
  /** The result's multiplier. */
  totalLineWin = 0;
  /** The amount that each popping candy shows. */
  coinWinPerItem = 0;
  /** Free spins that have been won and not announced yet. */
  freeSpinCollect = 0;
  /** Bonus turns left. */
  miniGamePoint = 0;
  /** The last result was the last bonus turn. */
  isEndBonus = false;
  /** The columns are rolling. */
  isRolling = false;

  protected get stakeFactor(): number {
    return PreLoaderConfig.JumpBet;
  }

  get isBonusGame(): boolean {
    return this.miniGamePoint > 0;
  }

  /** Candy's bonus has no meter. */
  override get hasBonusGame(): boolean {
    return false;
  }

  /** Candy has no wilds or scatters to find. */
  override processResult(): void {}
}
