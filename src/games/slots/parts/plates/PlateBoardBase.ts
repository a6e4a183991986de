import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SlotBoardBase } from '../../framework/SlotBoardBase.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The bet levels, the smallest first. */
    ListBetCoin?: number[];
  }
}

/** The board of the games whose bar shows the bet level on a plate. */
export abstract class PlateBoardBase extends SlotBoardBase {
  get betList(): number[] {
    return PreLoaderConfig.ListBetCoin ?? [];
  }

  get currentIndexBetRow(): number {
    return this.lineCounts.indexOf(this.totalRowBet);
  }

  /** What the bet controls compare with the balance. It can be less than the stake, which is checked at the spin. */
  checkedStakeOf(level: number, count = this.totalRowBet): number {
    return level * count;
  }
}
