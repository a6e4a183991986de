import { createHash } from 'node:crypto';
import type { BonusEnd, BonusPick, BonusPickAnswer, BonusRound } from '../../../src/net/protocol/slots.ts';
import type { Random } from '../../Random.ts';

const ofEachKind = 3;

/** A bonus game with hidden coins, three of each kind: the first kind that is found whole pays its rate. */
export class CoinPick {
  private readonly _picks: BonusPick[] = [];
  private readonly _key: string;
  private _end?: BonusEnd;

  constructor(
    random: Random,
    private readonly _coins: number,
    private readonly _rates: readonly number[],
    private readonly _kinds: readonly number[] = random.shuffle(
      _rates.flatMap((_, i) => Array(ofEachKind).fill(i + 1)),
    ),
  ) {
    // The random salt keeps a player from finding the layout by trying all of them against the digest.
    this._key = `${_kinds.join(',')}-${Array.from({ length: 16 }, () => random.between(0, 15).toString(16)).join('')}`;
  }

  get isOver(): boolean {
    return this._end !== undefined;
  }

  get round(): BonusRound {
    const md5r = createHash('md5').update(this._key).digest('hex');
    return {
      micoin: this._coins,
      rtw: [...this._rates],
      md5r,
      picks: this._picks,
      ...(this._end && { end: this._end }),
    };
  }

  /** Undefined for a coin that is open or doesn't exist, and after the end. */
  pick(itx: number): BonusPickAnswer | undefined {
    const iid = this._kinds[itx];
    if (this._end || !iid || this._picks.some((pick) => pick.itx === itx)) return undefined;
    this._picks.push({ itx, iid });
    if (this._picks.filter((pick) => pick.iid === iid).length === ofEachKind) {
      this._end = { wcoin: this._coins * this._rates[iid - 1]!, ek: this._key, rd: [...this._kinds] };
    }
    return { itx, iid, ...(this._end && { end: this._end }) };
  }
}
