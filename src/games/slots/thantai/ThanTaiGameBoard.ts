import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { findSymbol } from '../../../rules/slots/board.ts';
import type { Cell } from '../../../rules/slots/board.ts';
import { SlotBoardBase } from '../framework/SlotBoardBase.ts';
import { symbols } from './symbols.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Stakes of one line, the smallest first. */
    ListBetCoinThanTai: number[];
  }
}

export class ThanTaiGameBoard extends SlotBoardBase {
  locationItemBonus: Cell[] = [];

  get betList(): number[] {
    return PreLoaderConfig.ListBetCoinThanTai;
  }

  protected override get usualLines(): number {
    return PreLoaderConfig.CompoListNumRowBet.DefaultTotalLineChoice ?? super.usualLines;
  }

  override processResult(): void {
    super.processResult();
    this.locationItemBonus = findSymbol(this.listResult, symbols.bonus);
  }
}
