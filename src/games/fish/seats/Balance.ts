import { now } from '../../../core/clock.ts';

/** A hit that has been reported to the server. */
interface Hit {
  stake: number;
  fishIds: readonly number[];
  /** In seconds on the clock, as all moments here. */
  at: number;
}

/** What a message tells of a player's balance. */
export interface BalanceNews {
  money: number;
  /** It is in the points of a match. */
  isMatch?: boolean;
}

/** Seconds after which a server balance is sure to include a hit. */
const SURE = 3;

/**
 * The player's spendable balance. The server charges a shot when its hit is reported, and sends a balance only with a
 * win. So this class tracks what the last server balance can't include yet: bullets in flight, and hits reported after
 * it.
 */
export class Balance {
  /** The hits since the last server balance, oldest first. */
  private readonly _reported: Hit[] = [];
  /** Their stakes. */
  private _owed = 0;
  private _lastHit = -Infinity;
  private _confirmedAt = -Infinity;
  private _inFlight = 0;
  private _inTheAir = 0;

  /** `_onDoubt` hears when the server's balance has to be guessed. */
  constructor(
    private _confirmed: number,
    private readonly _onDoubt?: () => void,
  ) {}

  /** Never less than none, also when coins are spent elsewhere while a shot is under way. */
  get coins(): number {
    return Math.max(0, this.booked - this._inFlight - this._inTheAir);
  }

  /** What the server keeps for the player who leaves now. */
  get booked(): number {
    return this._confirmed - this._owed;
  }

  /** Whether any balance that is sent from now on includes all my hits. */
  get isBooked(): boolean {
    return now() - this._lastHit > SURE;
  }

  fire(stake: number): void {
    this._inFlight += stake;
  }

  /** The bullet has hit, and the hit is reported. */
  report(stake: number, fishIds: readonly number[] = []): void {
    this._inFlight -= stake;
    this._owed += stake;
    this._lastHit = now();
    this._reported.push({ stake, fishIds, at: this._lastHit });
  }

  /** The bullet is gone and will not be charged. */
  forget(stake: number): void {
    this._inFlight -= stake;
  }

  /** With the server's new balance, if it sends one. */
  win(coins: number, balance?: number, fishId?: number): void {
    if (balance === undefined) this.earn(coins);
    else this.settle(balance, coins, fishId);
  }

  /** A server balance that already includes a win, perhaps of a fish that I have hit. */
  settle(balance: number, won = 0, fishId = 0): void {
    const charged = this._confirmed + won - balance;
    const owed = this._owed;
    this._confirm(balance, this._countKnown(charged, fishId));
    // The known hits don't explain it.
    if (owed - this._owed !== charged) this._onDoubt?.();
  }

  /** A server balance that includes the hits reported before a moment. False if a newer one is known. */
  settleAsOf(balance: number, moment: number): boolean {
    if (moment < this._confirmedAt) return false;
    const later = this._reported.filter(({ at }) => at >= moment);
    this._confirm(balance, this._reported.length - later.length, moment);
    return true;
  }

  /** Coins that come without a balance. One from outside may have held them already. */
  earn(coins: number): void {
    this._confirm(this._confirmed + coins, 0);
    this._onDoubt?.();
  }

  /** A win that the server has paid, but that the player hasn't seen arrive. */
  holdBack(coins: number): void {
    this._inTheAir += coins;
  }

  land(coins: number): void {
    this._inTheAir -= coins;
  }

  /** Takes a server balance that includes the oldest of the reported hits. */
  private _confirm(balance: number, hits: number, moment = now()): void {
    for (const { stake } of this._reported.splice(0, hits)) this._owed -= stake;
    this._confirmed = balance;
    this._confirmedAt = moment;
  }

  /**
   * How many of the reported hits a server balance includes. The coins charged since the last balance give the number,
   * unless some shots were free. The hit that caught the fish is the last of them, unless something else caught it.
   */
  private _countKnown(charged: number, fishId: number): number {
    const hits = this._reported;
    const oldest = now() - SURE;
    let sum = 0;
    let fitting: number | undefined;
    let cause: number | undefined;
    for (let count = 0; count <= hits.length; count++) {
      const last = hits[count - 1];
      const next = hits[count];
      sum += last?.stake ?? 0;
      if (next && next.at < oldest) continue;
      const isCause = last?.fishIds.includes(fishId) ?? false;
      if (isCause && sum === charged) return count;
      if (isCause) cause = count;
      if (sum === charged) fitting ??= count;
    }
    return fitting ?? cause ?? hits.length;
  }
}
