import type { TienLenGameResult, TienLenSeatUser } from '../../../../net/protocol/tienlen/messages.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { TienLenCardPool } from '../cards/TienLenCardPool.ts';
import type { TienLenCardSprite } from '../cards/TienLenCardSprite.ts';
import { TienLenJackpotWinAnimation } from '../effects/TienLenJackpotWinAnimation.ts';
import type { OnCounted } from '../effects/TienLenJackpotWinAnimation.ts';
import { myUserId, root, table } from '../game.ts';
import { Pool } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { Situation, situationOf } from './places.ts';
import { TienLenInviteButtons } from './TienLenInviteButtons.ts';
import { TienLenMySeat } from './TienLenMySeat.ts';
import { TienLenSeat } from './TienLenSeat.ts';
import { TienLenTurnClock } from './TienLenTurnClock.ts';

/** The seats of the table. An event that names a player without a seat changes nothing. */
export class PlayersManager extends TienLenCompo {
  readonly compoMyPlay = this.addChild(new TienLenMySeat());
  readonly compoPosition = this.addChild(new TienLenInviteButtons());
  readonly compoClock = new TienLenTurnClock();

  private _others: TienLenSeat[] = [];
  private readonly _pool = new Pool(this, () => this._makeSeat());
  private _compoJackpotWin?: TienLenJackpotWinAnimation;
  private _isViewer = false;
  private _isTour = false;
  private _isLocked = false;

  // Who sits where

  getListCompoPlay(withMe = false): TienLenSeat[] {
    return withMe ? [...this._others, this.compoMyPlay] : [...this._others];
  }

  /** -1 is the number of every seat that sits the hand out, and of the unknown player of a play before a reconnection. */
  getCompoPlayByPlayerNo(playerNo: number): TienLenSeat | undefined {
    if (playerNo === -1) return undefined;
    return [this.compoMyPlay, ...this._others].find((seat) => seat.playerNo === playerNo);
  }

  getCompoPlayByUserId(userId: number | undefined): TienLenSeat | undefined {
    return [this.compoMyPlay, ...this._others].find((seat) => seat.userId === userId);
  }

  getUserNameById(userId: number): string {
    return this.getCompoPlayByUserId(userId)?.compoInfo.getDisplayName() ?? '';
  }

  isEmpty(): boolean {
    return this._others.length === 0;
  }

  userJoiningTable(records: readonly TienLenSeatUser[], isSolo: boolean): void {
    this.addUsers(records);
    this.addPositionInvite(isSolo);
  }

  addUsers(records: TienLenSeatUser | readonly TienLenSeatUser[]): void {
    for (const record of [records].flat()) this.addUser(record);
  }

  addUser(record: TienLenSeatUser): void {
    if (record.userId === myUserId()) return;
    this.removeUser(record.userId);
    const seat = this.addChild(this._pool.take());
    this._others.push(seat);
    this._applyLock(seat);
    seat.updateInfo(record);
    seat.setSituation(situationOf(seat.playerPosition, this.compoMyPlay.playerPosition));
    seat.setPositionBySituation();
    this.compoPosition.removeBtnInvite(seat.playerSituation);
  }

  removeUser(userId: number | undefined): void {
    const seat = this._others.find((other) => other.userId === userId);
    if (!seat) return;
    if (this.compoClock.parent?.parent === seat.compoInfo) this.compoClock.clear();
    this._others = this._others.filter((other) => other !== seat);
    this.compoPosition.addBtnInvite(seat.playerSituation);
    seat.reset();
    this._pool.release(seat);
  }

  removeAllUser(): void {
    for (const { userId } of this._others) this.removeUser(userId);
  }

  addPositionInvite(isSolo: boolean): void {
    for (const place of isSolo ? [Situation.TOP] : [Situation.RIGHT, Situation.TOP, Situation.LEFT]) {
      if (!this._others.some((seat) => seat.playerSituation === place)) this.compoPosition.addBtnInvite(place);
    }
  }

  // The hand

  /** Returns the seats that take part. */
  prepareDealCards(records: readonly TienLenSeatUser[], myCards: Cards): TienLenSeat[] {
    // A seat that sits this hand out must not answer to its number of the last one.
    for (const seat of this.getListCompoPlay(true)) seat.playerNo = -1;
    return records.flatMap((record) => {
      const seat = this.getCompoPlayByUserId(record.userId);
      if (!seat) return [];
      // The seat keeps its position: at a solo table that isn't the server's.
      seat.updateInfo({ ...record, position: undefined });
      seat.compoBoxCard.prepareDealCards(myCards);
      if (!seat.isMe && record.isDownCardAlready) seat.compoBoxCard.setStatusHasPlayed();
      return [seat];
    });
  }

