/*
 * Dresses the shared fading free-spin popup in this game's panel and lettering, and adds a closing
 * sound when the result is shown.
 */
import { texture } from '../../../../net/resources/Atlases.ts';
import { FadingFreeSpinPopupBase } from '../../parts/freespins/FadingFreeSpinPopupBase.ts';
import type { FadingPopupArt } from '../../parts/freespins/FadingFreeSpinPopupBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { GOLD, outlined, WHITE_TO_ORANGE } from '../textStyles.ts';

const OUTLINE = '#c01010';

export class CompoFreeSpinPopup extends FadingFreeSpinPopupBase {
  protected override readonly countDownDrop = 145;

  protected get art(): FadingPopupArt {
    // Title and footer share this one style. With the number between them, the three texts stand
    // 120 apart, at 100, 220 and 340.
    const words = outlined(40, GOLD, OUTLINE);
    return {
      panel: texture(atlas.background, 'BackgroundFreeSprin'),
      texts: {
        title: { y: 100, style: words },
        number: { y: 220, style: outlined(130, WHITE_TO_ORANGE, OUTLINE) },
        footer: { y: 340, style: words },
      },
    };
  }

  /**
   * The sound hangs on the result, so showing the popup for another purpose does not cue it from
   * here.
   */
  protected override onResultShown(): void {
    game().soundController.cue('playEndFreeGameThanTai');
  }
}
