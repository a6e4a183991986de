/*
 * Dresses the bonus bar of the base class in this game's pictures. The points replace the fill and
 * stroke width of the shared number style, while the coins use it as it is.
 */
import { texture } from '../../../../net/resources/Atlases.ts';
import { BonusBarBase } from '../../framework/bonus/BonusBarBase.ts';
import type { BonusBarLook } from '../../framework/bonus/BonusBarBase.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

export class CompoBonusInfo extends BonusBarBase {
  protected get look(): BonusBarLook {
    return {
      background: texture(atlas.background, 'BGBonusGame'),
      fill: { texture: texture(atlas.background, 'bonusFill'), x: 12, y: 15 },
      points: { x: 55, style: { ...numberStyle(17), fill: '#ffffff', strokeThickness: 4 } },
      coins: { x: 207, style: numberStyle(20) },
    };
  }
}
