import { TopWinKind } from '../../../src/net/protocol/jackpot.ts';
import type { TopWinner } from '../../../src/net/protocol/jackpot.ts';
import { dateText } from '../../site/say.ts';
import { Winners } from '../../site/Winners.ts';
import { tiers } from './rules.ts';
import type { Tier } from './rules.ts';

/** The tiers, by index, that the simulated players have won, the latest first. */
const EARLIER_WINS = [0, 1, 0, 0, 2, 0, 1, 0, 0, 3, 1, 0, 2, 0];

/** The four pots, which grow with time, and those who have won them. */
export class Pots {
  private readonly _startedAt = new Map<Tier, number>(tiers.map((tier) => [tier, Date.now()]));
  private readonly _winners = new Winners(
    EARLIER_WINS.map((index, i) => ({
      type: tiers[index]!.id as number,
      coins: tiers[index]!.startPot + 7919 * (i + 3),
    })),
  );

  /** Mini first. */
  get amounts(): number[] {
    return tiers.map((tier) => this._amount(tier));
  }

  /** Returns the pot and puts it back to its start. */
  win(tier: Tier, name: string): number {
    const coins = this._amount(tier);
    this._startedAt.set(tier, Date.now());
    this._winners.add(name, { type: tier.id, coins });
    return coins;
  }

  topWinners(kind: number): TopWinner[] {
    const wins = kind === TopWinKind.RECENT ? this._winners.recent : this._winners.ofMonth;
    return wins.map(({ name, type, coins, date }) => ({ nickName: name, type, coin: coins, date: dateText(date) }));
  }

  private _amount(tier: Tier): number {
    const seconds = Math.floor((Date.now() - this._startedAt.get(tier)!) / 1000);
    return tier.startPot + tier.growth * seconds;
  }
}
