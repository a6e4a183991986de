import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { outline } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { CompoFooter } from '../parts/hud/CompoFooter.ts';
import { CompoSetting } from '../framework/hud/CompoSetting.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { SideNotifyList } from '../parts/notices/SideNotifyList.ts';
import { CompoListBetCoin, levelListLook } from '../parts/plates/CompoListBetCoin.ts';
import { PlateComponentsBase } from '../parts/plates/PlateComponentsBase.ts';
import { SHADE_ALPHA } from '../framework/shade.ts';
import { atlas } from './atlases.ts';
import { CompoButton } from './bar/CompoButton.ts';
import { DiamondHeartBonusGame } from './bonus/DiamondHeartBonusGame.ts';
import { CompoCoinJackpotItems } from './jackpots/CompoCoinJackpotItems.ts';
import { CompoFreeSpinPopup } from './freespins/CompoFreeSpinPopup.ts';
import { game } from './game.ts';
import { CompoChat } from './chat/CompoChat.ts';
import { CompoTopBar } from './hud/CompoTopBar.ts';
import { diamondFooterLook } from './hud/footerLook.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';

export class DiamondComponentController extends PlateComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;
  declare compoFreeSpin: CompoFreeSpinPopup;
  compoListBetCoin!: CompoListBetCoin;
  declare compoBonusGame: DiamondHeartBonusGame;

  protected create(): void {
    const { layerComponent, layerEffect } = game();
    this.compoCoinJackpot = this.add('CompoCoinJackpot', new CompoCoinJackpotItems(), layerComponent);
    this._createSidePanels();
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 338, 232);
    this.compoFooter = this.add('CompoFooter', new CompoFooter(diamondFooterLook()), layerComponent);
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this._createBetList();
    this.compoFreeSpin = this.add('CompoFreeSpin', new CompoFreeSpinPopup(), layerComponent);
    this.compoBonusGame = this.add('CompoBonusGame', new DiamondHeartBonusGame(), layerComponent);
    this._createExplosion();
    this.compoTop = this.add('CompoTop', new CompoTopBar(), layerComponent);
    const label = { fontFamily: 'Arial', fontSize: 16, fontWeight: 'bold', fill: 'white' } as const;
    const setting = new CompoSetting({ shade: SHADE_ALPHA, label });
    this.compoSetting = this.add('CompoSetting', setting, layerEffect, 1158);
  }

  private _createSidePanels(): void {
    const { layerBackground, layerComponent } = game();
    this.addChat(() => new CompoChat(), layerComponent, 0, 150);
    this.addWinNotices(() => new SideNotifyList(atlas.background), layerBackground);
  }

  private _createExplosion(): void {
    const explosion = this.add('CompoExplosive', new CompoExplosive(), game().layerEffect);
    const font = { fontFamily: fontName('SuperV88SlotNumberJackpot'), fontSize: 36 };
    explosion.setPositionTextCoin(100, 28, { ...font, ...outline('#be2704', 4), fill: '#feffa9' });
    this.compoExplosive = explosion;
  }

  private _createBetList(): void {
    const look = levelListLook(atlas.background, { fontFamily: fontName('SuperV88SlotTextNumber') });
    const list = new CompoListBetCoin({ ...look, shade: SHADE_ALPHA, dividerColors: [0xd5d5d5, 0xf8f8f8] });
    this.compoSelectedBetCoin = this.compoListBetCoin = this.add('CompoListBetCoin', list, this.compoButton, 112, -12);
    list.visible = PreLoaderConfig.IsShowListBetCoin;
  }
}
