import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

export class LuckyDragonPopupController extends SlotPopupsBase {
  private _popupTutorial?: PopupTutorial;

  override showPopupTutorialThanThu(): void {
    this._popupTutorial ??= this.pauseBehind(this._keep(new PopupTutorial(this)));
    this.showPopup(this._popupTutorial);
  }
}
