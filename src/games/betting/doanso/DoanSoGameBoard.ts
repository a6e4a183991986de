import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { RoundPhase } from '../../../net/protocol/betting.ts';
import type { EndRecord } from '../../../net/protocol/betting.ts';
import { DoanSoWireKeys as Key } from '../../../net/protocol/doanSo.ts';
import type { DoanSoBody } from '../../../net/protocol/doanSo.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import { Kind } from '../../../rules/betting/doanso.ts';
import { BettingBoardBase } from '../framework/BettingBoardBase.ts';

/** Indexes of `listEndPoint` after those of the eight seats. */
export const EndPoint = { SEATLESS: 8, MINE: 9 } as const;

/** The state of the round. The chosen kind and chip outlast it. */
export class DoanSoGameBoard extends BettingBoardBase {
  /** The chosen kind, 1 to 7. */
  betID: number = Kind.ONE;
  /** Bets are taken. */
  isStartGame = true;
  /** The player has bet in this room, so there is something to repeat. */
  isReBet = false;
  /** The numbers picked so far for a bet on several. */
  listCurrentBetID: number[] = [];
  /** The numbers on which a chip of the player's of kind 1 to 4 has landed. */
  listItemCuoc: number[] = [];
  ownerID = 0;
  /** Seconds: the room's betting time, and the wait until the next round. */
  waitingBetTime = 0;
  waitingStartGame = 0;
  /** The drawn numbers as the server sends them. */
  currentResult = '';
  currentMoreInfo = '';
  keyMatch = '';
  /** Where wins fly to: the eight seats, then those of `EndPoint`. */
  listEndPoint: PointData[] = [];

  /** From the end string, for the history: the player's record with numbers and match id, or else a row without bets. */
  arrayUsetBetPopupHistory?: EndRecord;
  listTypeOfResultPopupHistory = '';
  matchIdPopupHistory = 0;
  dataBindPopupHistory = '';

  get haveOwner(): boolean {
    return this.ownerID > 0;
  }

  override setMinBet(coin: number): void {
    super.setMinBet(coin);
    AppInfo.minBet = AppInfo.betCoin = coin;
  }

  override setMaxBet(coin: number): void {
    super.setMaxBet(coin);
    AppInfo.maxBet = coin;
  }

  /** Limits and match id stay as they are when the snapshot has none. */
  readSnapshot(snapshot: DoanSoBody): void {
    const { [Key.MIN_BET_COIN]: minBet, [Key.MAX_BET_COIN]: maxBet } = snapshot;
    if (minBet) this.setMinBet(minBet);
    if (maxBet) this.setMaxBet(maxBet);
    this.matchId = snapshot[Key.MATCH_ID] || this.matchId;
    this.isStartGame = snapshot[Key.IS_PLAYING];
    this.gameState = snapshot[Key.STATUS_INGAME];
    this.waitingBetTime = snapshot[Key.WAITING_BET_TIME];
    this.ownerID = snapshot[Key.OWNER_ID];
  }

  resetData(): void {
    this.tienDaDat = this.ownerID = this.waitingBetTime = this.waitingStartGame = this.matchIdPopupHistory = 0;
    this.gameState = RoundPhase.NOT_PLAYING;
    this.isStartGame = true;
    this.listItemCuoc = [];
    this.listCurrentBetID = [];
    this.keyMatch = this.listTypeOfResultPopupHistory = this.dataBindPopupHistory = '';
    this.arrayUsetBetPopupHistory = undefined;
  }

  isRoomOwner(userId: number | string): boolean {
    return !AppInfo.isRoomDefault && Number(userId) === this.ownerID;
  }

  isMeRoomOwner(): boolean {
    return !AppInfo.isRoomDefault && Boolean(RoomManager.roomOwner?.isRoomOwner);
  }

  betList(number: number): void {
    if (!this.listItemCuoc.includes(number)) this.listItemCuoc.push(number);
  }
}
