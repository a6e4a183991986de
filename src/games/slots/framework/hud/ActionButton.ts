import { SlotButton } from '../bar/SlotButton.ts';
import type { ButtonCaption, ButtonPictures } from '../bar/SlotButton.ts';

/** A button that does what its owner says. */
export class ActionButton extends SlotButton {
  constructor(
    pictures: ButtonPictures,
    name: string,
    private readonly _action: () => void,
    caption?: ButtonCaption,
  ) {
    super(pictures, name, caption);
  }

  protected act(): void {
    this._action();
  }
}
