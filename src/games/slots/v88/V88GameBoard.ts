import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { GoldRank } from '../../../net/protocol/v88.ts';
import { SlotBoardBase } from '../framework/SlotBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** V88's base bets, the smallest first, and what each of its five bet items multiplies them by. */
    ListBet: number[];
    ListItemBet: number[];
    EnableMiniGame?: boolean;
  }
}

/** The count beside the base bet is the number of the bet item, from 1. */
export class V88GameBoard extends SlotBoardBase {
  isTurbo = false;
  listUserTopRank: GoldRank[] = [];

  get betList(): number[] {
    return PreLoaderConfig.ListBet;
  }

  get indexItemBet(): number {
    return this.totalRowBet - 1;
  }

  protected override get usualLines(): number {
    return 1;
  }

  override get hasBonusGame(): boolean {
    return Boolean(PreLoaderConfig.EnableMiniGame);
  }

  override stakeOf(baseBet: number, item = this.totalRowBet): number {
    return baseBet * (PreLoaderConfig.ListItemBet[item - 1] ?? 0);
  }

  /** A stake must stay below the balance. */
  canAfford(baseBet: number, item = this.totalRowBet): boolean {
    return this.stakeOf(baseBet, item) < this.limit;
  }

  override get isCheckHaveSpin(): boolean {
    return this.canAfford(this.betCoin);
  }

  protected override sentBetOf(level: number): number {
    return level;
  }
}
