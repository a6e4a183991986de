/*
 * Receives the server's events for one table and turns them into calls on the component, display
 * and popup controllers. A hand runs from `startGame` or `dealCards` to `endGame`, and `reconnect`
 * enters one halfway. Results are not shown at once but kept with a delay, except after an instant
 * win; whichever comes first, the delay or the next hand, shows them exactly once. `gameInfo`
 * holds the state of the running hand and is emptied before a new one is set up.
 */
import { TienLenWinType } from '../../../../net/protocol/tienlen/constants.ts';
import type * as Wire from '../../../../net/protocol/tienlen/messages.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { myUserId, root } from '../game.ts';
import { ownText, textWithName } from '../texts.ts';
import { TienLenComponentController } from './TienLenComponentController.ts';
import { TienLenDisplayController } from './TienLenDisplayController.ts';
import { TienLenGameInfo } from './TienLenGameInfo.ts';
import { TienLenGameMovieBase } from './TienLenGameMovieBase.ts';
import type { NamedResult } from './TienLenHistoryRow.ts';

const RESULTS_DELAY = 1;
const COINS_TO_THE_WINNER = 13;

/** The losses whose coins are seen flying to the winner. */
const KILLED: readonly number[] = [
  TienLenWinType.LOSE_FROZEN,
  TienLenWinType.LOSE_THREE_SPADES,
  TienLenWinType.PAY,
  TienLenWinType.PAY_THREE_SPADES,
];

const includesMe = (users: readonly Wire.TienLenSeatUser[]): boolean =>
  users.some(({ userId }) => userId === myUserId());

/** The card table. The server decides everything; its events arrive here and are shown. */
export class TienLenGameMovie extends TienLenGameMovieBase {
  readonly gameInfo = new TienLenGameInfo();
  /**
   * The controllers take the half-built scene. That works because the base class has already made
   * the layers, and the display controller has to exist before any component uses it.
   */
  readonly displayController = new TienLenDisplayController(this);
  readonly componentController = new TienLenComponentController(this);

  /**
   * Set by `instantWin` and read by `endGame`, so the win has to arrive before the results.
   */
  private _isInstantWin = false;
  private _waitingResults?: { results: readonly NamedResult[]; delay: Delay };

  constructor() {
    super();
    this.popupController.initInGame();
  }

  // The players

  joiningTable(joined: Wire.TienLenJoinedTable): void {
    this.gameInfo.timeCountDown = joined.turnSeconds;
    this.componentController.joiningTable(joined);
    // The seats are filled before the mode is chosen. Whoever is not among the users watches as a
    // viewer.
    if (includesMe(joined.users)) this.componentController.compoUser.modePlayer();
    else this.componentController.compoUser.modeViewer();
    if (root().isTour) this.componentController.updateUITour();
    else this.componentController.clearUITour();
  }

  inviteAnswer(accepted: boolean, userId: number): void {
    // Only a refusal by a user who is still in the invite list is announced.
    const refuser = accepted ? undefined : this.popupController.getListUserInvite(userId);
    if (refuser) this.popupController.showPopupNotify(textWithName('UserCancelInvite', refuser.displayName));
  }

  // The hand

  startGame(milliseconds: number): void {
    // Late results go first: they add to the win total and start coin flights, and the two clears
    // below then remove both. The other way round, they would linger in the new hand.
    this._forgetLastHand();
    this.componentController.clear();
    this.displayController.clear();
    this.displayController.countdownStartGame(milliseconds);
  }

  dealCards(deal: Wire.TienLenDeal): void {
    // Not every deal needs a `startGame` before it, so leftovers are settled here as well. This
    // also sets `isPlaying` to false, which is why it is set again only afterwards.
    this._forgetLastHand();
    this.displayController.stopCountdownStartGame();
    this.componentController.dealCards(deal);
    this.gameInfo.isPlaying = includesMe(deal.players);
    // Who goes on inviting would miss the own turns.
    if (this.gameInfo.isPlaying) this.popupController.hidePopupInvite();
  }

  reconnect(hand: Wire.TienLenRunningHand): void {
    this._forgetLastHand();
    this.displayController.stopCountdownStartGame();
    // Stored after the old state is cleared, which would erase it, and before the flow resumes.
    // The player number -1 stands for nobody, as in an empty play.
    this.saveStateDownCards(-1, hand.tableCards);
    this.componentController.flow.reconnect(hand);
    this.gameInfo.isPlaying = includesMe(hand.players);
  }

  /** The server has refused my cards, and my turn goes on. */
  errorCard(): void {
    this.componentController.compoUser.showChatText(myUserId(), ownText('txtErrorCard'));
    this.onRefusal();
  }

