import { addCompo } from '../../shared/sceneParts.ts';
import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { GoldenFangPopupTutorial } from './tutorial/GoldenFangPopupTutorial.ts';

/** The tutorial covers the whole screen and stays outside the stack of popups. */
export class GoldenFangPopupController extends SlotPopupsBase {
  popupTutorialGoldenFang!: GoldenFangPopupTutorial;

  override initInGame(): void {
    this.popupTutorialGoldenFang = this.pauseBehind(addCompo(this.layerPopup, new GoldenFangPopupTutorial()));
  }

  showPopupTutorialGoldenFang(): void {
    // Every notice clears the layer, so the tutorial may have been taken off it.
    this.layerPopup.addChild(this.popupTutorialGoldenFang).show();
  }

  hideAllPopupInGameGoldenFang(): void {
    if (this.popupTutorialGoldenFang.visible) this.popupTutorialGoldenFang.hide();
  }
}
