import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

export class CandyPopupController extends SlotPopupsBase {
  popupTutorialCandy?: PopupTutorial;

  showPopupTutorialCandy(): void {
    this.popupTutorialCandy ??= this.pauseBehind(this._keep(new PopupTutorial(this)));
    this.showPopup(this.popupTutorialCandy);
  }
}
