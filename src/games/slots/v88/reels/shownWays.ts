import type { Board, Cell } from '../../../../rules/slots/board.ts';
import { WILD } from '../../../../rules/slots/gongs.ts';

export interface ShownWays {
  cells: Cell[];
  ways: number;
  reels: number;
}

/** The cells that count for a symbol, up to the first reel that has none. A wild counts on the first reel too. */
export function shownWays(board: Board, symbol: number): ShownWays {
  const shown: ShownWays = { cells: [], ways: 1, reels: 0 };
  for (const [reel, symbols] of board.entries()) {
    const cells = symbols.flatMap((id, row) => (id === symbol || id === WILD ? [{ reel, row }] : []));
    if (cells.length === 0) break;
    shown.cells.push(...cells);
    shown.ways *= cells.length;
    shown.reels++;
  }
  return shown;
}
