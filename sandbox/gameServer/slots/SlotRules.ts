import type {
  FreeSpinRecord,
  SentBy,
  SlotWire,
  slotWire,
  SpinRequest,
  WinRecord,
} from '../../../src/net/protocol/slots.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import type { Random } from '../../Random.ts';

/** What a spin shows and wins, before anything is paid. A game may extend it with fields for its `extras`. */
export interface Outcome {
  board: Board;
  wins: WinRecord[];
  /** Coins that it pays beside `wins`, which no win step shows. */
  cash?: number;
  /** Free spins that it adds. */
  freeSpins: number;
  /** It wins a jackpot. Such boards are dealt again when no jackpot is in play. */
  jackpot: boolean;
  /** It wins a bonus game. Spins are refused from the end of its chain until the table calls `endBonus`. */
  bonus?: boolean;
  /** A chain continues: the next spin costs nothing and doesn't count as a free spin. */
  goesOn?: boolean;
  /** Symbols that free spins collect for their end. */
  collected?: number;
}

/** A result that a test can order by name: boards are dealt until one fits. */
export interface SlotCase<Result extends Outcome = Outcome> {
  /** Replaces the usual deal, for results that are too rare to wait for. */
  deal?(random: Random): Board;
  /** `ratio` is the win divided by the stake. */
  fits(outcome: Result, ratio: number): boolean;
}

export type SentBySlot = SentBy<typeof slotWire>;

/** A game's wire, as its server uses it. */
export type ServerWire<Sent> = SlotWire<Record<keyof Sent, unknown>, Sent>;

/** Everything in which one slot's server differs from another's. */
export interface SlotRules<
  Answers extends SentBySlot = SentBySlot,
  Result extends Outcome = Outcome,
  Player extends SlotPlayer = SlotPlayer,
> {
  gameId: number;
  /** The game's own command numbers and keys, if it has any. */
  wire?: ServerWire<Answers>;
  /** Any bet that the app doesn't offer is refused. */
  isBet(request: SpinRequest): boolean;
  /** The cost of a spin, where that isn't `bm`. */
  stakeOf?(request: SpinRequest): number;
  deal(random: Random, player: Player, request: SpinRequest): Board;
  /** May run for many boards that are thrown away, so it must not change `player`. */
  read(board: Board, request: SpinRequest, player: Player, random: Random): Result;
  cases: Record<string, SlotCase<Result>>;
  /** Each list starts with the smallest jackpot. */
  jackpots: {
    /** The stakes from which they are in play. */
    stakes: readonly number[];
    /** Their starting amounts. */
    amounts: readonly number[];
    /** The VIP levels that unlock them. */
    levels?: readonly number[];
  };
  /** In games with a meter, the points that fill it. `extras` adds the points. */
  bonusPoints?: number;
  /** Runs once for each spin: updates the player's own state, and returns the answer's own fields. */
  extras?(outcome: Result, player: Player, request: SpinRequest): Partial<Answers['TURNING_RESULT']>;
}

/** A player's state in a slot. It outlasts the connection. A game may extend it with optional fields. */
export interface SlotPlayer {
  /** The bet of the last spin. */
  bet?: SpinRequest;
  /** The running free spins, with the bet that won them. */
  series?: FreeSpinRecord & SpinRequest;
  /** The last spin of an unfinished chain, and the chain's win so far. */
  open?: Outcome & { request: SpinRequest; won: number };
  /** A bonus game has been won and is not finished. */
  due?: boolean;
  /** Symbols collected in the running free spins. */
  collected?: number;
  /** The meter of the bonus game, and the coins collected for it. */
  bonusPoints: number;
  bonusCoins: number;
}
