import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { CompoNumRowBetTable } from '../framework/lists/CompoNumRowBetTable.ts';
import { CompoSelectedBetCoin } from '../framework/lists/CompoSelectedBetCoin.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { CompoBonusGame } from './bonus/CompoBonusGame.ts';
import { CompoBonusInfo } from './bonus/CompoBonusInfo.ts';
import { CompoDoorClose } from './bonus/CompoDoorClose.ts';
import { lineListLook, stakeListLook } from './betLists.ts';
import { CompoButton } from './CompoButton.ts';
import { CompoCoinJackpot } from './CompoCoinJackpot.ts';
import { CompoGroupLineWin } from './CompoGroupLineWin.ts';
import { CompoGroupScrollLine } from './CompoGroupScrollLine.ts';
import { CompoFreeSpinPopup } from './CompoFreeSpinPopup.ts';
import { game } from './game.ts';

export class LuckyDragonComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;
  compoBonusGame?: CompoBonusGame;
  compoDoorClose?: CompoDoorClose;

  private createLists(): void {
    const { layerEffect } = game();
    if (PreLoaderConfig.CompoListNumRowBet.isShow) {
      const lines = new CompoNumRowBetTable(lineListLook());
      this.compoListNumRowBet = this.add('CompoListNumRowBet', lines, layerEffect);
    }
    if (PreLoaderConfig.IsShowListBetCoin) {
      const stakes = new CompoSelectedBetCoin(stakeListLook());
      this.compoSelectedBetCoin = this.add('CompoSelectedBetCoin', stakes, layerEffect);
    }
    this.compoExplosive = this.add('CompoExplosive', new CompoExplosive(), layerEffect);
  }

  protected create(): void {
    const { layerComponent, layerWaitingRoom } = game();
    this.compoCoinJackpot = this.add('CompoCoinJackpot', new CompoCoinJackpot(), layerComponent);
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 268, 166);
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoGroupLineWin = this.add('CompoGroupLineWin', new CompoGroupLineWin(), layerComponent);
    this.createLists();
    this.compoFreeSpin = this.add('CompoFreeSpin', new CompoFreeSpinPopup(), layerComponent);
    if (PreLoaderConfig.BonusGame.visible) {
      this.compoBonusInfo = this.add('CompoBonusInfo', new CompoBonusInfo(), layerComponent, 840);
      this.compoBonusGame = this.add('CompoBonusGame', new CompoBonusGame(), layerWaitingRoom);
      this.compoDoorClose = this.add('CompoDoorClose', new CompoDoorClose(), layerWaitingRoom);
    }
  }
}
