import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import type { LockPlace } from '../framework/jackpots/JackpotLockMark.ts';
import { JackpotTextsBase } from '../framework/jackpots/JackpotTextsBase.ts';
import type { JackpotTextsLook } from '../framework/jackpots/JackpotTextsBase.ts';
import { atlas } from './atlases.ts';

/** At both ends of a plate, where they hide neither name nor amount. */
const lockAt = (side: number): LockPlace => ({
  icon: { x: -side, y: 14, scale: 0.6 },
  banner: { x: side, y: -8, scale: 0.36 },
});

export class CompoCoinJackpot extends JackpotTextsBase {
  protected get tooltip(): Texture {
    return texture(atlas.background, 'BGTooltip');
  }

  protected get look(): JackpotTextsLook {
    const style: TextStyleRecord = {
      fontFamily: fontName('LuckyDragonsNumberJackpot'),
      fontWeight: '800',
      lineJoin: 'round',
      strokeThickness: 4,
    };
    const plate = (frame: string, y: number) => ({ picture: texture(atlas.background, frame), y });
    const small = { titleSize: 16, amountSize: 24, amountY: 20, plate: plate('JackpotPlate', 12), lock: lockAt(92) };
    return {
      places: [
        { x: 935, y: 91, ...small },
        { x: 360, y: 91, ...small },
        { x: 646, y: 91, ...small },
        {
          x: 646,
          y: 21,
          titleSize: 22,
          amountSize: 38,
          amountY: 27,
          plate: plate('JackpotPlateGrand', 18),
          lock: lockAt(146),
        },
      ],
      styles: {
        lit: { ...style, fill: ['#feffa9', '#feffa9', '#fdff48', '#feffa9'], stroke: '#be2704' },
        plain: { ...style, fill: '#ffffff', stroke: '#000000' },
      },
    };
  }
}
