import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

export class DedOzirPopupController extends SlotPopupsBase {
  popupTutorialDedOzir!: PopupTutorial;

  override initInGame(): void {
    this.popupTutorialDedOzir = this.pauseBehind(new PopupTutorial());
    this.popupTutorialDedOzir.init();
  }

  showPopupTutorialDedOzir(): void {
    this.onShowPopup(this.popupTutorialDedOzir);
    this.popupTutorialDedOzir.show();
  }

  override hideAllPopupInGame(): void {
    if (this.popupTutorialDedOzir.visible) this.popupTutorialDedOzir.hide();
  }
}
