import type { Bet } from '../../../src/net/protocol/betting.ts';
import { digestOf, sealedKey } from '../../fairness.ts';
import type { Bettor, RoundRules, Settlement } from './RoundRules.ts';

export const totalOf = (bets: readonly Bet[]): number => bets.reduce((sum, { coin }) => sum + coin, 0);

/** One round: its result, the proof that the result was fixed before betting, and the stakes. */
export class Round<R> {
  /** In the order in which they were placed. */
  bets: Bet[] = [];
  result!: R;
  /** The result followed by a random text. Secret until betting has ended. */
  key = '';
  private readonly _bettors = new Map<number, Bettor>();

  constructor(
    private readonly _rules: RoundRules<R>,
    readonly matchId: number,
    /** The test's order that the result follows, if any. */
    public order: unknown,
    /** Who is in the room, by user id. */
    private readonly _players: ReadonlyMap<number, Bettor> = new Map(),
  ) {}

  get digest(): string {
    return digestOf(this.key);
  }

  fix(result: R): void {
    this.result = result;
    this.key = sealedKey(this._rules.describe(result, this.matchId));
  }

  betsOf(userId: number): Bet[] {
    return this.bets.filter((bet) => bet.userId === userId);
  }

  /** Takes the stake; false when the bettor has less. */
  add(bettor: Bettor, bet: Bet): boolean {
    if (!bettor.take(bet.coin)) return false;
    this._bettors.set(bettor.id, bettor);
    this.bets.push(bet);
    return true;
  }

  /** Pays back the stakes of one user, or of everybody, and takes these bets off the table. */
  refund(userId?: number): Settlement[] {
    const refunds = this._settlements(() => 0).filter(({ bettor }) => userId === undefined || bettor.id === userId);
    for (const { bettor, bets } of refunds) {
      bettor.pay(totalOf(bets));
      this._bettors.delete(bettor.id);
    }
    this.bets = this.bets.filter((bet) => this._bettors.has(bet.userId));
    return refunds;
  }

  /** Pays everybody the stakes plus the net result. */
  settle(): Settlement[] {
    const settlements = this._settlements((bets) => this._rules.net(bets, this.result, this.bets));
    for (const { bettor, bets, net } of settlements) bettor.pay(totalOf(bets) + net);
    return settlements;
  }

  private _settlements(netOf: (bets: Bet[]) => number): Settlement[] {
    return [...this._bettors].map(([id, first]) => {
      // Who has come back since betting has a new connection. Paid on the old one, it would tell the win too early.
      const bettor = this._players.get(id) ?? first;
      const bets = this.betsOf(id);
      return { bettor, bets, net: netOf(bets) };
    });
  }
}
