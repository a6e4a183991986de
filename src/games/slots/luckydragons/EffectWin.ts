import { texture, textures } from '../../../net/resources/Atlases.ts';
import { RingWinPopupBase } from '../framework/effects/RingWinPopupBase.ts';
import type { WinPopupArt } from '../framework/effects/RingWinPopupBase.ts';
import { WinClass } from '../framework/SlotBoardBase.ts';
import { atlas } from './atlases.ts';
import { sharePictures } from './CompoTopButton.ts';
import { numberStyle } from './textStyles.ts';

export class EffectWin extends RingWinPopupBase {
  protected get art(): WinPopupArt {
    return {
      ring: textures(atlas.effect, 'fireloop'),
      plate: texture(atlas.background, 'bgEffectCoinWin'),
      titles: {
        [WinClass.medium]: texture(atlas.background, 'NormalWin_en'),
        [WinClass.big]: texture(atlas.background, 'BigWin_en'),
      },
      share: sharePictures,
      amount: { ...numberStyle(64), fontFamily: 'Tahoma', strokeThickness: 4, fill: ['#ffffff', '#ffe873', '#ff9d1c'] },
    };
  }
}
