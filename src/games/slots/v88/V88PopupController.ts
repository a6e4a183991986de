import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';
import { V88EventGoldPopup } from './popups/V88EventGoldPopup.ts';
import { V88GuidePopup } from './popups/V88GuidePopup.ts';

export class V88PopupController extends SlotPopupsBase {
  popupTutorialV88?: PopupTutorial;
  popupMiniGameV88?: V88GuidePopup;
  popupEventGoldV88?: V88EventGoldPopup;

  showPopupTutorialV88(): void {
    this.popupTutorialV88 ??= this.pauseBehind(this._keep(new PopupTutorial('popupTutorialV88', this)));
    this.showPopup(this.popupTutorialV88);
  }

  /** Opens the guide with its picture pages. */
  showPopupMiniGame(): void {
    this.popupMiniGameV88 ??= this.pauseBehind(this._keep(new V88GuidePopup('popupMiniGameV88', this)));
    this.showPopup(this.popupMiniGameV88);
  }

  showPopupEventGold(): void {
    this.showPopup((this.popupEventGoldV88 ??= this._keep(new V88EventGoldPopup('popupEventGoldV88', this))));
  }

  /** Popups close by their own buttons only. */
  override onOverlayClick(): void {}
}
