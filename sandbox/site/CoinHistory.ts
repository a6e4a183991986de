import type { Wallet } from '../Wallet.ts';

export interface CoinEntry {
  id: number;
  date: Date;
  amount: number;
  balance: number;
}

const longest = 500;

/** Each player's balance changes, newest first: games, gifts and purchases. */
export class CoinHistory {
  private readonly _entries = new Map<number, CoinEntry[]>();
  private _nextId = 1;

  constructor(wallet: Wallet) {
    const known = new Map<number, number>();
    wallet.onChange((userId, balance) => {
      const amount = balance - (known.get(userId) ?? 0);
      known.set(userId, balance);
      const list = [{ id: this._nextId++, date: new Date(), amount, balance }, ...this.of(userId)];
      this._entries.set(userId, list.slice(0, longest));
    });
  }

  of(userId: number): CoinEntry[] {
    return this._entries.get(userId) ?? [];
  }
}
