import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { findSymbol } from '../../../rules/slots/board.ts';
import type { Cell } from '../../../rules/slots/board.ts';
import {
  BONUS,
  JACKPOT,
  MAX_LINE_CAN_BET,
  MIN_LINE_CAN_BET,
  SYMBOLS_TO_TRIGGER,
} from '../../../rules/slots/super777.ts';
import { PlateBoardBase } from '../parts/plates/PlateBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The bet levels for one line, the smallest first. */
    ListBetCoinSuper777Slot: number[];
  }
}

export class Super777GameBoard extends PlateBoardBase {
  /** The multipliers of the red, violet, green and pink gem. The server names a gem by its multiplier. */
  listInfoBonus: number[] = [];
  locationItemBonus: Cell[] = [];
  locationItemJackpot: Cell[] = [];
  /** A win notice has come during the treasure game, while the list of notices was folded away. */
  isShowNotify = false;

  override get betList(): number[] {
    return PreLoaderConfig.ListBetCoinSuper777Slot;
  }

  override get betAllCounts(): number[] {
    return Array.from({ length: MAX_LINE_CAN_BET - MIN_LINE_CAN_BET + 1 }, (_, index) => MIN_LINE_CAN_BET + index);
  }

  override processResult(): void {
    super.processResult();
    this.locationItemBonus = findSymbol(this.listResult, BONUS);
    this.locationItemJackpot = findSymbol(this.listResult, JACKPOT);
    this.isBonusDue ||= this.isBonusGame;
  }

  get isBonusGame(): boolean {
    return this.locationItemBonus.length >= SYMBOLS_TO_TRIGGER;
  }

  get hasScatters(): boolean {
    return this.locationItemScatter.length >= SYMBOLS_TO_TRIGGER;
  }

  /** The last spin has started a run or lengthened it. */
  get hasWonFreeSpins(): boolean {
    return this.isStartFreeSpin || (this.hasScatters && this.totalFreeSpin > 0);
  }
}
