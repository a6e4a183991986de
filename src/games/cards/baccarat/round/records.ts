import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';

export interface RoundResult {
  /** The player's net win; negative for a loss, 0 or absent when there is nothing to show. */
  winCoins?: number;
  md5r: string;
  /** The key whose digest is `md5r`. */
  encrypt: string;
  /** The winning bet types, such as "1,4". */
  resultBet: string;
  listCardPlayer: number[];
  listCardBanker: number[];
  playerPoint: number;
  bankerPoint: number;
}

export interface CoinUpdate {
  userId: number;
  coinWin: number;
  /** The balance after the round. */
  userCoin: number;
}

export interface BetRate {
  min: number;
  max: number;
  idBetRate: number;
}

/** The bets that one user has on the table. */
export interface UserBets {
  userId: number;
  listCuocInfo: { idCuoc: BetType; coinCuoc: number }[];
}
