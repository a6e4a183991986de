import { messageText } from '../../../../core/texts.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { ExtraSpinsBase } from '../../parts/freespins/ExtraSpinsBase.ts';
import type { ExtraSpinsLook } from '../../parts/freespins/ExtraSpinsBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';

const extraSpinsLook = (): ExtraSpinsLook => ({
  plus: textures(atlas.item, 'plusFreeRun'),
  counter: {
    plate: textures(atlas.item, 'numberScatterRun'),
    number: numberStyle(66),
    caption: numberStyle(24),
    text: messageText('NumberEffectPlusScatter'),
  },
});

export class ExtraSpins extends ExtraSpinsBase {
  protected readonly look: ExtraSpinsLook = extraSpinsLook();

  protected override playPlusSound(): void {
    game().soundController.cue('playPlusFree');
  }
  protected override playCountSound(): void {
    game().soundController.cue('playSoundPlus');
  }
}
