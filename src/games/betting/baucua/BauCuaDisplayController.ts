import { AppInfo } from '../../../core/AppInfo.ts';
import { gameToShown } from '../../../core/money.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import type { PopUpController } from '../../../popups/PopUpController.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';
import { isMe } from '../framework/room.ts';
import type { BauCuaComponentController } from './BauCuaComponentController.ts';
import { BauCuaConstants as C } from './BauCuaConstants.ts';
import { game } from './game.ts';

/** As many as the match result popup has room for. */
const RESULT_ROWS = 6;

const parts = (): BauCuaComponentController => game().componentController;

/** Takes the screen through the phases of a round. */
export class BauCuaDisplayController implements ScenePart {
  initInGame(): void {}
  disposeInGame(): void {}

  startNewMatch(): void {
    game().clearRound();
    this.markPlaying();
    parts().compoDealer.Start();
    parts().compoGroupUser.updateUserOnBoard();
  }

  markPlaying(): void {
    game().gameBoard.gameState = C.WAITING_BET_TIME_OUT;
    AppInfo.isPlaying = true;
  }

  openBetting(): void {
    parts().compoDealer.disableBgNotifyBet();
    parts().compoCountDownTimer.show(game().gameBoard.waittingTime);
    parts().compoGroupItemBet.enableItemBet();
  }

  /** Also ends a shake that is still running, which would open the board again. */
  endMatch(): void {
    parts().compoDealer.stopShaking();
    parts().compoGroupItemBet.disableItemBet();
    parts().compoFooter.updateStateReBet(false);
  }

  revealResult(): void {
    this.endMatch();
    game().reveal.begin();
    parts().compoCountDownTimer.stop();
    parts().compoDealer.End();
  }

  /** The dice are on show, or their reveal was cut short. */
  writeHistory(): void {
    parts().compoHistory.parseDataHistory(game().gameBoard.listResultHistory);
    this._fillMatchResult();
  }

  finishReveal(): void {
    game().showBalances();
    parts().compoGroupUser.updateUserOnBoard();
  }

  clearUI(): void {
    const components = parts();
    game().gameBoard.resetData();
    components.compoFooter.updateStateReBet(false);
    components.compoBetCoin.reset();
    components.compoCountDownTimer.stop();
    components.compoDealer.reset();
    components.compoGroupItemBet.reset();
    components.compoGroupPhinhBet.poolPhinhManager.releaseAll();
    components.compoGroupUser.reset();
    components.compoMd5?.reset();
  }

  /**
   * The highest wins, and the player's own result at the end where it isn't among them.
   * The popup reads "name,coins," records between semicolons, so names must hold neither sign.
   */
  private _fillMatchResult(): void {
    const byWin = game().matchInfo.resultData.toSorted(([, a], [, b]) => b - a);
    const listed = byWin.slice(0, RESULT_ROWS);
    const mine = byWin.slice(RESULT_ROWS).find(([userId]) => isMe(userId));
    if (mine) listed[RESULT_ROWS - 1] = mine;
    const records = listed.flatMap(([userId, net]) => {
      const name = RoomManager.roomOwner?.getUserByID(userId)?.nickName;
      return name === undefined ? [] : `${name.replaceAll(/[,;]/g, '')},${gameToShown(net)},`;
    });
    // A round that nobody has bet in has no result, and the last one stays.
    if (!records.length) return;
    (AppInfo.preLoader.popUpController as PopUpController).popupMatchResult.resultData = records.join(';');
  }
}
