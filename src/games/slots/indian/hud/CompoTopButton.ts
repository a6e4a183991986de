import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { TopButtonsBase } from '../../parts/hud/TopButtonsBase.ts';
import { atlas, buttonPictures } from '../atlases.ts';

export class CompoTopButton extends TopButtonsBase {
  protected override readonly soundY = 5;
  protected readonly pictures = {
    ...sharePicturesOf(atlas.button),
    home: buttonPictures('BtnHome', 'Normal'),
  };
}
