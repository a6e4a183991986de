import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

export class Super777PopupController extends SlotPopupsBase {
  popupTutorialSuper777Slot?: PopupTutorial;

  override initInGame(): void {
    this.popupTutorialSuper777Slot ??= this.pauseBehind(this._keep(new PopupTutorial(this)));
  }

  showPopupTutorial(): void {
    if (this.popupTutorialSuper777Slot) this.showPopup(this.popupTutorialSuper777Slot);
  }

  override showPopupTutorialThanThu(): void {
    this.showPopupTutorial();
  }

  override hideAllPopupInGame(): void {
    if (this.popupTutorialSuper777Slot?.visible) this.popupTutorialSuper777Slot.hide();
  }
}
