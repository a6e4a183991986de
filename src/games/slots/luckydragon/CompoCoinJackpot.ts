import { texture } from '../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { JackpotTextsBase } from '../framework/jackpots/JackpotTextsBase.ts';
import type { JackpotTextsLook } from '../framework/jackpots/JackpotTextsBase.ts';
import { atlas } from './atlases.ts';

const small = { titleSize: 34, amountSize: 22, amountY: 25 };

export class CompoCoinJackpot extends JackpotTextsBase {
  protected get look(): JackpotTextsLook {
    const style: TextStyleRecord = {
      fontFamily: fontName('LuckyDragonsNumberJackpot'),
      fontWeight: '800',
      lineJoin: 'round',
      strokeThickness: 4,
    };
    return {
      places: [
        { x: 935, y: 100, ...small },
        { x: 360, y: 100, ...small },
        { x: 646, y: 95, ...small, amountSize: 28 },
        { x: 646, y: 30, titleSize: 50, amountSize: 43, amountY: 35 },
      ],
      styles: {
        lit: { ...style, fill: ['#feffa9', '#feffa9', '#fdff48', '#feffa9'], stroke: '#be2704' },
        plain: { ...style, fill: '#ffffff', stroke: '#000000' },
      },
      lock: { iconY: 30, iconScale: 0.7, bannerY: 0, bannerScale: 0.5 },
      tooltip: texture(atlas.background, 'BGTooltip'),
      winShift: { x: 0, y: 0 },
    };
  }
}
