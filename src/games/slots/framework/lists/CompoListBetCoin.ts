import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { slot } from '../slot.ts';
import { CompoSelectedBetCoin } from './CompoSelectedBetCoin.ts';

/** The same for games in which a stake may take all the player has, and which name the one that he can't pay. */
export class CompoListBetCoin extends CompoSelectedBetCoin {
  protected override isPayable(index: number): boolean {
    const { betList, totalRowBet, myCoin } = slot().gameBoard;
    return myCoin >= betList[index]! * totalRowBet;
  }

  protected override refuse(index: number): void {
    const text = StringUtils.formatString(
      messageText('SelectCoinBet'),
      PreLoaderConfig.currency ?? '',
      this.labels[index],
    );
    slot().popupController.showPopupNotify(text);
  }
}
