import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

export class MonoPopupController extends SlotPopupsBase {
  popupTutorialMono?: PopupTutorial;

  showPopupTutorialMono(): void {
    this.popupTutorialMono ??= this.pauseBehind(this._keep(new PopupTutorial(this)));
    this.showPopup(this.popupTutorialMono);
  }

  override showPopupTutorialThanThu(): void {
    this.showPopupTutorialMono();
  }

  override hideAllPopupInGame(): void {
    if (this.popupTutorialMono?.visible) this.popupTutorialMono.hide();
  }
}
