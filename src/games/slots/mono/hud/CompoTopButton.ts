import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { TopButtonsBase } from '../../parts/hud/TopButtonsBase.ts';
import { atlas } from '../atlases.ts';
import { buttonPictures } from '../looks.ts';

export class CompoTopButton extends TopButtonsBase {
  protected readonly pictures = {
    ...sharePicturesOf(atlas.button),
    home: buttonPictures('BtnHome'),
  };
}
