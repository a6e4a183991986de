import { findSymbol } from './board.ts';
import type { Board } from './board.ts';
import type { Payline } from './lineWins.ts';

export const BLANK = 0;
/** The wild. */
export const SHIP = 1;
export const SCATTER = 2;
/** The one symbol that pays alone and in pairs. */
export const CHERRY = 3;
export const RED_SEVEN = 4;
export const BLUE_SEVEN = 5;
export const BONUS = 9;
export const JACKPOT = 100;

/** The number of scatter, bonus or jackpot symbols, anywhere, that wins their feature. */
export const SYMBOLS_TO_TRIGGER = 3;
export const MIN_LINE_CAN_BET = 1;
export const MAX_LINE_CAN_BET = 5;

/** The rows, on the first two reels, with which the three straight lines and the two diagonals begin. */
const LINE_STARTS = [
  [0, 0],
  [1, 1],
  [2, 2],
  [0, 1],
  [2, 1],
] as const;

export const countOf = (symbols: readonly number[], wanted: number): number =>
  symbols.filter((symbol) => symbol === wanted).length;

export const triggers = (board: Board, symbol: number): boolean =>
  findSymbol(board, symbol).length >= SYMBOLS_TO_TRIGGER;

/** Three symbols without a blank between them. */
export const isFullReel = (symbols: readonly number[]): boolean => !symbols.includes(BLANK);

export const isBigShip = (symbols: readonly number[]): boolean => symbols.every((symbol) => symbol === SHIP);

export const symbolsOnLine = (board: Board, line: Payline): number[] =>
  line.map((row, reel) => board[reel]?.[row - 1] ?? BLANK);

/** Whether the first two reels promise enough for the last one to turn longer. */
export function checkMatchingScroll(board: Board): boolean {
  const [first = [], second = []] = board;
  const isNear = (symbol: number): boolean =>
    (first.includes(symbol) && second.includes(symbol)) ||
    [first, second].some(([top, , bottom]) => top === symbol && bottom === symbol);
  const startsLine = (symbol: number): boolean =>
    LINE_STARTS.some(([left, middle]) => first[left] === symbol && second[middle] === symbol);
  return [SCATTER, BONUS].some(isNear) || [CHERRY, RED_SEVEN, BLUE_SEVEN].some(startsLine) || triggers(board, BONUS);
}

/** The icons by which the result box explains a winning line. The first rule that holds decides. */
export function resultIcons(symbols: readonly number[]): readonly number[] {
  const [, second, third] = symbols;
  const [cherries, ships, blanks] = [countOf(symbols, CHERRY), countOf(symbols, SHIP), countOf(symbols, BLANK)];
  const standsAlone = new Set(symbols).size === symbols.length || blanks === 2;
  if (second === RED_SEVEN && third === BLUE_SEVEN) return symbols;
  if (cherries === 2 && blanks === 1) return [CHERRY, CHERRY];
  if (cherries === 1 && ships > 0) return [SHIP, CHERRY];
  if (cherries === 1 && standsAlone) return [CHERRY];
  if (ships === 1 && standsAlone) return [SHIP];
  return symbols;
}
