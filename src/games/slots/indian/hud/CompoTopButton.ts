import { OWN_ATLAS } from '../../../../net/resources/ownPictures.ts';
import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { TopButtonsBase } from '../../parts/hud/TopButtonsBase.ts';
import { atlas, buttonPictures } from '../atlases.ts';

export class CompoTopButton extends TopButtonsBase {
  protected override readonly soundY = 5;
  protected readonly pictures = {
    ...sharePicturesOf(atlas.button),
    home: buttonPictures('BtnHome', 'Normal'),
    tutorial: { atlas: OWN_ATLAS, up: 'BtnRules' },
    soundOn: { atlas: OWN_ATLAS, up: 'BtnVolumeOn' },
    soundOff: { atlas: OWN_ATLAS, up: 'BtnVolumeOff' },
  };
}
