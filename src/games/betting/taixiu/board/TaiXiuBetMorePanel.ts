import { Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BetViewBase } from './BetViewBase.ts';
import {
  CompoGroupBetMoreBottom,
  CompoGroupBetMoreLeft,
  CompoGroupBetMoreRight,
  PANEL_ATLAS,
} from './combinationLooks.ts';
import type { TaiXiuBetGroup } from './TaiXiuBetGroup.ts';

const BACKGROUNDS = [
  { frame: 'bgLeft', x: 82, y: 98 },
  { frame: 'bgRight', x: 707, y: 98 },
  { frame: 'bgBottomLeft', x: 390, y: 542 },
  { frame: 'bgBottomRight', x: 806, y: 542 },
];

/** The second view, with the 54 combination bets. The main board keeps their amounts. */
export class TaiXiuBetMorePanel extends BetViewBase {
  compoBetMoreGroupLeft!: TaiXiuBetGroup;
  compoBetMoreGroupRight!: TaiXiuBetGroup;
  compoGroupBetMoreBottom!: TaiXiuBetGroup;

  protected build(): void {
    for (const { frame, x, y } of BACKGROUNDS) {
      this.addChild(new Sprite({ texture: texture(PANEL_ATLAS, frame), x, y, eventMode: 'none' }));
    }
    this.compoBetMoreGroupLeft = this.addHolder(CompoGroupBetMoreLeft, 80, 120);
    this.compoBetMoreGroupRight = this.addHolder(CompoGroupBetMoreRight, 705, 120);
    this.compoGroupBetMoreBottom = this.addHolder(CompoGroupBetMoreBottom, 417, 540);
    for (const holder of this.holders) holder.isBetMore = true;
  }
}
