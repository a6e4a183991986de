import { messageText } from '../../../../core/texts.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { game } from '../game.ts';
import { GoldenFangItemBetCoin } from './GoldenFangItemBetCoin.ts';

/** Holds the bottom bar, and takes the line count that is chosen beside the reels. */
export class GoldenFangCompoBet extends SlotCompo {
  itemBetCoin!: GoldenFangItemBetCoin;

  protected build(): void {
    this.itemBetCoin = addCompo(this, new GoldenFangItemBetCoin());
  }

  onClickItemBetLine(count: number): void {
    const { gameBoard, popupController } = game();
    if (gameBoard.validateCoinBet(count)) this.itemBetCoin.setNumberRow(count);
    else popupController.showPopupNotify(messageText('NotEnoughtMoney'));
  }
}
