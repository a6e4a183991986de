import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { TopButtonsBase } from '../../parts/hud/TopButtonsBase.ts';
import { atlas } from '../atlases.ts';

/** The plain row of buttons. It stays hidden, because the top bar has the same ones. */
export class CompoTopButton extends TopButtonsBase {
  protected readonly pictures = {
    ...sharePicturesOf(atlas.button),
    home: { atlas: atlas.top, up: 'btnHome' },
    lobby: { atlas: atlas.top, up: 'btnMinigame' },
    tutorial: { atlas: atlas.top, up: 'BtnGuide' },
  };
}
