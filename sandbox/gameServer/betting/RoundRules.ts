import type { Bet, BetRange } from '../../../src/net/protocol/betting.ts';
import type { Localized } from '../../site/Localized.ts';
import type { Random } from '../../Random.ts';

/** The limits of a player's bets. Its name comes in every language. */
export type TableRange = Omit<BetRange, 'brn'> & { brn: Localized };

/** Where a bet lies: everything but its owner and its stake. */
export type BetPlace = Pick<Bet, 'betId' | 'numbers'>;

/** The rules of a game that plays in rounds. `R` is a round's result. */
export interface RoundRules<R> {
  /** Every player begins on the first range. */
  ranges: readonly TableRange[];
  /** The betting time that the players are told. */
  bettingSeconds: number;
  /** From the start of a round until the app opens its board. Simulated players wait as long. */
  shakeSeconds?: number;
  /** How much longer bets are taken, for an app that starts its clock late. */
  graceSeconds?: number;
  /** From the end of betting to the result. */
  closedSeconds?: number;
  /** From the result to the next round. */
  pauseSeconds(result: R): number;

  /** A fair result, or the ordered one. Throws on an order that it doesn't know. */
  draw(random: Random, order: unknown, playersBets: readonly Bet[]): R;
  /** Whether an order needs the players' bets, so that it can be drawn only when betting ends. */
  dependsOnBets?(order: unknown): boolean;
  /** The result as text; the round's key begins with it. */
  describe(result: R, matchId: number): string;

  isValid(place: BetPlace): boolean;
  /** What one user wins with these bets beyond the stakes, in whole coins; negative for a loss. */
  net(bets: readonly Bet[], result: R, allBets: readonly Bet[]): number;
  /** The most that a bet can win beyond its stake. A game in which a player can be the banker needs it. */
  mostWin?(bet: Bet): number;
  /** Where a simulated player bets next. `ownBets` are that player's bets of the round. */
  simulatedBet(random: Random, ownBets: readonly Bet[]): BetPlace;
  /** For a table whose names would be buried under the usual chips. Stakes are in minimum bets. */
  simulatedCrowd?: { readonly mostBets: number; readonly stakes: readonly number[] };
}

/** A real or a simulated player. A real one is still paid after leaving the room. */
export interface Bettor {
  readonly id: number;
  readonly balance: number;
  readonly player: { readonly displayName: string };
  take(amount: number): boolean;
  pay(amount: number): void;
}

/** How a round ended for one user. */
export interface Settlement {
  bettor: Bettor;
  bets: readonly Bet[];
  net: number;
}
