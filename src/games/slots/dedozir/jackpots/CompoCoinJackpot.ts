import { texture } from '../../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { JackpotTextsBase } from '../../parts/jackpots/JackpotTextsBase.ts';
import type { JackpotTextsLook } from '../../parts/jackpots/JackpotTextsBase.ts';
import { PictureTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { atlas } from '../atlases.ts';

const LIT = { fill: ['#E6E8BB', '#faed46', '#EF8C24', '#D45108'], stroke: '#461001' };
const PLAIN = { fill: 'white', stroke: 'black' };

const styleOf = (font: string, colors: TextStyleRecord): TextStyleRecord => ({
  fontFamily: fontName(font),
  strokeThickness: 4,
  lineJoin: 'round',
  ...colors,
});

export class CompoCoinJackpot extends JackpotTextsBase {
  protected override makeTooltip(): PictureTooltip {
    return new PictureTooltip(texture(atlas.background, 'BGTooltip'));
  }

  protected get look(): JackpotTextsLook {
    const lock = { icon: { x: 0, y: 30, scale: 0.8 }, banner: { x: 0, y: -10, scale: 0.6 } };
    const small = { y: 165, titleSize: 28, amountSize: 32, amountY: 15, amountWidth: 180, lock };
    return {
      places: [
        { ...small, x: 925 },
        { ...small, x: 367 },
        { x: 640, y: 160, titleSize: 34, amountSize: 40, amountY: 20, amountWidth: 265, lock },
        { x: 640, y: 65, titleSize: 50, amountSize: 60, amountY: 20, amountWidth: 390, lock },
      ],
      styles: {
        lit: styleOf('fontKarate', LIT),
        plain: styleOf('fontKarate', PLAIN),
        litAmount: styleOf('fontYeuTau', LIT),
        plainAmount: styleOf('fontYeuTau', PLAIN),
        titleAnchor: { x: 0.5, y: 1 },
      },
    };
  }
}
