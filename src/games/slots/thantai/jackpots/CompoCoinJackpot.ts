/*
 * Sets out the places and lettering of the jackpot amounts and supplies the picture for their
 * tooltip; the behaviour comes from the base class.
 */
import { texture } from '../../../../net/resources/Atlases.ts';
import type { LockPlace } from '../../framework/jackpots/CompoLockJackpot.ts';
import { JackpotTextsBase } from '../../parts/jackpots/JackpotTextsBase.ts';
import type { JackpotTextsLook } from '../../parts/jackpots/JackpotTextsBase.ts';
import { PictureTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { atlas } from '../atlases.ts';
import { jackpotStyle } from '../textStyles.ts';

/**
 * One object shared by all four places, so a change here moves or scales the lock of each.
 */
const lock: LockPlace = { icon: { x: 0, y: 0, scale: 0.8 }, banner: { x: 0, y: 0, scale: 0.6 } };

/** The four amounts on the roof of the reels, whose picture carries their names. */
export class CompoCoinJackpot extends JackpotTextsBase {
  /**
   * The places are not listed from left to right: the first is on the right at x 897, the second
   * on the left at 376 and the third in the middle at 632. The fourth stands above them at y 43
   * and has the largest amount. Keep this order when moving one.
   */
  protected readonly look: JackpotTextsLook = {
    places: [
      { x: 897, y: 120, amountY: 10, titleSize: 32, amountSize: 22, lock },
      { x: 376, y: 124, amountY: 7, titleSize: 34, amountSize: 22, lock },
      { x: 632, y: 116, amountY: 13, titleSize: 42, amountSize: 28, lock },
      { x: 637, y: 43, amountY: 20, titleSize: 50, amountSize: 43, lock },
    ],
    styles: {
      lit: jackpotStyle(['#feffa9', '#feffa9', '#fdff48', '#feffa9'], '#be2704'),
      plain: jackpotStyle(['#ffffff'], '#000000'),
      first: { amount: jackpotStyle(['#ffffff', '#ffffff', '#fade38', '#ff8800'], '#be2704') },
      titleAnchor: { x: 0.5, y: 1 },
      hidesTitles: true,
      pulse: 1,
    },
  };

  protected override makeTooltip(): PictureTooltip {
    return new PictureTooltip(texture(atlas.bg, 'BGTooltip'));
  }
}
