import type { CandyCell } from '../../../../rules/slots/candy/CandyCascadeStep.ts';
import { CandyConstants as C } from '../../../../rules/slots/candy/CandyConstants.ts';

/** The times of a replay, in seconds. */
export const timing = {
  firstStep: 0.5,
  /** From the last step to the replay's end: the last fall has landed by then. */
  tail: 0.8,
  /** The spin ends this long before the replay does. */
  endCheckLead: 1,
  /** A candy swells for this long before it goes off. */
  swell: 0.4,
  /** Bolts and glows start this long before their effect. */
  lightningLead: 0.5,
  bombWaitInLine: 1.2,
  bombWaitInCrossing: 2,
  flight: 1,
  /** A chained bomb takes off this long before its cells pop. */
  flightLead: 2,
  secondWideBlast: 1.25,
  sweep: { lightLead: 1, clearBolts: 1, bombPops: 3.5, length: 3.2 },
  strike: { goOff: 1.6, clearBoltsOfStripes: 2, clearBoltsOfBlocks: 1 },
  twoBombs: { flightsStart: 0.2, boardPops: 2 },
} as const;

const isOneOf =
  (...actions: number[]) =>
  (action: number): boolean =>
    actions.includes(action);

export const isRunAction = isOneOf(C.ACTION_MOVE_DOWN, C.ACTION_FILL_UP);
export const isWinNormal = isOneOf(C.ACTION_AN_LINE, C.ACTION_AN_GIAO_NHAU, C.ACTION_NO_2SOC, C.ACTION_NO_2BLOCK);
export const isWinSpecial = isOneOf(C.ACTION_NO_SOC_BLOCK, C.ACTION_NO_BOMB_SOC, C.ACTION_NO_BOMB_BLOCK);
export const isWin2Bomb = isOneOf(C.ACTION_NO_2BOMB);

/** Seconds from one step to the next, by their action codes. */
export function pauseBetween(previous: number, action: number): number {
  if (isWinNormal(previous)) return isRunAction(action) ? 1 : 0;
  if (isRunAction(previous)) return isWinNormal(action) || isWinSpecial(action) ? 1.3 : 0;
  if (!isRunAction(action) && !isWinNormal(action)) return 0;
  if (isWinSpecial(previous)) return 2.5;
  return isWin2Bomb(previous) ? 1.5 : 0;
}

/** When a chained bomb's lightning reaches a cell: it runs down the bomb's left side and up the other. */
export function sweepDelay([bombRow, bombColumn]: CandyCell, [row, column]: CandyCell): number {
  const band = [row < bombRow / 2, row < bombRow, row <= 1.5 * bombRow, true].indexOf(true);
  return column < bombColumn ? 0.5 * band : 3.5 - 0.5 * band;
}

/** When a combined bomb strikes a cell: quarter by quarter, anticlockwise from the top left. */
export function quarterDelay([bombRow, bombColumn]: CandyCell, [row, column]: CandyCell): number {
  if (column <= bombColumn) return row <= bombRow ? 0 : 0.2;
  return row >= bombRow ? 0.4 : 0.6;
}
