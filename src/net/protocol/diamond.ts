import { SlotCommand } from './slots.ts';
import type { GameState, SlotAnswers, SlotBody, SlotWire, SpinAnswer } from './slots.ts';
import { amount, listOf, readSpin, readState, record, reelTexts, slotWire } from './slotWire.ts';

/** The Diamond slot's commands. A spin is `{ bm: level, ias: false }`; the two bonus commands have no fields. */
export const DiamondSlot = { ...SlotCommand, TURNING_BONUS_GAME: 21 } as const;

/** Symbols and rates, each as five texts with three values from the top. A rate is a heart's value in stakes. */
export interface RatedBoard {
  tr: string[];
  rates: string[];
}

export interface DiamondSpin extends SpinAnswer, RatedBoard {
  /** The reels, from 0, that turn wild from top to bottom. */
  fill: number[];
  /** The wild multiplier, which the wins already include; 1 for none. */
  wr: number;
  /** Turns of the heart bonus that this spin has won. */
  migp: number;
}

/** The heart bonus as it stands. Both bonus commands are answered with it, and it repeats all standing hearts. */
export interface HeartBonus extends RatedBoard {
  /** Turns played, and turns left. */
  turn: number;
  migp: number;
  /** Before the first turn: five texts like `tr`, with 1 where a heart stands after the opening move. */
  swap: string[];
  /** Groups of touching hearts, each cell as "row,column", in reading order. */
  lock: string[][];
  /** The total, when the bonus has ended. */
  win?: number;
}

export interface DiamondState extends GameState {
  /** With `due`: what the reels show behind the bonus, and the level that won it. */
  hearts?: RatedBoard & { bm: number };
}

export interface DiamondAnswers extends SlotAnswers {
  START_GAME: DiamondState;
  TURNING_RESULT: DiamondSpin;
  START_MINI_GAME: HeartBonus;
  TURNING_BONUS_GAME: HeartBonus;
}

const REELS = 5;
const reelText = /^[\d.]+(,[\d.]+){2}$/;
const lockCell = /^[0-2],[0-4]$/;

function matching(value: unknown, pattern: RegExp): string {
  if (typeof value === 'string' && pattern.test(value)) return value;
  throw new TypeError(`${JSON.stringify(value)} doesn't match ${pattern.source}`);
}

function fiveByThree(value: unknown): string[] {
  const texts = listOf(value, (text) => matching(text, reelText));
  if (texts.length !== REELS) throw new TypeError(`Expected ${REELS} reels, got ${texts.length}`);
  return texts;
}

const readBoard = ({ tr, rates }: SlotBody): RatedBoard => ({
  tr: fiveByThree(reelTexts(tr)),
  rates: fiveByThree(rates),
});

const readBonus = (body: SlotBody): HeartBonus => ({
  ...readBoard(body),
  turn: amount(body['turn']),
  migp: amount(body['migp']),
  swap: listOf(body['swap'] ?? [], String),
  lock: listOf(body['lock'], (group) => listOf(group, (cell) => matching(cell, lockCell))),
  ...(body['win'] !== undefined && { win: amount(body['win']) }),
});

export const diamondWire: SlotWire<DiamondAnswers> = {
  ...slotWire,
  commands: DiamondSlot,
  readers: {
    ...slotWire.readers,
    START_GAME: (body) => {
      const hearts = body['hearts'] ? record(body['hearts']) : undefined;
      return { ...readState(body), ...(hearts && { hearts: { ...readBoard(hearts), bm: amount(hearts['bm']) } }) };
    },
    TURNING_RESULT: (body) => ({
      ...readSpin(body),
      ...readBoard(body),
      fill: listOf(body['fill'] ?? [], amount),
      wr: amount(body['wr'] ?? 1),
      migp: amount(body['migp'] ?? 0),
    }),
    START_MINI_GAME: readBonus,
    TURNING_BONUS_GAME: readBonus,
  },
};
