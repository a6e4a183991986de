import type { Board, Cell } from './board.ts';

export interface WaysWin {
  sbid: number;
  wcoin: number;
}

export interface WaysRules {
  /** Stands for every symbol but on the first reel. */
  wild: number;
  /** Pays wherever it lies. */
  scatter: number;
  /** Coins for each coin bet and each way: by symbol, for 1, 2, 3 … reels. */
  pays: Readonly<Record<number, readonly number[]>>;
}

/** The cells that count for a symbol, reel by reel from the left up to the first that has none. */
export function waysCells(board: Board, symbol: number, { wild, scatter }: Omit<WaysRules, 'pays'>): Cell[][] {
  const found = board.map((symbols, reel) =>
    symbols.flatMap((shown, row) => (shown === symbol || (shown === wild && reel > 0) ? [{ reel, row }] : [])),
  );
  if (symbol === scatter) return found.filter((cells) => cells.length > 0);
  const end = found.findIndex((cells) => cells.length === 0);
  return end < 0 ? found : found.slice(0, end);
}

/** In how many ways one cell of each reel can be taken. */
export const waysOf = (cells: readonly Cell[][]): number =>
  cells.length === 0 ? 0 : cells.reduce((ways, { length }) => ways * length, 1);

/** What each symbol wins. */
export function waysWins(board: Board, rules: WaysRules, bet: number): WaysWin[] {
  const scatters = board.flat().filter((symbol) => symbol === rules.scatter);
  return [...new Set([...board[0]!, ...scatters])].flatMap((symbol) => {
    const cells = waysCells(board, symbol, rules);
    const wcoin = (rules.pays[symbol]?.[cells.length - 1] ?? 0) * waysOf(cells) * bet;
    return wcoin > 0 ? [{ sbid: symbol, wcoin }] : [];
  });
}
