import { texture } from '../../../../net/resources/Atlases.ts';
import { FreeSpinPopupBase } from './FreeSpinPopupBase.ts';
import type { FreeSpinPopupArt } from './FreeSpinPopupBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';

export class CompoFreeSpinPopup extends FreeSpinPopupBase {
  protected get art(): FreeSpinPopupArt {
    return {
      background: texture(atlas.background, 'BackgroundFreeSprin'),
      caption: { ...numberStyle(50), strokeThickness: 4, fill: ['#ffffff', '#ffe873', '#ffb42a'], align: 'center' },
      number: { ...numberStyle(130), fill: ['#ffffff', '#ffe14a', '#ff8a1f'], strokeThickness: 10 },
      room: 520,
    };
  }

  override showResultFreeSpin(coins: number): void {
    game().soundController.cue('playSoundEndFreeGame');
    super.showResultFreeSpin(coins);
  }
}
