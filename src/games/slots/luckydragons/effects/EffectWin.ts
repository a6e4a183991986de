import { RingWinPopupBase, winAmountStyle, winPicturesOf } from '../../parts/effects/RingWinPopupBase.ts';
import type { WinPopupArt } from '../../parts/effects/RingWinPopupBase.ts';
import { atlas } from '../atlases.ts';
import { sharePictures } from '../hud/CompoTopButton.ts';

export class EffectWin extends RingWinPopupBase {
  protected readonly art: WinPopupArt = {
    ...winPicturesOf(atlas),
    share: sharePictures,
    amount: winAmountStyle('#7f0000'),
  };
}
