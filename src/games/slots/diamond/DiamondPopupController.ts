import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { PopupTutorial } from './tutorial/PopupTutorial.ts';

/** The guide has an overlay of its own and stays outside the stack of popups. */
export class DiamondPopupController extends SlotPopupsBase {
  popupTutorialDiamond!: PopupTutorial;

  override initInGame(): void {
    this.popupTutorialDiamond = this.pauseBehind(new PopupTutorial());
    this.popupTutorialDiamond.init();
  }

  showPopupTutorialDiamond(): void {
    // Every notice clears the layer.
    this.layerPopup.addChild(this.popupTutorialDiamond).show();
  }
}
