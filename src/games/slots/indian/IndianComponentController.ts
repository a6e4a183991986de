import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { CompoSelectedBetCoin } from '../framework/lists/CompoSelectedBetCoin.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { ColumnChoiceList, columnListLook, levelListLook } from './lists/betLists.ts';
import { CompoButton } from './bar/CompoButton.ts';
import { IndianBoardBonusGame } from './bonus/IndianBoardBonusGame.ts';
import { IndianBonusMeter } from './bonus/IndianBonusMeter.ts';
import { CompoFreeSpinPopup } from './freespins/CompoFreeSpinPopup.ts';
import { IndianEffectBackground } from './effects/IndianEffectBackground.ts';
import { game } from './game.ts';
import { GameChatPanel } from './chat/GameChatPanel.ts';
import { CompoCoinJackpot } from './jackpots/CompoCoinJackpot.ts';
import { CompoNotifyList } from './notices/CompoNotifyList.ts';
import { CompoTopButton } from './hud/CompoTopButton.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';
import { outlined } from './textStyles.ts';

export class IndianComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;
  declare compoCoinJackpot: CompoCoinJackpot;
  declare compoFreeSpin: CompoFreeSpinPopup;
  declare compoBonusInfo: IndianBonusMeter;
  declare compoBonusGame: IndianBoardBonusGame;

  protected create(): void {
    const { layerComponent, layerEffect } = game();
    this.add('effectBackground', new IndianEffectBackground(), layerComponent);
    // Before the bar, which moves the reels' shades to the chosen columns.
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 355, 100);
    this.add('CompoTopButton', new CompoTopButton(), layerComponent);
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoBonusInfo = this.add('CompoBonusInfo', new IndianBonusMeter(), layerEffect, 807, 5);
    this.compoCoinJackpot = this.add('CompoCoinJackpot', new CompoCoinJackpot(), layerComponent);
    this.addWinNotices(() => new CompoNotifyList(), layerEffect, 1105, 55);
    this.addChat(() => new GameChatPanel(), layerEffect, 0, 55);
    this._createLists();
    this.compoFreeSpin = this.add('CompoFreeSpin', new CompoFreeSpinPopup(), layerComponent);
    this._createExplosion();
    this.compoBonusGame = this.add('CompoBonusGame', new IndianBoardBonusGame(), layerEffect);
  }

  private _createLists(): void {
    const { layerEffect } = game();
    if (PreLoaderConfig.CompoListNumRowBet.isShow) {
      this.compoListNumRowBet = this.add('CompoListNumRowBet', new ColumnChoiceList(columnListLook()), layerEffect, -8);
    }
    if (PreLoaderConfig.IsShowListBetCoin) {
      const levels = new CompoSelectedBetCoin(levelListLook());
      this.compoSelectedBetCoin = this.add('CompoSelectedBetCoin', levels, layerEffect, 12, 3);
    }
  }

  private _createExplosion(): void {
    const explosion = this.add('CompoExplosive', new CompoExplosive(), game().layerEffect);
    const style = outlined('LuckyDragonsNumberJackpot', 48, '#7f0000', 4);
    explosion.setPositionTextCoin(82, 28, { ...style, fill: ['#ffffff', '#22ff31'], lineJoin: 'miter', miterLimit: 2 });
    this.compoExplosive = explosion;
  }
}
