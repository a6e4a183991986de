import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BonusBarBase } from '../../parts/bonus/BonusBarBase.ts';
import type { BonusBarLook } from '../../parts/bonus/BonusBarBase.ts';
import { atlas } from '../atlases.ts';
import { bold } from '../textStyles.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Shows the meter of the bonus game. */
    EnableBonusGame?: boolean;
  }
}

const FONT = 'LuckyDragonsNumberLine';

export class IndianBonusMeter extends BonusBarBase {
  protected readonly look: BonusBarLook = {
    background: texture(atlas.bonusGame, 'BgTichLuy'),
    points: { x: 58, y: 26, text: '0/99', style: bold(FONT, 14, '#0a4a0a') },
    coins: { x: 184, y: 26, style: { ...bold(FONT, 20, '#7f0000'), fill: 'yellow' } },
    seconds: 2,
  };

  protected override build(): void {
    super.build();
    this.txtPoint.label = 'txtBonusInfo';
    this.visible = PreLoaderConfig.EnableBonusGame ?? false;
  }
}
