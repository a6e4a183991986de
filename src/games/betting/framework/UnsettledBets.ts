import { isSameAmount } from '../../../core/money.ts';
import type { Bet } from '../../../net/protocol/betting.ts';

/** A round whose settlement was lost with the connection. */
export interface MissedRound {
  matchId: number;
  /** Coins won, or lost when negative. */
  net: number;
  /** What a single bet has brought is known only when it was the only one, or when all were lost. */
  bets: (Bet & { net?: number })[];
}

/**
 * The player's bets until the server has settled them. It doesn't settle again for a player who was away, so then the
 * balance tells how the round ended.
 */
export class UnsettledBets {
  /** The player's balance after the table's last message. While the connection is lost, that from before the loss. */
  balance = 0;
  /** True on a new connection until the snapshot has come. */
  isComingBack = false;
  private _matchId = 0;
  private readonly _bets = new Map<string, Bet>();

  /** Bets on the same place count as one. */
  add(bet: Bet, matchId: number): void {
    const place = [bet.betId, ...(bet.numbers ?? [])].join();
    this._matchId = matchId;
    this._bets.set(place, { ...bet, coin: bet.coin + (this._bets.get(place)?.coin ?? 0) });
  }

  clear(): void {
    this._bets.clear();
  }

  onConnected(): void {
    this.isComingBack = true;
  }

  /** To be told after each message. */
  onBalance(balance: number): void {
    if (!this.isComingBack) this.balance = balance;
  }

  /** Nothing while the round goes on, without bets, and when the stakes have come back, as after a cancelled round. */
  onSnapshot(balance: number, goesOn: boolean): MissedRound | undefined {
    this.isComingBack = false;
    if (goesOn) return undefined;
    const bets = [...this._bets.values()];
    const stake = bets.reduce((sum, { coin }) => sum + coin, 0);
    const net = balance - this.balance - stake;
    this.clear();
    if (bets.length === 0 || isSameAmount(net, 0)) return undefined;
    const netOf = ({ coin }: Bet): number | undefined => {
      if (bets.length === 1) return net;
      return net === -stake ? -coin : undefined;
    };
    return { matchId: this._matchId, net, bets: bets.map((bet) => ({ ...bet, net: netOf(bet) })) };
  }
}

/** The history with one more round on top. A settlement that comes late replaces what the balance had told. */
export function withRound<Entry extends { matchId: number }>(history: readonly Entry[], round: Entry): Entry[] {
  return [round, ...history.filter(({ matchId }) => matchId === 0 || matchId !== round.matchId)];
}
