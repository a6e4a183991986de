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
    lobby: pictures('BtnLobby'),
    tutorial: pictures('BtnRules'),
    soundOn: pictures('BtnVolumeOn'),
    soundOff: pictures('BtnVolumeOff'),
  };
}
