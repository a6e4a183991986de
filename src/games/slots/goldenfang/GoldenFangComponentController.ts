import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { LineBComponentsBase } from '../lineb/LineBComponentsBase.ts';
import { atlas } from './atlases.ts';
import { GoldenFangCompoBet } from './bar/GoldenFangCompoBet.ts';
import { GoldenFangCompoButtonBar } from './bar/GoldenFangCompoButtonBar.ts';
import { GoldenFangCurrentChoiceLabel } from './bar/GoldenFangCurrentChoiceLabel.ts';
import { game } from './game.ts';
import { CompoCoinJackpot } from './jackpots/CompoCoinJackpot.ts';
import { GoldenFangGroupShare } from './hud/GoldenFangGroupShare.ts';
import { GroupMatrixLineWin } from './hud/GroupMatrixLineWin.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';

export class GoldenFangComponentController extends LineBComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  compoBet!: GoldenFangCompoBet;
  groupMatrixLineWin!: GroupMatrixLineWin;
  compoGroupShare?: GoldenFangGroupShare;
  compoText!: GoldenFangCurrentChoiceLabel;

  protected create(): void {
    const { layerComponent: layer, layerEffect } = game();
    this.compoBet = this.add('compoBet', new GoldenFangCompoBet(), layer);
    this.compoGroupScrollLine = this.add('compoGroupScrollLine', new CompoGroupScrollLine(), layer, 292, 100);
    if (PreLoaderConfig.ListBtnShareVisible?.isShow) {
      this.compoGroupShare = this.add('compoGroupShare', new GoldenFangGroupShare(), layer, 75, -10);
      this.compoGroupShare.updateOverLay();
    }
    this.compoButton = this.add('compoButton', new GoldenFangCompoButtonBar(), layer);
    this.groupMatrixLineWin = this.add('groupMatrixLineWin', new GroupMatrixLineWin(), layer, 1120, 120);
    this.addLeaveButton(atlas.button, this.compoGroupShare ? 160 : 0, -8);
    this.compoCoinJackpot = this.add('compoCoinJackpot', new CompoCoinJackpot(), layer, 210, 60);
    this.compoText = this.add('compoText', new GoldenFangCurrentChoiceLabel(), layer);

    const explosive = this.add('compoExplosive', new CompoExplosive(), layerEffect);
    const font = { fontFamily: fontName('fontColossalis'), fontSize: 22, fontWeight: 'bold', fill: 'white' } as const;
    explosive.setPositionTextCoin(56, 77, { ...font, strokeThickness: 6, miterLimit: 2 });
    this.compoExplosive = explosive;
  }
}
