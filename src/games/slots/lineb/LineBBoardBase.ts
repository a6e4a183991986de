import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { SpinRequest } from '../../../net/protocol/slots.ts';
import { SlotBoardBase } from '../framework/SlotBoardBase.ts';
import './lineBConfig.ts';

export abstract class LineBBoardBase extends SlotBoardBase {
  /** The board as dealt, before wilds were put on it. */
  listResultOriginal: number[][] = [];
  /** Dragons in the lantern, and the cells on which the dragon spin puts them. */
  totalDragon = 0;
  listPositionDragon: [reel: number, row: number][] = [];

  get betList(): number[] {
    return PreLoaderConfig.ListBetCoinGoldenFang;
  }

  /** These games send no auto-spin flag. */
  override get spinRequest(): SpinRequest {
    return { bm: this.sentBetOf(this.betCoin), ddc: this.totalRowBet };
  }

  /** The last spin was the one in which the collected dragons come back. */
  get isSpinDragon(): boolean {
    return this.isHeld;
  }

  /** The symbols on which the reels stop. */
  abstract get landingResult(): number[][];
}
