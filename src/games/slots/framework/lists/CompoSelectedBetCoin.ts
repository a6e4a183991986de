import { Coin } from '../../../../core/utilities/coins.ts';
import type { BetTable } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlideListBase } from './SlideListBase.ts';

/** The list of bet levels. */
export class CompoSelectedBetCoin extends SlideListBase implements BetTable {
  protected get labels(): string[] {
    const { gameBoard } = slot();
    return gameBoard.betList.map((level) => Coin(gameBoard.setBetRate(level)));
  }

  openTableBetCoin(): void {
    this.selectItems(slot().gameBoard.currentIndexMoneyBet);
    this.open();
  }

  closeTableBetCoin(): void {
    this.close();
  }

  selectBetCoin(index: number): void {
    this.selectItems(index);
    this.close();
  }

  protected isPayable(index: number): boolean {
    const { gameBoard } = slot();
    return gameBoard.limit > gameBoard.stakeOf(gameBoard.betList[index]!);
  }

  protected choose(index: number): void {
    slot().componentController.compoButton.chooseBet(index);
  }

  /** The balance doesn't cover the tapped level. */
  protected refuse(_index: number): void {
    this.close();
    slot().popupController.showTooFewCoins();
  }
}
