import { texture } from '../../../../net/resources/Atlases.ts';
import type { LockPlace } from '../../framework/jackpots/CompoLockJackpot.ts';
import { JackpotTextsBase } from '../../parts/jackpots/JackpotTextsBase.ts';
import type { JackpotTextsLook } from '../../parts/jackpots/JackpotTextsBase.ts';
import { PictureTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { atlas } from '../atlases.ts';
import { litJackpotStyle, plainJackpotStyle } from '../textStyles.ts';

const lock: LockPlace = { icon: { x: 0, y: 30, scale: 0.7 }, banner: { x: 0, y: 0, scale: 0.5 } };

export class CompoCoinJackpot extends JackpotTextsBase {
  protected override readonly explosionOffset = { x: 242, y: 57.5 };

  protected override makeTooltip(): PictureTooltip {
    return new PictureTooltip(texture(atlas.background, 'BGTooltip'));
  }

  protected get look(): JackpotTextsLook {
    const small = { titleSize: 34, amountSize: 22, amountY: 25, lock };
    return {
      places: [
        { ...small, x: 935, y: 100, titleY: 2 },
        { ...small, x: 360, y: 100 },
        { ...small, x: 646, y: 95, amountSize: 28 },
        { x: 646, y: 30, titleSize: 50, amountSize: 43, amountY: 35, lock },
      ],
      styles: { lit: litJackpotStyle(), plain: plainJackpotStyle() },
    };
  }
}
