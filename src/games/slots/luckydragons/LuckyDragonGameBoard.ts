import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SlotBoardBase } from '../framework/SlotBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Stakes of one line, the smallest first. */
    ListBetCoinLuckyDragons: number[];
  }
}

export class LuckyDragonGameBoard extends SlotBoardBase {
  /** The doors that close after a bonus game also slide the list of wins in or out. */
  isShowNotify = true;

  get betList(): number[] {
    return PreLoaderConfig.ListBetCoinLuckyDragons;
  }

  /** This game's server takes every whole number of lines, not only those of the list. */
  override get betAllCounts(): number[] {
    return Array.from({ length: this.lineCounts.at(-1) ?? 0 }, (_, index) => index + 1);
  }
}
