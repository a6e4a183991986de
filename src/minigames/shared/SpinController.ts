import type { PastSpin, RankRow } from '../../net/protocol/miniGames.ts';
import type { SpinGame } from './SpinGame.ts';

/** Hands what a spin game's server sends to its panel and popups. Calls that name another socket do nothing. */
export class SpinController<Turn extends { matchId: number }> {
  constructor(private readonly _game: SpinGame<Turn>) {}

  showResult(turn: Turn): void {
    this._game.componentManager.showResult(turn);
  }

  showErrorMessenger(socketKey: string, text: string): void {
    if (this._isOwn(socketKey)) this._game.componentManager.showErrorMessenger(text);
  }

  updatePopupHistory(list: PastSpin[]): void {
    const { popupManager, componentManager } = this._game;
    popupManager.updateDataHistory(list.filter(({ matchId }) => matchId !== componentManager.hiddenMatchId));
  }

  updatePopupRank(list: RankRow[]): void {
    this._game.popupManager.updateDataRank(list);
  }

  updateCoinJackpot(amounts: number[], socketKey: string): void {
    if (this._isOwn(socketKey)) this._game.componentManager.updateCoinJackpot(amounts);
  }

  updateCoinTypeJackpot(bets: number[], socketKey: string): void {
    if (this._isOwn(socketKey)) this._game.componentManager.compoBackground.updateCoinTypeJackpot(bets);
  }

  private _isOwn(socketKey: string): boolean {
    return socketKey === this._game.socketInfo.socketKey;
  }
}
