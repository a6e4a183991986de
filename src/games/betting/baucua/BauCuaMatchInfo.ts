import { readWinners } from '../../../net/protocol/bauCua.ts';
import type { BettingBody } from '../../../net/protocol/betting.ts';
import { JSONKeys } from '../../../net/protocol/JSONKeys.ts';
import { BET_IDS, winnersOf } from '../../../rules/betting/baucua.ts';
import { isMe } from '../framework/room.ts';

export class BauCuaBetInfo {
  totalBet = 0;
  myBet = 0;
  isWin = false;

  parseDataUserBet(coin: number, isMine: boolean): void {
    this.totalBet += coin;
    if (isMine) this.myBet += coin;
  }

  resetInfoBet(): void {
    this.totalBet = this.myBet = 0;
    this.isWin = false;
  }
}

/** The bets, the winners and the users' results of one round. */
export class BauCuaMatchInfo {
  readonly listInfoBet = new Map(BET_IDS.map((id) => [id, new BauCuaBetInfo()]));
  resultArray: string[] = [];
  resultData: BettingBody[typeof JSONKeys.RESULT_DATA] = [];
  listItemWin: number[] = [];

  getInfoBetByBetId(betId: number): BauCuaBetInfo {
    const info = this.listInfoBet.get(betId);
    if (!info) throw new Error('Error Handler: invalid BetId');
    return info;
  }

  parseDataBetInfo(userId: number, betId: number, coin: number): void {
    this.getInfoBetByBetId(betId).parseDataUserBet(coin, isMe(userId));
  }

  resetInfoMatch(): void {
    for (const info of this.listInfoBet.values()) info.resetInfoBet();
    this.resultArray = [];
    this.resultData = [];
    this.listItemWin = [];
  }

  processDataEndMatch(message: BettingBody): void {
    this.resultData = message[JSONKeys.RESULT_DATA];
    this.listItemWin = readWinners(message[JSONKeys.MORE_INFO]);
  }

  processDataResult(dice: string): void {
    this.resultArray = dice.split(',');
    const winners = winnersOf(this.resultArray.map(Number));
    for (const id of winners) this.getInfoBetByBetId(id).isWin = true;
    // Some servers leave the winners out of the end string.
    if (this.listItemWin.length === 0) this.listItemWin = winners;
  }
}
