import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

export class IndianPopupController extends SlotPopupsBase {
  popupTutorialIndian?: PopupTutorial;

  showPopupTutorialIndian(): void {
    this.popupTutorialIndian ??= this.pauseBehind(this._keep(new PopupTutorial(this)));
    this.showPopup(this.popupTutorialIndian);
  }

  override showPopupTutorialThanThu(): void {
    this.showPopupTutorialIndian();
  }
}
