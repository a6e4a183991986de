/*
 * Supplies the base board with the line stakes of this game, read from the shared configuration at
 * each access, so no copy is kept here.
 */
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SlotBoardBase } from '../framework/SlotBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Stakes of one line, the smallest first. */
    ListBetCoinLuckyDragons: number[];
  }
}

export class LuckyDragonGameBoard extends SlotBoardBase {
  get betList(): number[] {
    return PreLoaderConfig.ListBetCoinLuckyDragons;
  }
}
