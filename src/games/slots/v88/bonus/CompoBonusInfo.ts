import { texture } from '../../../../net/resources/Atlases.ts';
import { BonusBarBase } from '../../parts/bonus/BonusBarBase.ts';
import type { BonusBarLook } from '../../parts/bonus/BonusBarBase.ts';
import { atlas } from '../atlases.ts';

const STYLE = { fontFamily: 'Tahoma', fontSize: 18, fontWeight: 'bold' } as const;

export class CompoBonusInfo extends BonusBarBase {
  protected readonly look: BonusBarLook = {
    background: texture(atlas.bonusGame, 'BGTextBonus'),
    points: { x: 65, style: { ...STYLE, fill: 'white' } },
    coins: { x: 180, style: { ...STYLE, fill: '#f5e266' } },
  };
}
