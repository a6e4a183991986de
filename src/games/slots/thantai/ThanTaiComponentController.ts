/*
 * Creates the components of the game and registers each by name on one of the layers that game()
 * offers. The base class supplies add and the helpers for notices and chat, and the components are
 * kept in fields through which other controllers reach them. The two bet lists depend on the
 * configuration, while the rest are set up without a condition.
 */
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { atlas } from './atlases.ts';
import { CompoBetLine } from './lines/CompoBetLine.ts';
import { BetLevelList, LineCountList } from './lists/betLists.ts';
import { ThanTaiBonusGame } from './bonus/ThanTaiBonusGame.ts';
import { CompoButton } from './bar/CompoButton.ts';
import { GameChatPanel } from './chat/GameChatPanel.ts';
import { CompoCoinJackpot } from './jackpots/CompoCoinJackpot.ts';
import { CompoFreeSpinPopup } from './freespins/CompoFreeSpinPopup.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';
import { CompoNotifyList } from './notices/CompoNotifyList.ts';
import { game } from './game.ts';
import { DARK_RED, jackpotStyle, WHITE_TO_ORANGE } from './textStyles.ts';
import { CompoWaitingRoom } from './waiting/CompoWaitingRoom.ts';

export class ThanTaiComponentController extends SlotComponentsBase {
  /**
   * The declare keyword narrows the type of an inherited field and emits nothing. An ordinary
   * field could be reset to undefined after the base constructor has run.
   */
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;
  declare compoFreeSpin: CompoFreeSpinPopup;
  declare compoBonusGame: ThanTaiBonusGame;

  protected create(): void {
    // These must exist before create runs, as every component is put on one of them or on a layer
    // read again below.
    const { layerComponent, layerEffect, layerWaitingRoom } = game();
    this.compoWaitingRoom = this.add('CompoWaitingRoom', new CompoWaitingRoom(), layerWaitingRoom);
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoCoinJackpot = this.add('CompoCoinJackpot', new CompoCoinJackpot(), layerComponent);
    // Registered as CompoBetLine but kept as compoGroupLineWin, so the name and the field differ.
    this.compoGroupLineWin = this.add('CompoBetLine', new CompoBetLine(), layerComponent);
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 210, 92);
    // Notices and chat are passed as functions, not finished objects, which leaves it to the base
    // when to build them.
    this.addWinNotices(() => new CompoNotifyList(), layerEffect, 1020, 55);
    this.addChat(() => new GameChatPanel(), layerEffect, 0, 55);
    this._createLists();
    // Shares the layer of the waiting room, not that of the reels.
    this.compoBonusGame = this.add('CompoBonusGame', new ThanTaiBonusGame(), layerWaitingRoom);
    this.compoFreeSpin = this.add('CompoFreeSpin', new CompoFreeSpinPopup(), layerComponent);
    this._createExplosion();
  }

  private _createLists(): void {
    const { layerEffect } = game();
    // Each list has its own switch. When one is off, its field isn't set here, so code that uses
    // the list must allow for that.
    if (PreLoaderConfig.CompoListNumRowBet.isShow) {
      this.compoListNumRowBet = this.add('CompoListNumRowBet', new LineCountList(), layerEffect, -8, 0);
    }
    if (PreLoaderConfig.IsShowListBetCoin) {
      this.compoSelectedBetCoin = this.add('CompoSelectedBetCoin', new BetLevelList(), layerEffect, 12, 3);
    }
  }

  private _createExplosion(): void {
    const explosion = new CompoExplosive(texture(atlas.bonusGame, 'BGExplosive'));
    this.compoExplosive = this.add('CompoExplosive', explosion, game().layerEffect);
    // The line settings follow the spread and so win over those in jackpotStyle.
    explosion.setPositionTextCoin(82, 28, {
      ...jackpotStyle(WHITE_TO_ORANGE, DARK_RED),
      lineJoin: 'miter',
      miterLimit: 2,
    });
    explosion.setPositionMovies(186, 23);
  }
}
