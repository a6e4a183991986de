import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { findSymbol } from '../../../rules/slots/board.ts';
import type { Cell } from '../../../rules/slots/board.ts';
import { jackpotSymbol } from '../framework/reels/SlotCellBase.ts';
import { WinClass } from '../framework/SlotBoardBase.ts';
import { LineBBoardBase } from '../lineb/LineBBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The credits of a bet on one to five symbols; the stake is the level times these. */
    BetRateCompo: number[];
  }
}

/** The count beside the level is the symbol bet. */
export class GoldenFangGameBoard extends LineBBoardBase {
  locationItemJackpot: Cell[] = [];

  /** From 1 to 5. */
  get symbolBet(): number {
    return this.totalRowBet;
  }

  protected override get usualLines(): number {
    return 1;
  }

  override get hasBonusGame(): boolean {
    return false;
  }

  /** The free spins are over, and the dragon spin comes next. */
  get isStartDragonFreeSpin(): boolean {
    return this.goesOn;
  }

  get landingResult(): number[][] {
    return this.isSpinDragon && this.listResultOriginal.length > 0 ? this.listResultOriginal : this.listResult;
  }

  override processResult(): void {
    super.processResult();
    this.locationItemJackpot = findSymbol(this.listResult, jackpotSymbol);
    // The dragon spin follows the last free spin.
    this.goesOn = this.isFreeSpin && this.totalFreeSpin === 0 && !this.isSpinDragon;
  }

  override stakeOf(level: number, symbolBet = this.symbolBet): number {
    return level * (PreLoaderConfig.BetRateCompo[symbolBet - 1] ?? 0);
  }

  protected override sentBetOf(level: number): number {
    return level;
  }

  /** The limits are amounts, whatever the stake. */
  override winClassOf(win: number): WinClass {
    if (win >= PreLoaderConfig.LimitBigWin) return WinClass.big;
    return win >= PreLoaderConfig.LimitMediumWin ? WinClass.medium : WinClass.normal;
  }
}
