import type { WinRecord } from '../../../../net/protocol/slots.ts';

export const WILD = 1;
export const SCATTER = 2;
/** Each is four rows tall; a reel shows it whole, or its top or bottom part. */
export const BIG_SYMBOLS: readonly number[] = [3, 4, 5];
export const BIG_ROWS = 4;
/** The only symbols that pass by in a roll. */
export const ORDINARY_SYMBOLS: readonly number[] = [6, 7, 8, 9, 10, 11, 12];

export interface BigSymbolPart {
  position: 'full' | 'top' | 'bottom' | '';
  /** The rows that it covers. */
  count: number;
}

/** Finds the big symbol of one reel's result. */
export function checkItemFullLine(symbols: readonly number[]): BigSymbolPart {
  const last = symbols.length - 1;
  const [top, bottom] = [symbols[0], symbols[last]].map((id) => BIG_SYMBOLS.find((big) => big === id));
  const part: BigSymbolPart = { position: '', count: 0 };
  symbols.forEach((id, row) => {
    if (id !== top && id !== bottom) return;
    part.count++;
    if (row === 0 && id === top) part.position = 'top';
    else if (row === last && id !== top) part.position = 'bottom';
  });
  return part.count === BIG_ROWS ? { ...part, position: 'full' } : part;
}

/** Adds up the wins of each symbol, in the order of their first appearance. */
export function mergeWins(wins: readonly WinRecord[]): WinRecord[] {
  const coins = new Map<number, number>();
  for (const { sbid, wcoin } of wins) coins.set(sbid, (coins.get(sbid) ?? 0) + wcoin);
  return [...coins].map(([sbid, wcoin]) => ({ sbid, wcoin }));
}
