import { SlotButton } from '../../framework/bar/SlotButton.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { slot } from '../../framework/slot.ts';

/** Turns all sound on and off, and shows which it is. */
export class SoundButton extends SlotButton {
  constructor(
    private readonly _soundOn: ButtonPictures,
    private readonly _soundOff: ButtonPictures,
    name: string,
  ) {
    super(_soundOn, name);
    this._dress();
  }

  protected act(): void {
    const { soundController } = slot();
    soundController.IsMuteAll = !soundController.IsMuteAll;
    this._dress();
  }

  private _dress(): void {
    this.showPictures(slot().soundController.IsMuteAll ? this._soundOff : this._soundOn);
  }
}
