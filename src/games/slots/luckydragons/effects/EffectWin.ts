import { RingWinPopupBase, winPicturesOf } from '../../parts/effects/RingWinPopupBase.ts';
import type { WinPopupArt } from '../../parts/effects/RingWinPopupBase.ts';
import { atlas } from '../atlases.ts';
import { sharePictures } from '../hud/CompoTopButton.ts';
import { numberStyle } from '../textStyles.ts';

export class EffectWin extends RingWinPopupBase {
  protected get art(): WinPopupArt {
    return {
      ...winPicturesOf(atlas),
      share: sharePictures,
      amount: { ...numberStyle(64), fontFamily: 'Tahoma', strokeThickness: 4, fill: ['#ffffff', '#ffe873', '#ff9d1c'] },
    };
  }
}
