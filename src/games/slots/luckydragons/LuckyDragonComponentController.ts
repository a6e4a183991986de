import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { CompoNumRowBetTable } from '../parts/lists/CompoNumRowBetTable.ts';
import { CompoSelectedBetCoin } from '../framework/lists/CompoSelectedBetCoin.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { atlas } from './atlases.ts';
import { CompoBonusGame } from './bonus/CompoBonusGame.ts';
import { CompoBonusInfo } from './bonus/CompoBonusInfo.ts';
import { CompoDoorClose } from './bonus/CompoDoorClose.ts';
import { CompoChat } from './chat/CompoChat.ts';
import { lineListLook, stakeListLook } from './lists/betLists.ts';
import { CompoButton } from './bar/CompoButton.ts';
import { CompoCoinJackpot } from './jackpots/CompoCoinJackpot.ts';
import { CompoGroupLineWin } from './lines/CompoGroupLineWin.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';
import { CompoFreeSpinPopup } from './freespins/CompoFreeSpinPopup.ts';
import { CompoNotifyList } from './notices/CompoNotifyList.ts';
import { CompoTopButton } from './hud/CompoTopButton.ts';
import { game } from './game.ts';
import { LuckyDragonBackground } from './LuckyDragonBackground.ts';
import { litJackpotStyle } from './textStyles.ts';
import { CompoWaitingRoom } from './waiting/CompoWaitingRoom.ts';

export class LuckyDragonComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;
  declare compoNotify?: CompoNotifyList;
  compoBackground!: LuckyDragonBackground;
  declare compoBonusGame: CompoBonusGame;
  declare compoFreeSpin: CompoFreeSpinPopup;
  compoDoorClose!: CompoDoorClose;

  private _createLists(): void {
    const { layerEffect } = game();
    if (PreLoaderConfig.CompoListNumRowBet.isShow) {
      const lines = new CompoNumRowBetTable(lineListLook());
      this.compoListNumRowBet = this.add('CompoListNumRowBet', lines, layerEffect);
    }
    if (PreLoaderConfig.IsShowListBetCoin) {
      const stakes = new CompoSelectedBetCoin(stakeListLook());
      this.compoSelectedBetCoin = this.add('CompoSelectedBetCoin', stakes, layerEffect);
    }
  }

  protected create(): void {
    const { layerComponent, layerEffect, layerWaitingRoom } = game();
    this.add('CompoTopButton', new CompoTopButton(), layerComponent);
    this.compoCoinJackpot = this.add('CompoCoinJackpot', new CompoCoinJackpot(), layerComponent);
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 268, 166);
    this.compoBackground = this.add('CompoBackground', new LuckyDragonBackground(), layerComponent);
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoGroupLineWin = this.add('CompoGroupLineWin', new CompoGroupLineWin(), layerComponent);
    this._createLists();
    this.addChat(() => new CompoChat(), layerEffect, 5, 85);
    this.addWinNotices(() => new CompoNotifyList(), layerEffect, 1065, 85);
    this.compoFreeSpin = this.add('CompoFreeSpin', new CompoFreeSpinPopup(), layerComponent);
    this.compoBonusInfo = this.add('CompoBonusInfo', new CompoBonusInfo(), layerComponent);
    this.compoBonusGame = this.add('CompoBonusGame', new CompoBonusGame(), layerWaitingRoom);
    this.compoDoorClose = this.add('CompoDoorClose', new CompoDoorClose(), layerWaitingRoom);
    this.compoWaitingRoom = this.add('CompoWaitingRoom', new CompoWaitingRoom(), layerWaitingRoom);
    const explosion = new CompoExplosive(texture(atlas.bonusGame, 'BGExplosive'));
    this.compoExplosive = this.add('CompoExplosive', explosion, layerEffect);
    explosion.setPositionTextCoin(100, 28, { ...litJackpotStyle(), fontSize: 36 });
  }
}
