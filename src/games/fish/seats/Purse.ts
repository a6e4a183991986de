/**
 * What I have left to spend. The server takes a shot's coins when it hears of the hit, and tells a balance only with
 * a win. So the purse remembers what the last balance can't know yet: bullets on their way, and hits that the server
 * heard of after it.
 */
export class Purse {
  /** Stakes of the hits that were reported since the last balance, in their order. */
  private readonly _reported: number[] = [];
  private _inFlight = 0;
  private _inTheAir = 0;

  constructor(private _balance: number) {}

  get coins(): number {
    return this._balance - this._inFlight - this._inTheAir - sum(this._reported);
  }

  fire(stake: number): void {
    this._inFlight += stake;
  }

  /** The bullet has hit, and the server is told. */
  report(stake: number): void {
    this._inFlight -= stake;
    if (stake > 0) this._reported.push(stake);
  }

  /** The bullet is gone, and nobody will charge it. */
  forget(stake: number): void {
    this._inFlight -= stake;
  }

  /** A balance that already holds a win. The difference to the last one tells which hits it has been charged for. */
  settle(balance: number, won = 0): void {
    const charged = this._balance + won - balance;
    let known = 0;
    let taken = 0;
    while (taken < this._reported.length && known < charged) known += this._reported[taken++]!;
    // Coins came from elsewhere too: then every hit counts as charged.
    this._reported.splice(0, known === charged ? taken : this._reported.length);
    this._balance = balance;
  }

  /** Coins that come without a balance. */
  earn(coins: number): void {
    this._balance += coins;
  }

  /** A win that the server has paid, but that the player hasn't seen arrive. */
  holdBack(coins: number): void {
    this._inTheAir += coins;
  }

  land(coins: number): void {
    this._inTheAir -= coins;
  }
}

const sum = (list: readonly number[]): number => list.reduce((total, stake) => total + stake, 0);
