export type WalletListener = (userId: number, balance: number) => void;

/** The one purse of each player, in server units. Every server of the portal books here. */
export class Wallet {
  private readonly balances = new Map<number, number>();
  private readonly listeners = new Set<WalletListener>();

  balance(userId: number): number {
    return this.balances.get(userId) ?? 0;
  }

  set(userId: number, amount: number): void {
    if (!Number.isSafeInteger(amount) || amount < 0) throw new Error(`not an amount: ${amount}`);
    if (this.balance(userId) === amount) return;
    this.balances.set(userId, amount);
    for (const listener of this.listeners) listener(userId, amount);
  }

  pay(userId: number, amount: number): void {
    this.set(userId, this.balance(userId) + amount);
  }

  /** Takes a stake; false, and nothing taken, when the player has less or the stake is no amount. */
  take(userId: number, amount: number): boolean {
    if (!Number.isSafeInteger(amount) || amount < 0 || this.balance(userId) < amount) return false;
    this.set(userId, this.balance(userId) - amount);
    return true;
  }

  /** Returns a function that ends the listening. */
  onChange(listener: WalletListener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}
