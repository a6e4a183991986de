import { jackpotNames } from '../../../src/net/protocol/slots.ts';
import type { Random } from '../../Random.ts';
import type { SentBySlot, SlotRules } from './SlotRules.ts';

/** The four jackpots of one table. Tiers are counted from 0, the smallest. */
export class SlotJackpots {
  readonly amounts: number[];

  constructor(private readonly _rules: SlotRules['jackpots']) {
    this.amounts = [..._rules.amounts];
  }

  stateFor(vip: number): Pick<SentBySlot['START_GAME'], 'jpc' | 'jp' | 'jpl'> {
    const { stakes, levels } = this._rules;
    const locks = levels?.map((Level, tier) => [jackpotNames[tier], { Level: `VIP ${Level}`, Enable: vip >= Level }]);
    return { jpc: [...stakes], jp: this.amounts, ...(locks && { jpl: Object.fromEntries(locks) }) };
  }

  /** The highest tier that the stake reaches and the VIP level allows; -1 for none. */
  tierOf(stake: number, vip: number): number {
    const { stakes, levels } = this._rules;
    return stakes.findLastIndex((from, tier) => stake >= from && vip >= (levels?.[tier] ?? 0));
  }

  /** Returns a jackpot's amount and starts it anew. */
  take(tier: number): number {
    const won = this.amounts[tier]!;
    this.amounts[tier] = this._rules.amounts[tier]!;
    return won;
  }

  grow(random: Random): void {
    this.amounts.forEach((amount, tier) => (this.amounts[tier] = amount + random.between(1, 50 * (tier + 1))));
  }
}
