import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { findSymbol } from '../../../rules/slots/board.ts';
import type { Cell } from '../../../rules/slots/board.ts';
import { SlotBoardBase } from '../framework/SlotBoardBase.ts';
import { FEATURE_COUNT, symbols } from './symbols.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Stakes of one line, the smallest first. */
    ListBetCoinThanTai: number[];
  }
}

/** The lines on which one symbol has won. */
export interface SymbolWin {
  sbid: number;
  arrLine: number[];
}

export class ThanTaiGameBoard extends SlotBoardBase {
  locationItemBonus: Cell[] = [];

  get betList(): number[] {
    return PreLoaderConfig.ListBetCoinThanTai;
  }

  protected override get usualLines(): number {
    return PreLoaderConfig.CompoListNumRowBet.DefaultTotalLineChoice ?? super.usualLines;
  }

  /** The wins of the last spin by symbol, in the order of `resultData`. */
  get listResultItemWin(): SymbolWin[] {
    const { resultData } = this;
    return [...new Set(resultData.map(({ sbid }) => sbid))].map((sbid) => ({
      sbid,
      arrLine: resultData.flatMap((win) => (win.sbid === sbid ? (win.id ?? []) : [])),
    }));
  }

  /** The balance takes the wins of a chain one by one, and those of a free run together at its end. */
  override get coin(): number {
    return this.isFreeSpin ? super.coin : this.myCoin - this.spinWin;
  }
  override get shownCoin(): number {
    return this.isFreeSpin ? this.coin : this.myCoin;
  }

  override processResult(): void {
    super.processResult();
    this.locationItemBonus = findSymbol(this.listResult, symbols.bonus);
    this.isBonusDue ||= this.locationItemBonus.length >= FEATURE_COUNT;
    // Each win moves the reels on, but a jackpot ends the chain.
    this.goesOn = this.spinWin > 0 && !this.isWinJackpot;
  }
}
