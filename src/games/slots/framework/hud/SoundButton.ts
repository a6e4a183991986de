import { SlotButton } from '../bar/SlotButton.ts';
import type { ButtonPictures } from '../bar/SlotButton.ts';
import { slot } from '../slot.ts';

/** Turns all sound on and off, and shows which it is. */
export class SoundButton extends SlotButton {
  constructor(
    private readonly soundOn: ButtonPictures,
    private readonly soundOff: ButtonPictures,
    name: string,
  ) {
    super(soundOn, name);
    this.dress();
  }

  protected act(): void {
    const { soundController } = slot();
    soundController.IsMuteAll = !soundController.IsMuteAll;
    this.dress();
  }

  private dress(): void {
    this.showPictures(slot().soundController.IsMuteAll ? this.soundOff : this.soundOn);
  }
}
