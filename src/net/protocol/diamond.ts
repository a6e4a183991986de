import { amount, joined, list, must, only, otherwise, record, unlessZero } from './json.ts';
import type { Read } from './json.ts';
import { SlotCommand, slotMessages, slotWire, spinFields, stateFields } from './slots.ts';

/** The Diamond slot's commands. A spin is `{ bm: level, ias: false }`; the two bonus commands have no fields. */
export const DiamondSlot = { ...SlotCommand, TURNING_BONUS_GAME: 21 } as const;

const REELS = 5;

const matching = (pattern: RegExp) => must(only(joined, (value) => pattern.test(value)));
const fiveByThree = only(list(matching(/^[\d.]+(,[\d.]+){2}$/)), ({ length }) => length === REELS);

/**
 * Symbols and rates, each as five texts with three values from the top. A rate is a heart's value in stakes. Without
 * hearts there may be no rates.
 */
const board = { tr: must(fiveByThree), rates: otherwise(fiveByThree, Array<string>(REELS).fill('0,0,0')) };
export type RatedBoard = Read<typeof board>;

/** The heart bonus as it stands. Both bonus commands are answered with it, and it repeats all standing hearts. */
const bonusFields = {
  ...board,
  /** Turns played, and turns left. */
  turn: amount,
  migp: amount,
  /** Before the first turn: five texts like `tr`, with 1 where a heart stands after the opening move. */
  swap: list(joined),
  /** Groups of touching hearts, each cell as "row,column", in reading order. */
  lock: list(list(matching(/^[0-2],[0-4]$/))),
  /** The total, when the bonus has ended. */
  win: amount,
};
const bonus = record(bonusFields);

const messages = {
  ...slotMessages,
  START_GAME: record({
    ...stateFields,
    /** With `due`: what the reels show behind the bonus, and the level that won it. */
    hearts: unlessZero({ tr: fiveByThree, rates: fiveByThree, bm: amount }, 'tr'),
  }),
  TURNING_RESULT: record({
    ...spinFields,
    ...board,
    /** The reels, from 0, that turn wild from top to bottom. */
    fill: list(amount),
    /** The wild multiplier, which the wins already include; 0 or 1 for none. */
    wr: amount,
    /** Turns of the heart bonus that this spin has won. */
    migp: amount,
  }),
  /** Without `tr` the bonus begins with the hearts of the spin that has won it. */
  START_MINI_GAME: record({ ...bonusFields, tr: fiveByThree }),
  TURNING_BONUS_GAME: bonus,
};

export type DiamondAnswers = Read<typeof messages>;
export type DiamondState = DiamondAnswers['START_GAME'];
export type DiamondSpin = DiamondAnswers['TURNING_RESULT'];
export type HeartBonus = Read<typeof bonus>;

export const diamondWire = { ...slotWire, commands: DiamondSlot, messages };
