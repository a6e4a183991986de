import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { ExtraSpinsBase } from '../../parts/freespins/ExtraSpinsBase.ts';
import type { ExtraSpinsLook } from '../../parts/freespins/ExtraSpinsBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';
import { stars } from '../effects/stars.ts';

export class ExtraSpins extends ExtraSpinsBase {
  protected get look(): ExtraSpinsLook {
    return {
      plus: textures(atlas.plusFree, 'plusFreeRun'),
      counter: {
        plate: textures(atlas.plusFree, 'numberScatterRun'),
        number: numberStyle(66),
        caption: numberStyle(24),
        text: PreLoaderConfig.CompoFreeSpin.NumberEffectPlusScatter ?? messageText('NumberEffectPlusScatter'),
      },
      particles: stars,
      target: { x: 1100, y: 720 },
    };
  }

  /** A scatter that doesn't count still takes its turn. */
  protected override turnOf(scatter: Cell): number {
    return game().gameBoard.locationItemScatter.indexOf(scatter);
  }

  protected override playPlusSound(): void {
    game().soundController.cue('playPlusFree');
  }
  protected override playCountSound(): void {
    game().soundController.cue('playSoundPlus');
  }
}
