import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { SlotButton } from './SlotButton.ts';
import type { ButtonCaption, ButtonPictures } from './SlotButton.ts';

/** Switches automatic spins on and off. They begin with the next result, so the player still starts the first spin. */
export class AutoSpinButton extends SlotButton {
  constructor(
    private readonly offPictures: ButtonPictures,
    private readonly onPictures: ButtonPictures,
    name: string,
    caption?: ButtonCaption,
  ) {
    super(offPictures, name, caption);
  }

  protected act(): void {
    const { board } = this;
    board.autoSpinSelected = !board.autoSpinSelected;
    const isOn = board.autoSpinSelected;
    AppInfo.preLoader.globalCompoController.compoToast.addMessage(messageText(isOn ? 'OnAutoQuay' : 'OffAutoQuay'));
    this.showPictures(isOn ? this.onPictures : this.offPictures);
    if (isOn) return;
    board.isAutoSpin = false;
    if (board.isFreeSpin || board.isInScroll) return;
    this.display.stopAutoSpin();
    if (board.isCheckHaveSpin) this.display.btnSpinEnable(true);
  }
}
