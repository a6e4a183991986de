import { purse } from '../../../core/purse.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import type { RoomUser } from '../../../net/rooms/RoomUser.ts';
import type { Dice } from '../../../rules/betting/baucua.ts';
import { BettingBoardBase } from '../framework/BettingBoardBase.ts';
import { isMe } from '../framework/room.ts';
import { BauCuaConstants as C } from './BauCuaConstants.ts';

const MOST_RESULTS = 20;

export class BauCuaGameBoard extends BettingBoardBase {
  /** The minimum bet when it has a set of chip pictures, else -1. */
  typeChips = 0;
  /** The player's stakes in this round, which a double bet places again. */
  totalCoinReBet = 0;
  /** Seconds of betting. */
  waittingTime?: number;
  resultXiNgau: Dice = [];
  /** Newest first. */
  readonly listResultHistory: Dice[] = [];
  keyValue = '';

  /** Looked up each time, since a new connection brings new user objects. */
  get myUserInfo(): RoomUser | undefined {
    return this.listUserInGame.find(({ id }) => isMe(id));
  }

  get listUserInGame(): RoomUser[] {
    return RoomManager.roomOwner?.getAllUserInRoom(false) ?? [];
  }

  resetData(): void {
    this.tienDaDat = this.totalCoinReBet = 0;
    this.gameState = C.NOT_PLAYING;
    this.resultXiNgau = [];
    this.keyValue = '';
  }

  canPay(coin: number): boolean {
    return coin <= purse.limit;
  }

  processDataResult(dice: Dice): void {
    this.resultXiNgau = dice;
    this.listResultHistory.unshift(dice);
    this.listResultHistory.splice(MOST_RESULTS);
  }

  /** Richest first; equal ones keep the room's order. */
  getListTopOtherUser(): RoomUser[] {
    return this.listUserInGame.filter(({ id }) => !isMe(id)).sort((a, b) => (b.coin ?? 0) - (a.coin ?? 0));
  }
}
