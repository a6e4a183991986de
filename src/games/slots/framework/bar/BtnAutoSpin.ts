import { messageText } from '../../../../core/texts.ts';
import { showToast } from '../showToast.ts';
import { SlotButton } from './SlotButton.ts';
import type { ButtonCaption, ButtonPictures } from './SlotButton.ts';

/** Switches automatic spins on and off. They follow the next result, so the player still starts the first spin. */
export class BtnAutoSpin extends SlotButton {
  constructor(
    private readonly _offPictures: ButtonPictures,
    private readonly _onPictures: ButtonPictures,
    name: string,
    caption?: ButtonCaption,
  ) {
    super(_offPictures, name, caption);
  }

  /** Switches automatic spins off without a toast. */
  reset(): void {
    this.switchTo(false);
  }

  protected switchTo(isOn: boolean): void {
    this.display.switchAutoSpin(isOn);
    this.showPictures(isOn ? this._onPictures : this._offPictures);
  }

  protected act(): void {
    const isOn = !this.board.autoSpinSelected;
    this.switchTo(isOn);
    showToast(messageText(isOn ? 'OnAutoQuay' : 'OffAutoQuay'));
  }
}