  /** Without seconds the clock runs for the table's turn time. */
  attachClock(playerNo: number, seconds?: number): void {
    this.compoClock.clear();
    const seat = this.getCompoPlayByPlayerNo(playerNo);
    if (!seat) return;
    seat.attachClock(this.compoClock);
    this.compoClock.start(Math.max(0, seconds || table().gameInfo.timeCountDown));
  }

  /** Player number 0 is nobody, unless the server has dealt cards to a player of that number. */
  nextPlayer(playerNo: number, isEndRound: boolean, seconds?: number): void {
    if (!playerNo && !this.getCompoPlayByPlayerNo(playerNo)) return;
    const isMine = playerNo === this.compoMyPlay.playerNo;
    this.attachClock(playerNo, seconds);
    this.compoMyPlay.setMyTurn(isMine, isEndRound);
    if (isMine) root().soundController.playSoundToiLuot();
  }

  /** Takes a play's cards from their seat, ready to fly to the table. */
  playerDownCards(playerNo: number, ids: Cards): TienLenCardSprite[] {
    const me = this.compoMyPlay;
    const seat = this.getCompoPlayByPlayerNo(playerNo);
    if (seat !== me) {
      const cards = seat ? TienLenCardPool.getCards(ids) : [];
      seat?.addCardsDown(cards);
      return cards;
    }
    const cards = me.compoBoxCard.getCardsById(ids);
    me.compoBoxCard.removeCards(cards);
    me.compoBoxCard.setCardsAvailabilityAll();
    me.setGoFirst(false, -1);
    return cards;
  }

  setEndRound(): void {
    this.compoMyPlay.passTurn();
    for (const seat of this._others) seat.hidePass();
  }

  /** Stops the hand, with or without a player who has gone out. */
  finishGame(playerNo = -1): void {
    this.compoClock.clear();
    this.compoMyPlay.enabledBoxCard(false);
    this.compoMyPlay.hideButtons();
    const seat = this.getCompoPlayByPlayerNo(playerNo);
    if (!seat) return;
    seat.compoBoxCard.clear();
    seat.clearWasBombed();
    seat.hidePass();
    if (seat.isMe) root().soundController.playSoundToi();
  }

  endGameUser({ userId, listCards, winType, finishRank, trueWinCoin }: TienLenGameResult): TienLenSeat | undefined {
    const seat = this.getCompoPlayByUserId(userId);
    if (!seat) return undefined;
    seat.flingCards(listCards);
    seat.showRank(winType, finishRank);
    this.showCoinCompoPlay(seat, trueWinCoin);
    if (seat.isMe) this.compoMyPlay.hideButtons();
    else seat.compoBoxCard.clear();
    return seat;
  }

  showCoinCompoPlay(seat: TienLenSeat | undefined, amount: number): void {
    seat?.showCoinWin(amount);
  }

  clearUserWasBombed(): void {
    for (const seat of this.getListCompoPlay(true)) seat.clearWasBombed();
  }

  winJackpot(userId: number, coins: number, onCounted?: OnCounted): void {
    const seat = this.getCompoPlayByUserId(userId);
    if (!seat) return;
    const animation = this.addChild((this._compoJackpotWin ??= new TienLenJackpotWinAnimation()));
    animation.show({ x: seat.x, y: seat.y - 40 }, coins, onCounted);
  }

  showChatText(userId: number, text: string): void {
    this.getCompoPlayByUserId(userId)?.showChatText(text);
  }

  // Modes

  modeViewer(): void {
    this._setMode(true, this._isTour);
  }

  modePlayer(): void {
    this._setMode(false, this._isTour);
  }

  updateUITour(): void {
    this._setMode(this._isViewer, true);
  }

  clearUITour(): void {
    this._setMode(this._isViewer, false);
  }

  /** For a new hand: the players stay. */
  clear(): void {
    this.compoClock.clear();
    for (const seat of this.getListCompoPlay(true)) seat.clear();
    this._compoJackpotWin?.hide();
  }

  reset(): void {
    this.removeAllUser();
    this.compoPosition.removeAll();
    this.compoMyPlay.reset();
  }

  override destroy(): void {
    this.compoClock.destroy();
    super.destroy();
  }

  private _makeSeat(): TienLenSeat {
    const seat = new TienLenSeat();
    seat.addClickShowThrown(() => table().componentController.getThrownItem()?.attach(seat));
    return seat;
  }

  private _setMode(isViewer: boolean, isTour: boolean): void {
    this._isViewer = isViewer;
    this._isTour = isTour;
    this.compoMyPlay.visible = !isViewer;
    // Only who has a seat can invite somebody.
    this.compoPosition.visible = !isTour && !isViewer;
    this._setLock(isViewer || isTour);
  }

  private _setLock(isLocked: boolean): void {
    this._isLocked = isLocked;
    for (const seat of this.getListCompoPlay(true)) this._applyLock(seat);
  }

  private _applyLock(seat: TienLenSeat): void {
    if (this._isLocked) seat.lockClickInfo();
    else seat.unlockClickInfo();
  }
}
