import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { CompoFooter, footerLook } from '../parts/hud/CompoFooter.ts';
import { CompoSetting } from '../framework/hud/CompoSetting.ts';
import { CompoTopBar } from '../parts/hud/CompoTopBar.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { CompoNumRowBetTable } from '../parts/lists/CompoNumRowBetTable.ts';
import { PlateComponentsBase } from '../parts/plates/PlateComponentsBase.ts';
import { atlas } from './atlases.ts';
import { CompoListBetCoin, lineTableLook } from './lists/betLists.ts';
import { CompoButton } from './bar/CompoButton.ts';
import { CompoDoorClose } from './bonus/CompoDoorClose.ts';
import { Super777TreasureBonusGame } from './bonus/Super777TreasureBonusGame.ts';
import { CompoFreeSpinPopup } from './freespins/CompoFreeSpinPopup.ts';
import { game } from './game.ts';
import { CompoChat } from './chat/CompoChat.ts';
import { CompoCoinJackpotItems } from './jackpots/CompoCoinJackpotItems.ts';
import { CompoNotifyList } from './notices/CompoNotifyList.ts';
import { CompoTopButton } from './hud/CompoTopButton.ts';
import { alberta, GOLD } from './looks.ts';
import { CompoGroupLineWin } from './lines/CompoGroupLineWin.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';
import { Super777Background } from './scenery/Super777Background.ts';

export class Super777ComponentController extends PlateComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;
  declare compoGroupLineWin: CompoGroupLineWin;
  declare compoFreeSpin: CompoFreeSpinPopup;
  declare compoNotify?: CompoNotifyList;
  compoTopButton!: CompoTopButton;
  compoBackground!: Super777Background;
  declare compoBonusGame: Super777TreasureBonusGame;
  compoDoorClose!: CompoDoorClose;

  protected create(): void {
    const { layerComponent, layerEffect, layerWaitingRoom } = game();
    this.compoTopButton = this.add('CompoTopButton', new CompoTopButton(), layerComponent);
    this.compoTopButton.visible = false;
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 360, 260);
    this.compoBackground = this.add('CompoBackground', new Super777Background(), layerComponent);
    this.compoCoinJackpot = this.add('CompoCoinJackpot', new CompoCoinJackpotItems(), layerComponent);
    this.compoTop = this.add('CompoTop', new CompoTopBar(atlas), layerComponent);
    this.compoFooter = this.add('CompoFooter', new CompoFooter(footerLook(atlas)), layerComponent);
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoGroupLineWin = this.add('CompoGroupLineWin', new CompoGroupLineWin(), layerComponent, 184, 238);
    this._createBetLists();
    this.addChat(() => new CompoChat(), layerEffect, 5, 85);
    this.addWinNotices(() => new CompoNotifyList(), layerEffect, 1040, 85);
    this.compoFreeSpin = this.add('CompoFreeSpin', new CompoFreeSpinPopup(), layerComponent);
    this.compoBonusGame = this.add('CompoBonusGame', new Super777TreasureBonusGame(), layerWaitingRoom);
    this.compoDoorClose = this.add('CompoDoorClose', new CompoDoorClose(), layerWaitingRoom);
    this._createExplosion();
    this.compoSetting = this.add('CompoSetting', new CompoSetting(), layerEffect, 1158);
  }

  private _createBetLists(): void {
    const { layerEffect } = game();
    if (PreLoaderConfig.CompoListNumRowBet.isShow) {
      this.compoListNumRowBet = this.add('CompoListNumRowBet', new CompoNumRowBetTable(lineTableLook()), layerEffect);
    }
    if (PreLoaderConfig.IsShowListBetCoin) {
      this.compoSelectedBetCoin = this.add('CompoListBetCoin', new CompoListBetCoin(), layerEffect);
    }
  }

  private _createExplosion(): void {
    const plate = texture(atlas.bonus, 'BGExplosive');
    const explosion = this.add('CompoExplosive', new CompoExplosive(plate), game().layerEffect);
    const fontFamily = fontName('LuckyDragonsNumberJackpot');
    explosion.setPositionTextCoin(100, 28, alberta(36, { fontFamily, fill: GOLD, strokeThickness: 4 }));
    this.compoExplosive = explosion;
  }
}
