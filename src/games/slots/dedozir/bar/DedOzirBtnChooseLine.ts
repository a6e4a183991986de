import { centredText } from '../../../shared/sceneParts.ts';
import { doubleHitArea, lockablePictures, SilentButton } from '../../lineb/bar/buttons.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

/** Puts a fixed number of lines in play. */
export class DedOzirBtnChooseLine extends SilentButton {
  constructor(count: number, choose: () => void) {
    super(lockablePictures(atlas.button, 'BtnChooseLine'), `btnChooseLine${count}`, choose);
    this.addChild(centredText(String(count), numberStyle(14), this.upSprite.width / 2, this.upSprite.height / 2));
    this.hitArea = doubleHitArea(this, 1 / 5);
  }
}
