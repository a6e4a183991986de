import type { LineTable } from '../../framework/parts.ts';
import { slot } from '../../framework/slot.ts';
import { SlideListBase } from '../../framework/lists/SlideListBase.ts';

/** A list of exactly this many entries stands in two columns. */
export const TWO_COLUMN_COUNT = 10;

/** The list of line counts. */
export class CompoNumRowBetTable extends SlideListBase implements LineTable {
  protected get labels(): string[] {
    const { gameBoard } = slot();
    return gameBoard.lineCounts.map((count) => gameBoard.labelOfCount(count));
  }

  protected override get columns(): number {
    return this.look.columns ?? (this.labels.length === TWO_COLUMN_COUNT ? 2 : 1);
  }

  openTableLine(): void {
    const { lineCounts, totalRowBet } = slot().gameBoard;
    this.selectItems(lineCounts.indexOf(totalRowBet));
    this.open();
  }

  closeTableLine(): void {
    this.close();
  }

  selectNumber(count: number): void {
    this.selectItems(slot().gameBoard.lineCounts.indexOf(count));
    this.close();
  }

  protected isPayable(index: number): boolean {
    const { gameBoard } = slot();
    return gameBoard.limit >= gameBoard.stakeOf(gameBoard.betCoin, gameBoard.lineCounts[index]);
  }

  protected choose(index: number): void {
    const { gameBoard, componentController } = slot();
    componentController.compoButton.chooseLines(gameBoard.lineCounts[index]!);
  }

  /** The balance doesn't cover the tapped count. */
  protected refuse(_index: number): void {
    slot().popupController.showTooFewCoins();
  }
}
