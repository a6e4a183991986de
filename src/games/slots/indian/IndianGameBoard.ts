import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { findSymbol } from '../../../rules/slots/board.ts';
import type { Cell } from '../../../rules/slots/board.ts';
import { FEWEST_BONUS_SYMBOLS, indianSymbols, isCounted } from '../../../rules/slots/columnChoice.ts';
import { SlotBoardBase } from '../framework/SlotBoardBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The bet levels, the smallest first. */
    ListBetCoinIndian: number[];
  }
}

interface ColumnChoice {
  /** The number of reels, from the left, that count with all their rows. */
  line: number;
  /** The multiplier of the bet level. */
  value: number;
}

/** `totalRowBet` is the chosen number of columns. */
export class IndianGameBoard extends SlotBoardBase {
  /** The bonus symbols that count in the last result. */
  bonusLine = 0;
  /** The column choice of the last result. The player may change `totalRowBet` while its wins are still shown. */
  playedColumns = 0;
  locationItemBonus: Cell[] = [];
  locationItemJackpot: Cell[] = [];
  totalCoinInBonus = 0;
  totalFreeInBonus = 0;

  protected override readonly scatter = indianSymbols.scatter;

  get betList(): number[] {
    return PreLoaderConfig.ListBetCoinIndian;
  }

  /** In this game the list holds records, where the other slots have plain counts. */
  private get _choices(): ColumnChoice[] {
    return PreLoaderConfig.CompoListNumRowBet.listNumber as unknown as ColumnChoice[];
  }

  override get lineCounts(): number[] {
    return this._choices.map(({ line }) => line);
  }

  protected override get usualLines(): number {
    return PreLoaderConfig.CompoListNumRowBet.DefaultTotalLineChoice ?? this.lineCounts[0] ?? 1;
  }

  override processResult(): void {
    super.processResult();
    this.locationItemBonus = findSymbol(this.listResult, indianSymbols.bonus[0]!);
    this.locationItemJackpot = findSymbol(this.listResult, indianSymbols.jackpot);
    this.playedColumns = this.totalRowBet;
  }

  override stakeOf(level: number, columns = this.totalRowBet): number {
    return level * (this._choices.find(({ line }) => line === columns)?.value ?? 1);
  }

  override labelOfCount(columns: number): string {
    return StringUtils.formatString(messageText('TextShowBetChoice'), columns, this.stakeOf(1, columns));
  }

  /** The configuration can only hide the meter: a full one still starts the bonus game. */
  override get hasBonusGame(): boolean {
    return true;
  }

  get isBonusLine(): boolean {
    return this.bonusLine >= FEWEST_BONUS_SYMBOLS;
  }

  get countedScatters(): Cell[] {
    return this.locationItemScatter.filter((cell) => isCounted(cell, this.playedColumns));
  }
}
