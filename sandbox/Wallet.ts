export type WalletListener = (userId: number, balance: number) => void;

/** The balance of each player, in server units. All servers of the portal share it. */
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

  /** Takes a stake. Returns false, and takes nothing, when the balance is too low or the amount is invalid. */
  take(userId: number, amount: number): boolean {
    if (!Number.isSafeInteger(amount) || amount < 0 || this.balance(userId) < amount) return false;
    this.set(userId, this.balance(userId) - amount);
    return true;
  }

  /** Returns a function that removes the listener. */
  onChange(listener: WalletListener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}
