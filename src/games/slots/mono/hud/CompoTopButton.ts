import { OWN_ATLAS } from '../../../../net/resources/ownPictures.ts';
import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { TopButtonsBase } from '../../parts/hud/TopButtonsBase.ts';
import type { TopButtonPictures } from '../../parts/hud/TopButtonsBase.ts';
import { atlas } from '../atlases.ts';
import { buttonPictures } from '../looks.ts';

export class CompoTopButton extends TopButtonsBase {
  protected readonly pictures: TopButtonPictures = {
    ...sharePicturesOf(atlas.button),
    home: buttonPictures('BtnHome'),
    tutorial: { atlas: OWN_ATLAS, up: 'BtnRules' },
    soundOn: { atlas: OWN_ATLAS, up: 'BtnVolumeOn' },
    soundOff: { atlas: OWN_ATLAS, up: 'BtnVolumeOff' },
  };
}
