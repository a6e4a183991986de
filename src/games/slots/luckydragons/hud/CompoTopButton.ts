import { threeLooks } from '../../framework/bar/SlotButton.ts';
import { TopButtonsBase } from '../../parts/hud/TopButtonsBase.ts';
import { atlas } from '../atlases.ts';

/** Also used under a large win. */
export const sharePictures = {
  facebook: threeLooks(atlas.button, 'BtnSocialFace'),
  messenger: threeLooks(atlas.button, 'BtnSocialMessage'),
};

export class CompoTopButton extends TopButtonsBase {
  protected readonly pictures = {
    ...sharePictures,
    home: threeLooks(atlas.button, 'BtnHome'),
    lobby: { atlas: atlas.button, up: 'BtnBackToLobbyUp', hover: 'BtnBackToLobbyHover' },
    tutorial: { atlas: atlas.button, up: 'BtnTutorialUp', hover: 'BtnTutorialHover' },
  };
}
