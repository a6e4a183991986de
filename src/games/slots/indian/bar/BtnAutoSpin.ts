import { messageText } from '../../../../core/texts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { BtnAutoSpin as BtnAutoSpinBase } from '../../framework/bar/BtnAutoSpin.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { outlined } from '../textStyles.ts';

const wordStyle = (isOn: boolean) => outlined('fontSwiss', 18, isOn ? '#0c8006' : '#0d05a1', 2);

/** The outline of its word is green while automatic spins are on, and blue otherwise. */
export class BtnAutoSpin extends BtnAutoSpinBase {
  constructor(off: ButtonPictures, on: ButtonPictures) {
    super(off, on, 'btnAutoSpin', { text: messageText('txtAutoSpin'), normal: wordStyle(false) });
  }

  protected override switchTo(isOn: boolean): void {
    super.switchTo(isOn);
    this.labelName!.style = toTextStyle(wordStyle(isOn));
  }
}
