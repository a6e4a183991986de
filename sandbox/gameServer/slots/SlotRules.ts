import type { FreeSpinRecord, SpinAnswer, SpinRequest, WinRecord } from '../../../src/net/protocol/slots.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import type { Random } from '../../Random.ts';

/** What a spin shows and brings, before anything is paid. */
export interface Outcome {
  board: Board;
  wins: WinRecord[];
  /** Free spins that it adds. */
  freeSpins: number;
  /** Symbols of the jackpot; from three on it falls. */
  jackpot: boolean;
  /** The next spin belongs to this one: it costs nothing, and is none of the free spins. */
  goesOn?: boolean;
  /** What free spins collect for their end. */
  collected?: number;
}

/** A named result: the first dealt board that fits it is taken. */
export interface SlotCase {
  /** Deals what chance rarely brings. */
  deal?: (random: Random) => Board;
  fits: (outcome: Outcome, ratio: number) => boolean;
}

/** What makes one slot different from another on the server. */
export interface SlotRules {
  gameId: number;
  /** The stake of a line, the number of lines; anything but a bet that the app offers is refused. */
  isBet(request: SpinRequest): boolean;
  /** What the spin costs, where that isn't `bm`. */
  stakeOf?(request: SpinRequest): number;
  deal(random: Random, player: SlotPlayer, request: SpinRequest): Board;
  read(board: Board, request: SpinRequest, player: SlotPlayer): Outcome;
  cases: Record<string, SlotCase>;
  /** Stakes from which the jackpots are in play, and where their amounts begin, the smallest first. */
  jackpots: {
    stakes: readonly number[];
    amounts: readonly number[];
    /** VIP levels that open them. */
    levels?: readonly number[];
  };
  /** Fields that only this game's answer has. */
  extras?(outcome: Outcome, player: SlotPlayer): Partial<SpinAnswer>;
}

/** A player's standing in a slot; it stays while the connection is away. */
export interface SlotPlayer {
  /** The running free spins, with the bet that won them. */
  series?: FreeSpinRecord & SpinRequest;
  /** The last spin, when the next one belongs to it. */
  open?: Outcome & { request: SpinRequest };
  /** By the free spins that run. */
  collected?: number;
  /** The meter of the bonus game, and the coins collected for it. */
  bonusPoints: number;
  bonusCoins: number;
}
