import { OWN_ATLAS } from '../../../net/resources/ownPictures.ts';
import type { ButtonPictures } from '../framework/bar/SlotButton.ts';
import { TopButtonsBase } from '../framework/hud/TopButtonsBase.ts';
import { atlas } from './atlases.ts';

const pictures = (name: string): ButtonPictures => ({
  atlas: atlas.button,
  up: `${name}Up`,
  hover: `${name}Hover`,
  down: `${name}Down`,
});

/** Also used under a large win. */
export const sharePictures = { facebook: pictures('BtnSocialFace'), messenger: pictures('BtnSocialMessage') };

export class CompoTopButton extends TopButtonsBase {
  protected readonly pictures = {
    ...sharePictures,
    home: pictures('BtnHome'),
    lobby: { atlas: atlas.button, up: 'BtnBackToLobbyUp', hover: 'BtnBackToLobbyHover' },
    tutorial: { atlas: atlas.button, up: 'BtnTutorialUp', hover: 'BtnTutorialHover' },
    soundOn: { atlas: OWN_ATLAS, up: 'BtnVolumeOn' },
    soundOff: { atlas: OWN_ATLAS, up: 'BtnVolumeOff' },
  };
}