  onRefusal(): void {
    // Lets me move again after the refused request.
    this.componentController.compoUser.compoMyPlay.acceptMove(true);
    this.componentController.btnBackToLobby.stay();
  }

  finishGame(playerNo: number, cards: Cards): void {
    // A hand that was played to a finish is no instant win, so its results wait for the delay.
    this._isInstantWin = false;
    this.componentController.finishGame(playerNo, cards);
  }

  instantWin(wins: readonly Wire.TienLenInstantWin[]): void {
    this._isInstantWin = true;
    // Entries with a win type of 0 are passed over and the first real win is shown. Without one
    // the flag stays set, and the results still come without delay.
    const win = wins.find(({ winType }) => winType > 0);
    if (!win) return;
    this.displayController.effectWinType(win.winType);
    this.componentController.flow.instantWin(win);
  }

  endGame(results: readonly Wire.TienLenGameResult[]): void {
    const { flow, btnBackToLobby, compoUser } = this.componentController;
    // The turns stop before anything else, so no turn runs on while the results wait.
    flow.stop();
    btnBackToLobby.checkOutGame();
    this.gameInfo.isPlaying = false;
    // Results that are still waiting are replaced by the new ones, and their timer must not fire
    // for them.
    this._waitingResults?.delay.kill();
    // Players who leave at the end of the hand are gone when the results show.
    const named = results.map((result) => ({ ...result, userName: compoUser.getUserNameById(result.userId) }));
    this._waitingResults = { results: named, delay: this.after(RESULTS_DELAY, () => this._showWaitingResults()) };
    // Stored first and then shown, so both cases share one path; it also kills the delay that was
    // just started.
    if (this._isInstantWin) this._showWaitingResults();
  }

  saveStateDownCards(playerNo: number, cards: Cards): void {
    // The order matters: the last play moves back one place before the new one takes over.
    this.gameInfo.userDownCardsPrevious = this.gameInfo.userDownCards;
    this.gameInfo.userDownCards = { playerNo, listIdCardsDown: cards };
  }

  // The screen

  backScreen(): void {
    this.componentController.btnBackToLobby.onClick();
  }

  reset(): void {
    // Leaving drops waiting results unseen, unlike a new hand, which shows them first.
    this._waitingResults?.delay.kill();
    this._waitingResults = undefined;
    this._isInstantWin = false;
    this._stopVibration();
    this.gameInfo.clear();
    this.componentController.reset();
    this.displayController.reset();
    this.popupController.clearListUserInfo();
  }

  override dispose(): void {
    // A second call does nothing. The reset comes before the controllers are disposed of, as it
    // still uses them.
    if (this.destroyed) return;
    this.reset();
    this.popupController.disposeInGame();
    this.componentController.disposeInGame();
    this.displayController.disposeInGame();
    super.dispose();
  }

  /**
   * Results still wait when the app was in the background, where tweens stand still. Shown later, they would take
   * their cards out of the next hand.
   */
  private _forgetLastHand(): void {
    // Comes before the flag and the hand's state are cleared, so the results are shown while that
    // state still stands.
    this._showWaitingResults();
    this._isInstantWin = false;
    this.gameInfo.clear();
  }

  private _showWaitingResults(): void {
    if (!this._waitingResults) return;
    const { results, delay } = this._waitingResults;
    const components = this.componentController;
    // Emptied before anything is shown, so a further call finds nothing. Killing the delay matters
    // when a new hand or an instant win got here first.
    this._waitingResults = undefined;
    delay.kill();

    for (const result of results) {
      components.endGameUser(result);
      if (result.userId === myUserId()) this.displayController.effectWinType(result.winType);
    }
    this._flyCoinsToWinner(results);
    components.compoHistory.updateHistory(results);
    this.popupController.clearListUserInfo();
  }

  /** Each flight stands for the winner's whole amount. */
  private _flyCoinsToWinner(results: readonly Wire.TienLenGameResult[]): void {
    // Without a first-ranked player, or without a seat for that player, no coins fly.
    const winner = results.find(({ finishRank }) => finishRank === 1);
    const to = winner && this.componentController.compoUser.getCompoPlayByUserId(winner.userId);
    for (const { userId, winType } of results) {
      const from = this.componentController.compoUser.getCompoPlayByUserId(userId);
      // With a winner of 300 and two players whose loss is in the list, two flights start, each
      // with 300. Players with another kind of loss send none.
      if (!to || !from || !KILLED.includes(winType)) continue;
      this.displayController.effectWinCoin({ coins: winner.trueWinCoin, from, to, count: COINS_TO_THE_WINNER });
    }
  }
}
