import type { CoinUpdate } from '../../../../net/protocol/baccarat.ts';
import { game } from '../game.ts';

/**
 * Keeps new balances back from the last seconds of betting until a hand has been shown, or they would give its result
 * away.
 * The server's list may come before the result, during the hand or after it: its balance always wins over the
 * estimate, and the player's win is announced once.
 */
export class HeldCoinUpdates {
  isHolding = false;
  /** The wallet may know the result before the table does. */
  private _isResultDue = false;

  private readonly _held = new Map<number, CoinUpdate>();
  private _isOwnKnown = false;
  private _isOwnWinShown = false;

  constructor(private readonly _apply: (list: CoinUpdate[]) => void) {}

  /** From now on the player has a new result to come. */
  openRound(): void {
    this._held.delete(game().myUserId);
    this._isOwnKnown = this._isOwnWinShown = false;
  }

  awaitResult(): void {
    this._isResultDue = true;
  }

  hold(): void {
    this.isHolding = true;
  }

  /** Takes the player's balance as worked out from the result, once a round, in case the server doesn't report it. */
  estimate(own: CoinUpdate): void {
    if (this._isOwnKnown) return;
    this._isOwnKnown = true;
    this._held.set(own.userId, own);
  }

  report(list: readonly CoinUpdate[]): void {
    for (const update of list) {
      const isOwn = update.userId === game().myUserId;
      this._isOwnKnown ||= isOwn;
      this._held.set(update.userId, isOwn && this._isOwnWinShown ? { ...update, coinWin: 0 } : update);
    }
    if (!this._isSecret) this.release();
  }

  /** A newer balance of the player, which leaves a held win as it is. */
  correctOwn(userCoin: number): void {
    const userId = game().myUserId;
    this._held.set(userId, { userId, userCoin, coinWin: this._held.get(userId)?.coinWin ?? 0 });
    if (!this._isSecret) this.release();
  }

  private get _isSecret(): boolean {
    return this.isHolding || this._isResultDue;
  }

  release(): void {
    const list = [...this._held.values()];
    this._isOwnWinShown ||= (this._held.get(game().myUserId)?.coinWin ?? 0) > 0;
    this.isHolding = this._isResultDue = false;
    this._held.clear();
    this._apply(list);
  }

  drop(): void {
    this._held.clear();
    this._isResultDue = false;
    this.openRound();
  }
}
