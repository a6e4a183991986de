import { Coin } from '../../../../core/utilities/coins.ts';
import type { BetTable } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlideListBase } from './SlideListBase.ts';

/** All stakes of a line. */
export class CompoSelectedBetCoin extends SlideListBase implements BetTable {
  protected get labels(): string[] {
    const { gameBoard } = slot();
    return gameBoard.betList.map((bet) => Coin(gameBoard.setBetRate(bet)));
  }

  openTableBetCoin(): void {
    this.selectBetCoin(slot().gameBoard.currentIndexMoneyBet);
    this.open();
  }

  closeTableBetCoin(): void {
    this.close();
  }

  selectBetCoin(index: number): void {
    this.mark(index);
    this.close();
  }

  protected onTap(index: number): void {
    if (this.isPayable(index)) slot().componentController.compoButton.chooseBet(index);
    else this.refuse(index);
  }

  protected isPayable(index: number): boolean {
    const { betList, totalRowBet, myCoin } = slot().gameBoard;
    return myCoin > betList[index]! * totalRowBet;
  }

  protected refuse(_index: number): void {
    const { gameBoard, popupController } = slot();
    this.close();
    if (!gameBoard.isFreeSpin) popupController.showTooFewCoins();
  }
}
