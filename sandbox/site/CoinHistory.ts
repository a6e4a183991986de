import type { Wallet } from '../Wallet.ts';

export interface CoinEntry {
  id: number;
  date: Date;
  amount: number;
  balance: number;
  game?: string | undefined;
}

const longest = 500;
/** What a game has made of the coins within this time is one entry, in milliseconds: a fish room takes each shot. */
const round = 60_000;

/** Each player's balance changes, newest first: games, gifts and purchases. */
export class CoinHistory {
  private readonly _entries = new Map<number, CoinEntry[]>();
  private _nextId = 1;

  constructor(wallet: Wallet) {
    const known = new Map<number, number>();
    wallet.onChange((userId, balance, game) => {
      const amount = balance - (known.get(userId) ?? 0);
      known.set(userId, balance);
      const entries = this.of(userId);
      const [last] = entries;
      if (game && last?.game === game && Date.now() - last.date.getTime() < round) {
        Object.assign(last, { amount: last.amount + amount, balance });
        return;
      }
      const entry = { id: this._nextId++, date: new Date(), amount, balance, game };
      this._entries.set(userId, [entry, ...entries].slice(0, longest));
    });
  }

  of(userId: number): CoinEntry[] {
    return this._entries.get(userId) ?? [];
  }
}
