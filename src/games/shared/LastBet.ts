/** Milliseconds between the two. */
const LONGEST_GAP = 1000;

/** Some servers answer a bet, and send the same message to the whole table as well. */
export class LastBet {
  private _message = '';
  private _time = 0;

  /** For messages that tell the bettor's balance. Each new stake lowers it. */
  isRepeated(message: object): boolean {
    const [last, time] = [this._message, this._time];
    this._message = JSON.stringify(message);
    this._time = Date.now();
    return last === this._message && this._time - time < LONGEST_GAP;
  }
}
