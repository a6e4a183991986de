import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { Collection } from '../../../net/protocol/mono.ts';
import type { SpinRequest } from '../../../net/protocol/slots.ts';
import { PlateBoardBase } from '../parts/plates/PlateBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The row counts, the smallest first, and the index of the one that is chosen when the game opens. */
    CompoListBetRow: { isShow: boolean; listNumber: number[]; DefaultIndex: number };
  }
}

const SCATTERS_FOR_EXTRA_REEL = 3;

export class MonoGameBoard extends PlateBoardBase {
  /** The factor by which the stake exceeds level × rows. */
  readonly bonusBetMoney = 2;

  /** The banknotes of the last spin, in the shape of `listResult`; 0 where a cell has none. */
  listMoneyReelResult: number[][] = [];
  listMoneyCollected: Collection = {};
  /** From the request for the wheel's result until the wheel is hidden. */
  isBonusSpin = false;
  /** From the request for the hand bonus until its popup has gone. */
  isUtilitiesSpin = false;
  /** Picks answered in the hand bonus. */
  handTurn = 0;

  /** The banknote values that the cards' positions point to. */
  listValueMoney: number[] = [];
  /** `totalFreeSpin` counts the picks left; these spins are played without one. */
  totalFreeSpinExtra = 0;
  /** The card in play, as a position in `listValueMoney`, from 1. */
  cardValue = 0;
  /** A card has been picked, and its spin is still to come. */
  isCardPicked = false;
  isExtraReelDue = false;

  override get lineCounts(): number[] {
    return PreLoaderConfig.CompoListBetRow.listNumber;
  }

  protected override get usualLines(): number {
    return this.lineCounts[PreLoaderConfig.CompoListBetRow.DefaultIndex] ?? this.lineCounts[0]!;
  }

  getValueRowBet(index = this.currentIndexBetRow): number | undefined {
    return this.lineCounts[index];
  }

  getValueBetCoin(index = this.currentIndexMoneyBet): number | undefined {
    return this.betList[index];
  }

  override stakeOf(level: number, count = this.totalRowBet): number {
    return level * count * this.bonusBetMoney;
  }

  /** The whole stake, so the controls offer nothing that the balance doesn't cover. */
  override checkedStakeOf(level: number, count = this.totalRowBet): number {
    return this.stakeOf(level, count);
  }

  /** The bet with the highest stake that the balance covers. */
  get highestBet(): { rows: number; level: number } | undefined {
    const rowCounts = PreLoaderConfig.CompoListBetRow.isShow ? this.lineCounts : [this.totalRowBet];
    return rowCounts
      .flatMap((rows) => this.betList.map((level) => ({ rows, level, stake: this.stakeOf(level, rows) })))
      .filter(({ stake }) => stake <= this.limit)
      .toSorted((a, b) => a.stake - b.stake)
      .at(-1);
  }

  override get spinRequest(): SpinRequest {
    return { bm: this.betMoney, ias: false };
  }

  /** The stake doesn't tell level and rows apart, so any pair with that product serves, the current rows first. */
  override restoreBet({ bm }: SpinRequest): void {
    const fits = (rows: number): boolean => this.betList.some((level) => this.stakeOf(level, rows) === bm);
    super.restoreBet({ bm, ddc: [this.totalRowBet, ...this.lineCounts].find(fits) ?? this.totalRowBet });
  }

  override processResult(): void {
    super.processResult();
    this.isExtraReelDue = this.isFreeSpin && this.locationItemScatter.length >= SCATTERS_FOR_EXTRA_REEL;
  }

  get isBonusGame(): boolean {
    return this.isBonusDue;
  }

  get isCardDue(): boolean {
    return this.totalFreeSpin > 0 && this.totalFreeSpinExtra === 0 && !this.isCardPicked;
  }

  override get isNextSpinFree(): boolean {
    return super.isNextSpinFree || this.totalFreeSpinExtra > 0 || this.isExtraReelDue;
  }
}
