import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { SpinRequest } from '../../../net/protocol/slots.ts';
import { LineBGameBoard } from '../lineb/LineBGameBoard.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** What a bet on one to five great symbols costs, in stakes. */
    BetRateCompo: number[];
  }
}

/** The player bets on one to five great symbols; the more, the dearer. */
export class GoldenFangGameBoard extends LineBGameBoard {
  symbolBet = 1;

  override initInGame(): void {
    super.initInGame();
    this.chooseSymbols(1);
  }

  chooseSymbols(count: number): void {
    this.symbolBet = count;
    this.totalRowBet = PreLoaderConfig.BetRateCompo[count - 1]!;
  }

  override get spinRequest(): SpinRequest {
    return { bm: this.betCoin, ddc: this.symbolBet };
  }

  override restoreBet({ bm, ddc = 1 }: SpinRequest): void {
    this.chooseSymbols(ddc);
    this.restoreLevel(bm);
  }
}
