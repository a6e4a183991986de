import { messageText } from '../../../../core/texts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { BtnAutoSpin as BtnAutoSpinBase } from '../../framework/bar/BtnAutoSpin.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { outlined } from '../textStyles.ts';

const wordStyle = (isOn: boolean) => outlined('fontSwiss', 18, isOn ? '#0c8006' : '#0d05a1', 2);

/** The outline of its word is green while automatic spins are on, and blue otherwise. */
export class BtnAutoSpin extends BtnAutoSpinBase {
  private readonly _word = this.addChild(
    centredText(messageText('txtAutoSpin'), wordStyle(false), this.layoutWidth / 2, this.layoutHeight / 2),
  );

  constructor(off: ButtonPictures, on: ButtonPictures) {
    super(off, on, 'btnAutoSpin');
  }

  protected override act(): void {
    super.act();
    this._word.style = toTextStyle(wordStyle(this.board.autoSpinSelected));
  }
}
