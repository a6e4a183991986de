import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { BonusBarBase } from '../../parts/bonus/BonusBarBase.ts';
import type { BonusBarLook } from '../../parts/bonus/BonusBarBase.ts';
import { scaled, thereAndBack } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

/** The points and the coins that the heroes have collected for the gift game. */
export class DedOzirCollectMeter extends BonusBarBase {
  protected readonly look: BonusBarLook = {
    background: texture(atlas.background, 'BGGroupCollectMiniGame'),
    points: { x: 65, y: 30, style: numberStyle(16, 0x48f7fd), text: '0/40' },
    coins: { x: 220, y: 20, style: numberStyle(20, 0xffffcc) },
    seconds: 0.4,
  };

  protected override build(): void {
    super.build();
    this.txtPoint.label = 'txtCountDown';
    this.addChild(centredText(messageText('txtTichLuy'), numberStyle(18), 220, 40));
  }

  override updateBonusInfo(points: number, maxPoints: number, coins: number): void {
    if (points !== this.currentPoint)
      gsap.fromTo(this.txtPoint, scaled(1), { ...scaled(1.2), ...thereAndBack, duration: 0.4, overwrite: true });
    super.updateBonusInfo(points, maxPoints, coins);
  }

  /** Where one of its texts stands on the stage. */
  placeOf({ x, y }: PointData): PointData {
    return { x: this.x + x, y: this.y + y };
  }
}
