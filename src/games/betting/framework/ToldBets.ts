import type { Bet } from '../../../net/protocol/betting.ts';

/** Milliseconds within which a server tells a bet for the second time. */
const LONGEST_GAP = 1000;

/**
 * Finds bets that are told twice. Some servers answer a request for several bets with a list, and also send each bet by
 * itself.
 */
export class ToldBets {
  private _told: { bet: string; isListed: boolean; time: number }[] = [];
  private readonly _balances = new Map<number, number>();

  /** Returns the bets that are new. `balance` is the bettor's: when it has dropped, an equal bet is a new one, too. */
  news<B extends Bet>(bets: readonly B[], isListed: boolean, balance = 0): B[] {
    const [{ userId }] = bets as [B];
    const time = Date.now();
    const isLower = balance < (this._balances.get(userId) ?? balance);
    this._told = this._told.filter((told) => time - told.time < LONGEST_GAP);
    const news = bets.filter((one) => {
      const bet = JSON.stringify(one);
      const again = isLower ? -1 : this._told.findIndex((told) => told.bet === bet && told.isListed !== isListed);
      if (again < 0) this._told.push({ bet, isListed, time });
      else this._told.splice(again, 1);
      return again < 0;
    });
    if (news.length > 0) this._balances.set(userId, balance);
    return news;
  }
}
