import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { SpinRequest } from '../../../net/protocol/slots.ts';
import { WinClass, SlotBoardBase } from '../framework/SlotBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Stakes, the smallest first. */
    ListBetCoinGoldenFang: number[];
  }
}

/** A board whose wins are great by themselves, whatever was bet. */
export class LineBGameBoard extends SlotBoardBase {
  /** Dragons that free spins have collected, and where they come back. */
  totalDragon = 0;
  listPositionDragon: [reel: number, row: number][] = [];
  /** What lies on the reels before the dragons land. */
  listResultOriginal: number[][] = [];

  get betList(): number[] {
    return PreLoaderConfig.ListBetCoinGoldenFang;
  }

  /** The free spins are over, and their dragons come back in this spin. */
  get isSpinDragon(): boolean {
    return this.isHeld;
  }

  override get spinRequest(): SpinRequest {
    return { bm: this.betCoin, ddc: this.totalRowBet };
  }

  override winClassOf(win: number): WinClass {
    if (win < PreLoaderConfig.LimitMediumWin) return WinClass.normal;
    return win < PreLoaderConfig.LimitBigWin ? WinClass.medium : WinClass.big;
  }
}
