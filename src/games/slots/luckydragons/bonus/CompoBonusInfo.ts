import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BonusBarBase } from '../../parts/bonus/BonusBarBase.ts';
import type { BonusBarLook } from '../../parts/bonus/BonusBarBase.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

const RIGHT_MARGIN = 150;

export class CompoBonusInfo extends BonusBarBase {
  protected readonly look: BonusBarLook = {
    background: texture(atlas.background, 'BGBonusGame'),
    points: { x: 55, style: { ...numberStyle(17), fill: '#ffffff', strokeThickness: 4 } },
    coins: { x: 207, style: numberStyle(20) },
  };

  protected override build(): void {
    super.build();
    this.x = AppInfo.appRealWidth - this.look.background.width - RIGHT_MARGIN;
    this.visible = PreLoaderConfig.BonusGame.visible;
  }
}
