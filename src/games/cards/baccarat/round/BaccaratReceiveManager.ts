import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';
import { BaccaratWireKeys as Key } from '../../../../net/protocol/baccarat.ts';
import type { BaccaratMessages, WireBet, WireRate } from '../../../../net/protocol/baccarat.ts';
import { JSONKeys } from '../../../../net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../../../net/protocol/RequestKeys.ts';
import { game } from '../game.ts';
import { BaccaratMessageDispatcherBase } from './BaccaratMessageDispatcherBase.ts';
import { readBetType, readNumber, readRecords, readText } from './read.ts';
import type { Unchecked } from './read.ts';
import type { BetRate, UserBets } from './records.ts';

type GameData = BaccaratMessages[typeof RequestKeys.GAME_DATA];
type EndMatch = BaccaratMessages[typeof RequestKeys.END_MATCH];

class GameDataHandler {
  handleMessage(data: Unchecked<GameData>): void {
    const rates = readRates(data[JSONKeys.BET_RANGE_DATA]);
    // Where there are rates, the table's own limits are not used and may be missing.
    const readLimit = (value: unknown, min: number): number => (rates.length > 0 ? 0 : readNumber(value, min));
    game().handledManager.gameData(
      readLimit(data[Key.MIN_BET_COIN], 1),
      readLimit(data[Key.MAX_BET_COIN], 0),
      rates,
      data[Key.LIST_RESULT_MATCH],
      readNumber(data[Key.WAITING_BET_TIME] ?? 0),
      readText(data[JSONKeys.MD5R]),
      data[Key.MATCH_ID],
      readBets(data[Key.CUOC_INFO]),
    );
  }
}

function readRates(value: unknown): BetRate[] {
  return readRecords<WireRate>(value).map((rate) => ({
    idBetRate: readNumber(rate[JSONKeys.BET_RANGE_DATA_ID]),
    min: readNumber(rate[JSONKeys.BET_RANGE_DATA_MINCOIN], 1),
    max: readNumber(rate[JSONKeys.BET_RANGE_DATA_MAXCOIN], 0),
  }));
}

function readBets(value: unknown): UserBets[] {
  return readRecords<NonNullable<GameData[typeof Key.CUOC_INFO]>[number]>(value).map((user) => ({
    userId: readNumber(user[JSONKeys.USER_ID]),
    listCuocInfo: readRecords<WireBet>(user[Key.CUOC_INFO])
      .map((bet) => ({ idCuoc: readBetType(bet[Key.CUOC_ID]), coinCuoc: readNumber(bet[Key.BET_COIN], 0) }))
      .filter(({ coinCuoc }) => coinCuoc > 0),
  }));
}

class EndMatchHandler {
  handleMessage(data: Unchecked<EndMatch>): void {
    const list = readRecords<EndMatch[typeof JSONKeys.RESULT_DATA][number]>(data[JSONKeys.RESULT_DATA]);
    game().handledManager.updateUserInfo(
      list.map((entry) => ({
        userId: readNumber(entry[JSONKeys.USER_ID]),
        coinWin: readNumber(entry[JSONKeys.WINCOIN] ?? 0),
        userCoin: readNumber(entry[Key.USER_COIN], 0),
      })),
    );
  }
}

class MoveHandler {
  handleMessage(move: CommandContent): void {
    game().playMove(move);
  }
}

/** Reads the game server's messages and calls the round handler. */
export class BaccaratReceiveManager extends BaccaratMessageDispatcherBase {
  constructor() {
    super();
    this.listClasses.set(RequestKeys.GAME_DATA, GameDataHandler);
    this.listClasses.set(RequestKeys.END_MATCH, EndMatchHandler);
    this.listClasses.set(RequestKeys.GAME, MoveHandler);
  }

  onMessage(command: string, content: CommandContent): void {
    this.handleMessage({ command, content });
  }
}
