import { RingWinPopupBase, winPicturesOf } from '../../parts/effects/RingWinPopupBase.ts';
import type { WinPopupArt } from '../../parts/effects/RingWinPopupBase.ts';
import { plateWinCourse } from '../../framework/effects/winCourse.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { sharePicturesOf } from '../../framework/effects/WinPopupBase.ts';
import { atlas } from '../atlases.ts';

const COUNT_SECONDS = 2;

export class EffectWin extends RingWinPopupBase {
  protected override course(): WinCourse {
    return plateWinCourse(COUNT_SECONDS);
  }

  protected get art(): WinPopupArt {
    const outline = { stroke: 0x0012ff, strokeThickness: 4, lineJoin: 'miter', miterLimit: 2 } as const;
    return {
      ...winPicturesOf(atlas),
      amount: { ...outline, fontFamily: 'Tahoma', fontSize: 64, fontWeight: 'bold', fill: 0xffffff },
      share: sharePicturesOf(atlas.button),
    };
  }
}
