import type { BetUpdate, PastRound, RankRow, ResultCoin, RoundStart } from '../../net/protocol/miniGames.ts';
import type { MiniTaiXiuGame } from './MiniTaiXiuGame.ts';

/** Hands what the server sends to the panel and the popups. */
export class MiniTaiXiuController {
  constructor(private readonly _game: MiniTaiXiuGame) {}

  timeOutGame(seconds: number): void {
    this._game.componentManager.startTimeOutGame(seconds);
  }

  startGame(record: RoundStart): void {
    this._game.componentManager.updateDataStartGame(record);
  }

  updateMyBet(record: BetUpdate): void {
    this._game.componentManager.updateBet(record, true);
  }

  updateBet(record: BetUpdate): void {
    this._game.componentManager.updateBet(record, false);
  }

  /** The round's digest comes with it, but is shown nowhere. */
  resultGame(dice: number[], door: number, coins: ResultCoin): void {
    this._game.componentManager.showResultGame(dice, door, coins);
  }

  addListHistory(list: PastRound[]): void {
    const { componentManager, popupManager } = this._game;
    componentManager.compoFooter.addListHistory(list);
    popupManager.addListStatistic(list);
    popupManager.updateListDataHistory(list);
  }

  showWaitingStartGame(seconds: number): void {
    this._game.componentManager.showWaitingStartGame(seconds);
  }

  updateDataPopupRank(list: RankRow[]): void {
    this._game.popupManager.updateDataRank(list);
  }

  showErrorMessenger(socketKey: string, text: string): void {
    if (socketKey === this._game.socketInfo.socketKey) this._game.componentManager.compoWarning.updateMessenger(text);
  }
}
