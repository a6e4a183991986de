import { PopUpController } from '../../../popups/PopUpController.ts';
import type { SlotPart } from './parts.ts';

/** The popups of a slot: the app's notices and the game's own, on the game's layer. */
export class SlotPopupsBase extends PopUpController implements SlotPart {
  initInGame(): void {}

  /** The layer and all on it go with the scene. */
  disposeInGame(): void {
    this.hideAllPopup();
  }

  /** Opens the game's rules. */
  showPopupTutorialThanThu(): void {}
}
