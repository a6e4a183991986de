import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

export class ThanTaiPopupController extends SlotPopupsBase {
  popupTutorialThanTai?: PopupTutorial;

  override showPopupTutorialThanThu(): void {
    this.showPopupTutorialThanTai();
  }

  showPopupTutorialThanTai(): void {
    this.popupTutorialThanTai ??= this.pauseBehind(this._keep(new PopupTutorial(this)));
    this.showPopup(this.popupTutorialThanTai);
  }
}
