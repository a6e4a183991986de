import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { readNumber, RoundPhase } from '../../../net/protocol/betting.ts';
import type { Bet, EndRecord } from '../../../net/protocol/betting.ts';
import { NO_DOOR, XocDiaWireKeys as Key } from '../../../net/protocol/xocdia.ts';
import type { XocDiaBody } from '../../../net/protocol/xocdia.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import { BettingBoardBase } from '../framework/BettingBoardBase.ts';
import { withRound } from '../framework/UnsettledBets.ts';

/** A player's stake on a door, or the door that the banker sold. */
export type HistoryBet =
  | { cuocId: number; coin: number }
  | { cuocId: number; sellCoin: number; totalCoin: number; buyCoin: number };

export interface HistoryEntry {
  matchId: number;
  coinWin: number;
  /** Unknown for a round whose end was missed. */
  result?: number | undefined;
  /** Whether the player was the banker. */
  matchOwner: boolean;
  listCuoc: HistoryBet[];
}

/** The title of the rule that opens the four bead doors. */
export const beadDoorsTitle = (): string => messageText('txtRuleBeadDoors', '4 trắng ,4 đỏ,3 trắng 1 đỏ,3 đỏ 1 trắng');

/** In a player's room the owner is the banker. */
export const isMeRoomOwner = (): boolean => !AppInfo.isRoomDefault && RoomManager.roomOwner?.isRoomOwner === true;

/** The state of the room and of its running match. */
export class XocDiaGameBoard extends BettingBoardBase {
  /** In milliseconds, from the snapshot. */
  waitingBetTime = 0;

  /** The banker; 0 for the house. */
  ownerID = 0;
  // What the server tells of the banker, which nothing reads.
  haveOwner = false;
  isNhaCaiLeave = false;
  ownerBoCai: unknown = false;

  /** The door that the banker has sold, its price, and how much of it all players and this player have bought. */
  lockDoor = NO_DOOR;
  coinSellDoor = 0;
  totalCoinUserBuy = 0;
  coinMuaCua = 0;

  continuousLose = 0;
  /** The red beads of the last result. */
  currentResult: number | null = null;
  /** The records of the last end string. */
  currentMoreInfo: string | null = null;
  /** The player's matches, newest first. */
  ListHistoryBetAndHistoryResult: HistoryEntry[] = [];
  lastMatchListBet: Bet[] = [];
  checkFirstTimeJoinGame = true;

  override initInGame(): void {
    this.ListHistoryBetAndHistoryResult = [];
  }

  resetData(): void {
    this.gameState = RoundPhase.NOT_PLAYING;
    this.waitingBetTime = this.ownerID = this.tienDaDat = 0;
    this.lockDoor = NO_DOOR;
    this.coinSellDoor = this.totalCoinUserBuy = this.coinMuaCua = 0;
    this.lastMatchListBet = [];
    this.checkFirstTimeJoinGame = true;
  }

  /** Also for an id that comes as text. */
  isRoomOwner(userId: number | string): boolean {
    return !AppInfo.isRoomDefault && Number(userId) === this.ownerID;
  }

  readSnapshot(snapshot: XocDiaBody): void {
    this.setMinBet(snapshot[Key.MIN_BET_COIN] ?? AppInfo.minBet);
    this.setMaxBet(snapshot[Key.MAX_BET_COIN] || this.betMax);
    this.gameState = snapshot[Key.STATUS_XOCDIA];
    this.waitingBetTime = snapshot[Key.WAITING_BET_TIME];
    this.matchId = snapshot[Key.MATCH_ID] ?? this.matchId;
    this.ownerBoCai = snapshot[Key.OWNER_BO_CAI];
    this.continuousLose = 0;
    this.readBanker(snapshot);
    this.readDoorSale(snapshot);
  }

  readBanker(body: XocDiaBody): void {
    this.ownerID = body[Key.OWNER_ID];
    this.haveOwner = this.ownerID > 0;
    this.isNhaCaiLeave = body[Key.IS_NHA_CAI_LEAVE];
  }

  readDoorSale(body: XocDiaBody): void {
    this.lockDoor = body[Key.CUOCID_LOCK];
    this.coinSellDoor = body[Key.COIN_SELL];
    this.totalCoinUserBuy = body[Key.TOTAL_COIN_USER_BUY];
    this.coinMuaCua = body[Key.MY_COIN_BUY];
  }

  /** The player's record of a match; one without bets adds nothing to the history. */
  addToHistory({ net, bets = [] }: EndRecord, matchId: number, result?: number): void {
    if (bets.length === 0) return;
    const matchOwner = isMeRoomOwner();
    const listCuoc = bets.map((parts): HistoryBet => {
      const [cuocId = 0, coin = 0, totalCoin = 0, buyCoin = 0] = parts.map(readNumber);
      return matchOwner ? { cuocId, sellCoin: coin, totalCoin, buyCoin } : { cuocId, coin };
    });
    const entry = { matchId, coinWin: net, result, matchOwner, listCuoc };
    this.ListHistoryBetAndHistoryResult = withRound(this.ListHistoryBetAndHistoryResult, entry);
    this.continuousLose = net < 0 ? this.continuousLose + 1 : 0;
  }
}
