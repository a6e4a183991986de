/*
 * Plays one bonus round in which each pick opens a hand. A spin adds an amount to the coins or
 * multiplies them and lets the round go on; a collect, plain or doubled, ends it. The last answer
 * is kept, and both isOver and the turn number are derived from it.
 */
import { HAND_MULTIPLIERS, HandResult } from '../../../src/net/protocol/mono.ts';
import type { HandAnswer, HandsAnswer } from '../../../src/net/protocol/mono.ts';
import type { Random } from '../../Random.ts';
import { HAND_START, handAmounts, handChances, handStops } from './tuning.ts';

/** What a hand holds. A number is a spin that stops there, from 1 to 6. */
export type HandCase = number | 'collect' | 'collect twice';

/** The old man's hands: spins raise the coins until a collect pays them. */
export class HandRound {
  last?: HandAnswer;
  private readonly _amounts: number[];
  private _coins: number;

  constructor(
    private readonly _random: Random,
    stake: number,
  ) {
    this._coins = HAND_START * stake;
    this._amounts = handAmounts.map((stakes) => stakes * stake);
  }

  get isOver(): boolean {
    return this.last !== undefined && this.last.res !== HandResult.Spin;
  }

  get answer(): HandsAnswer {
    return { wcoin: this._coins, vals: this._amounts, turn: this.last?.turn ?? 0 };
  }

  /**
   * Without an argument a random hand is dealt; a given one is played as it is. To be called only
   * while isOver is false, which isn't checked here.
   */
  pick(held = this._deal()): HandAnswer {
    const turn = this.answer.turn + 1;
    if (typeof held === 'number') {
      const amount = this._amounts[held - 1];
      // Stops past the amounts are multipliers: with four amounts, stop 5 takes the first
      // multiplier and stop 6 the second. The test is for a non-zero amount, so the stake must be
      // above 0.
      this._coins = amount ? this._coins + amount : this._coins * HAND_MULTIPLIERS[held - this._amounts.length - 1]!;
      return (this.last = { res: HandResult.Spin, wcoin: this._coins, stop: held, turn });
    }
    if (held === 'collect twice') this._coins *= 2;
    const res = held === 'collect' ? HandResult.Collect : HandResult.Collectx2;
    return (this.last = { res, wcoin: this._coins, stop: 0, turn });
  }

  /**
   * The second chance applies only to hands that aren't spins: with 0.6 for a spin and 0.25 for a
   * double, "collect twice" comes up in 0.4 × 0.25, or 10 %, of the deals.
   */
  private _deal(): HandCase {
    if (this._random.chance(handChances.spin)) return this._random.pick(handStops);
    return this._random.chance(handChances.double) ? 'collect twice' : 'collect';
  }
}
