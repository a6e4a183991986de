import { texture } from '../../../../net/resources/Atlases.ts';
import { FadingFreeSpinPopupBase } from '../../parts/freespins/FadingFreeSpinPopupBase.ts';
import type { FadingPopupArt } from '../../parts/freespins/FadingFreeSpinPopupBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { popupStyle } from '../textStyles.ts';

export class CompoFreeSpinPopup extends FadingFreeSpinPopupBase {
  protected override readonly countDownDrop = 145;
  protected override readonly waitsForToastFade = true;

  protected get art(): FadingPopupArt {
    return {
      panel: texture(atlas.background, 'BackgroundFreeSprin'),
      texts: {
        title: { y: 100, style: popupStyle(40) },
        number: { y: 220, style: popupStyle(130) },
        footer: { y: 340, style: popupStyle(40) },
      },
    };
  }

  protected override onResultShown(): void {
    game().soundController.cue('playSoundEndFreeGame');
  }
}
