import type { BonusPick } from '../../../src/net/protocol/slots.ts';
import { ARROW, ARROWS_PER_STAGE, PEACH_COUNT } from '../../../src/net/protocol/thanTai.ts';
import type { PeachEnd, PeachPickAnswer, PeachRound } from '../../../src/net/protocol/thanTai.ts';
import { digestOf, sealedKey } from '../../fairness.ts';
import { ImpossibleOrder } from '../../gameServer/Game.ts';
import type { Random } from '../../Random.ts';
import { stageRates } from './pays.ts';

function dealStage(random: Random, rates: readonly number[]): number[] {
  const arrows = Array<number>(PEACH_COUNT - 2 * rates.length).fill(ARROW);
  return random.shuffle([...rates, ...rates, ...arrows]);
}

/** One peach game. All its stages are dealt at the start, so that the key can prove them. */
export class PeachGame {
  private readonly _stages: number[][];
  /** One digit for each peach of each stage: 0 for an arrow, else the rank of its rate in that stage. */
  private readonly _key: string;
  private _picks: BonusPick[] = [];
  private _arrows = 0;
  private _end?: PeachEnd;

  /** `_ordered` is what the next picks will find, for tests. Such picks move peaches after the key was made. */
  constructor(
    random: Random,
    private readonly _stake: number,
    private readonly _ordered: number[] = [],
  ) {
    this._stages = stageRates.map((rates) => dealStage(random, rates));
    const ranks = this._stages.map((values, stage) => values.map((value) => stageRates[stage]!.indexOf(value) + 1));
    this._key = sealedKey(ranks.map((digits) => digits.join('')).join('.'));
  }

  get isOver(): boolean {
    return this._end !== undefined;
  }

  get round(): PeachRound {
    const round = { micoin: this._stake, arrows: this._arrows, picks: this._picks, md5r: digestOf(this._key) };
    return this._end ? { ...round, rd: this._values, end: this._end } : round;
  }

  /** Undefined when that peach can't be picked. */
  pick(itx: number): PeachPickAnswer | undefined {
    const values = this._values;
    if (this._end || values[itx] === undefined || !this._isClosed(itx)) return undefined;
    this._followOrder(itx);
    const iid = values[itx]!;
    const isPair = iid !== ARROW && this._picks.some((pick) => pick.iid === iid);
    this._picks = [...this._picks, { itx, iid }];
    if (isPair) {
      this._end = { wcoin: iid * this._stake, ek: this._key };
      return { itx, iid, rd: values, end: this._end };
    }
    if (iid === ARROW) this._arrows++;
    if (values === this._values) return { itx, iid };
    this._picks = [];
    return { itx, iid, rd: values };
  }

  private get _values(): number[] {
    return this._stages[Math.floor(this._arrows / ARROWS_PER_STAGE)]!;
  }

  private _isClosed(index: number): boolean {
    return this._picks.every(({ itx }) => itx !== index);
  }

  private _followOrder(index: number): void {
    const wanted = this._ordered.shift();
    if (wanted === undefined) return;
    const values = this._values;
    const from = values.findIndex((value, other) => value === wanted && this._isClosed(other));
    if (from < 0) throw new ImpossibleOrder(`No closed peach of this stage hides ${wanted}`);
    [values[index], values[from]] = [wanted, values[index]!];
  }
}
