import type { Board, Cell } from './board.ts';

/** The symbols of the slot with a choice of columns. */
export const indianSymbols = {
  wilds: [1, 2, 3] as readonly number[],
  scatter: 4,
  /** They fill the meter of the bonus game. */
  bonus: [5, 6, 7, 8] as readonly number[],
  jackpot: 100,
};

/** From this many bonus symbols on, a spin fills the meter. */
export const FEWEST_BONUS_SYMBOLS = 3;

const MIDDLE_ROW = 1;

/** The first `columns` reels count with all their rows, the others only with the middle one. */
export const isCounted = ({ reel, row }: Cell, columns: number): boolean => reel < columns || row === MIDDLE_ROW;

/** The cells that count and show one of `symbols`, as one list for each reel. */
export function countedCells(board: Board, columns: number, symbols: readonly number[]): Cell[][] {
  return board.map((shown, reel) =>
    shown.flatMap((symbol, row) =>
      symbols.includes(symbol) && isCounted({ reel, row }, columns) ? [{ reel, row }] : [],
    ),
  );
}

/** The cells that win with a symbol: its own and the wilds', from the left up to the first reel that has none. */
export function winningCells(board: Board, columns: number, symbol: number): Cell[][] {
  const found = countedCells(board, columns, [symbol, ...indianSymbols.wilds]);
  const gap = found.findIndex((cells) => cells.length === 0);
  return gap < 0 ? found : found.slice(0, gap);
}
