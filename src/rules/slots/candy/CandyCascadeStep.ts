import type { CandyConstants } from './CandyConstants.ts';

/** Row 0 is the top row, column 0 the left one. Any longer tuple that begins with a cell serves as one. */
export type CandyCell = readonly [row: number, column: number, ...rest: number[]];
export type Candy = readonly [row: number, column: number, color: number, kind: number];
/** A candy that a colour bomb turns into another kind. */
export type StruckCandy = readonly [row: number, column: number, kind: number];

export interface CandyMove {
  col: number;
  from: number;
  to: number;
}

/** A special candy that goes off, and the cells that it destroys. */
export interface Detonation {
  special: Candy;
  cells: CandyCell[];
}

type Action<Name extends keyof typeof CandyConstants> = { action: (typeof CandyConstants)[Name] };

interface Match {
  /** The special candy that the match makes. */
  special?: Candy | undefined;
  /** Specials that the match sets off, in order. */
  chain: Detonation[];
}
interface Cross {
  row: CandyCell[];
  col: CandyCell[];
}
interface Pair {
  special: Candy;
  partner: Candy;
}
interface Strike {
  special: Candy;
  struck: StruckCandy[];
  chain: Detonation[];
}

export type LineStep = Action<'ACTION_AN_LINE'> & Match & { cells: CandyCell[] };
export type CrossingStep = Action<'ACTION_AN_GIAO_NHAU'> & Match & Cross;
export type FallStep = Action<'ACTION_MOVE_DOWN'> & { moves: CandyMove[] };
export type FillStep = Action<'ACTION_FILL_UP'> & { candies: Candy[] };
export type TwoStripesStep = Action<'ACTION_NO_2SOC'> & Pair & Cross;
export type StripeAndBlockStep = Action<'ACTION_NO_SOC_BLOCK'> & Cross & { special: Candy };
export type TwoBlocksStep = Action<'ACTION_NO_2BLOCK'> & Pair & { cells: CandyCell[] };
export type BombAndStripeStep = Action<'ACTION_NO_BOMB_SOC'> & Strike & Pair;
export type BombAndBlockStep = Action<'ACTION_NO_BOMB_BLOCK'> & Strike;
export type TwoBombsStep = Action<'ACTION_NO_2BOMB'> & Pair & { cells: CandyCell[] };

/** Stands in for a step that cannot be played. Its action code still counts for the pauses of the replay. */
export interface SkippedStep {
  action: 'skipped';
  code: number;
}

/** One step of a cascade, as the server resolved it. */
export type CandyCascadeStep =
  | LineStep
  | CrossingStep
  | FallStep
  | FillStep
  | TwoStripesStep
  | StripeAndBlockStep
  | TwoBlocksStep
  | BombAndStripeStep
  | BombAndBlockStep
  | TwoBombsStep
  | SkippedStep;

export const isSameCell = (a: CandyCell, b: CandyCell): boolean => a[0] === b[0] && a[1] === b[1];

export const without = (cells: readonly CandyCell[], ...spared: (CandyCell | undefined)[]): CandyCell[] =>
  cells.filter((cell) => !spared.some((other) => other && isSameCell(cell, other)));
