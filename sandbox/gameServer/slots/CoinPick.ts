import { createHash } from 'node:crypto';
import type { BonusEnd, BonusPick, BonusPickAnswer, BonusRound } from '../../../src/net/protocol/slots.ts';
import type { Random } from '../../Random.ts';

const ofEachKind = 3;

/** A bonus game with hidden coins, three of each kind: the first kind that is found whole pays its rate. */
export class CoinPick {
  private readonly picks: BonusPick[] = [];
  private readonly key: string;
  private end?: BonusEnd;

  constructor(
    random: Random,
    private readonly coins: number,
    private readonly rates: readonly number[],
    private readonly kinds: readonly number[] = random.shuffle(rates.flatMap((_, i) => Array(ofEachKind).fill(i + 1))),
  ) {
    // The random salt keeps a player from finding the layout by trying all of them against the digest.
    this.key = `${kinds.join(',')}-${Array.from({ length: 16 }, () => random.between(0, 15).toString(16)).join('')}`;
  }

  get isOver(): boolean {
    return this.end !== undefined;
  }

  get round(): BonusRound {
    const md5r = createHash('md5').update(this.key).digest('hex');
    return { micoin: this.coins, rtw: [...this.rates], md5r, picks: this.picks, ...(this.end && { end: this.end }) };
  }

  /** Undefined for a coin that is open or doesn't exist, and after the end. */
  pick(itx: number): BonusPickAnswer | undefined {
    const iid = this.kinds[itx];
    if (this.end || !iid || this.picks.some((pick) => pick.itx === itx)) return undefined;
    this.picks.push({ itx, iid });
    if (this.picks.filter((pick) => pick.iid === iid).length === ofEachKind) {
      this.end = { wcoin: this.coins * this.rates[iid - 1]!, ek: this.key, rd: [...this.kinds] };
    }
    return { itx, iid, ...(this.end && { end: this.end }) };
  }
}
