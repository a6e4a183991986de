import type { LineTable } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlideListBase } from './SlideListBase.ts';

/** All numbers of lines that can be bet. */
export class CompoNumRowBetTable extends SlideListBase implements LineTable {
  protected get labels(): string[] {
    return slot().gameBoard.lineCounts.map(String);
  }

  openTableLine(): void {
    this.selectNumber(slot().gameBoard.totalRowBet);
    this.open();
  }

  closeTableLine(): void {
    this.close();
  }

  selectNumber(count: number): void {
    this.mark(slot().gameBoard.lineCounts.indexOf(count));
    this.close();
  }

  protected onTap(index: number): void {
    const { gameBoard, componentController, popupController } = slot();
    const count = gameBoard.lineCounts[index]!;
    if (gameBoard.myCoin >= gameBoard.betCoin * count) componentController.compoButton.chooseLines(count);
    else popupController.showTooFewCoins();
  }
}
