import type { ShownCoins } from '../src/core/money.ts';

/** A change that a game has made names the game. */
export type WalletListener = (userId: number, balance: ShownCoins, game?: string) => void;

/** The balance of each player, as the player sees it. All servers of the portal share it; some count in another unit. */
export class Wallet {
  private readonly _balances = new Map<number, ShownCoins>();
  private readonly _listeners = new Set<WalletListener>();

  balance(userId: number): ShownCoins {
    return this._balances.get(userId) ?? 0;
  }

  set(userId: number, amount: ShownCoins, game?: string): void {
    if (!Number.isSafeInteger(amount) || amount < 0) throw new Error(`not an amount: ${amount}`);
    if (this.balance(userId) === amount) return;
    this._balances.set(userId, amount);
    for (const listener of this._listeners) listener(userId, amount, game);
  }

  pay(userId: number, amount: ShownCoins, game?: string): void {
    this.set(userId, this.balance(userId) + amount, game);
  }

  /** Takes a stake. Returns false, and takes nothing, when the balance is too low or the amount is invalid. */
  take(userId: number, amount: ShownCoins, game?: string): boolean {
    if (!Number.isSafeInteger(amount) || amount < 0 || this.balance(userId) < amount) return false;
    this.set(userId, this.balance(userId) - amount, game);
    return true;
  }

  /** Returns a function that removes the listener. */
  onChange(listener: WalletListener): () => void {
    this._listeners.add(listener);
    return () => this._listeners.delete(listener);
  }
}
