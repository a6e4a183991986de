import type { Board, Cell } from './board.ts';

/** For each reel from the left the row that the line crosses, from 1 at the top. */
export type Payline = readonly number[];

export interface LineWin {
  sbid: number;
  wcoin: number;
  /** The line's number, from 1. */
  id: number;
}

export interface LineRules {
  lines: readonly Payline[];
  wild: number;
  /** Coins for each coin bet on the line: by symbol, for 1, 2, 3 … equal ones from the left. */
  pays: Readonly<Record<number, readonly number[]>>;
}

/** The line's cells from the left that show the symbol or the wild, up to the first that doesn't. */
export function lineCells(board: Board, line: Payline, symbol: number, wild: number): Cell[] {
  const cells = line.map((row, reel) => ({ reel, row: row - 1 }));
  const end = cells.findIndex(({ reel, row }) => ![symbol, wild].includes(board[reel]?.[row] ?? NaN));
  return end < 0 ? cells : cells.slice(0, end);
}

/** What the first `count` lines win, each for its best symbol. */
export function lineWins(board: Board, rules: LineRules, count: number, betPerLine: number): LineWin[] {
  return rules.lines.slice(0, count).flatMap((line, index) => {
    const best = bestOnLine(board, line, rules);
    return best ? [{ sbid: best.symbol, wcoin: best.pay * betPerLine, id: index + 1 }] : [];
  });
}

function bestOnLine(
  board: Board,
  line: Payline,
  { wild, pays }: LineRules,
): { symbol: number; pay: number } | undefined {
  const shown = line.map((row, reel) => board[reel]![row - 1]!);
  // Wilds count as themselves too, which may be worth more than what follows them.
  const candidates = new Set([shown[0]!, shown.find((symbol) => symbol !== wild) ?? wild]);
  let best: { symbol: number; pay: number } | undefined;
  for (const symbol of candidates) {
    const pay = pays[symbol]?.[lineCells(board, line, symbol, wild).length - 1] ?? 0;
    if (pay > (best?.pay ?? 0)) best = { symbol, pay };
  }
  return best;
}
