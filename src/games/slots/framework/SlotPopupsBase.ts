import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { PopUpController } from '../../../popups/PopUpController.ts';
import type { SlotPart } from './parts.ts';

/** The popups of a slot: the app's notices and the game's own, on the game's layer. */
export class SlotPopupsBase extends PopUpController implements SlotPart {
  override initInGame(): void {}

  /** Those that aren't shown lie on no layer that could take them along. */
  disposeInGame(): void {
    this.hideAllPopup();
    for (const popup of this._listPopup.splice(0)) if (!popup.destroyed) popup.destroy({ children: true });
  }

  /** The player can't pay the bet, but can buy coins. */
  showTooFewCoins(): void {
    this.showPopupNotifyNapGold(messageText('NotEnoughtMoney'));
  }

  /** The same notice with another text, in which {0} is the currency and the values follow. */
  showDepositNotice(key: string, ...values: (string | number)[]): void {
    this.showPopupNotifyNapGold(StringUtils.formatString(messageText(key), PreLoaderConfig.currency ?? '', ...values));
  }

  /** Opens the game's rules. */
  showPopupTutorialThanThu(): void {}
}
