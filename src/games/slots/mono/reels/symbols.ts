import type { WinRecord } from '../../../../net/protocol/slots.ts';

export const WILD = 1;
export const SCATTER = 2;
/** Each is four rows tall; a reel shows it whole, or its top or bottom part. */
export const BIG_SYMBOLS: readonly number[] = [3, 4, 5];
export const BIG_ROWS = 4;
/** The only symbols that pass by in a roll. */
export const ORDINARY_SYMBOLS: readonly number[] = [6, 7, 8, 9, 10, 11, 12];

/** Where in a reel a big symbol stands. */
export const [FULL_LINE, TOP_LINE, BOTTOM_LINE] = ['full', 'top', 'bottom'] as const;

export const checkItemBig = (id?: number): number | undefined => BIG_SYMBOLS.find((big) => big === id);

export interface BigSymbolPart {
  position: typeof FULL_LINE | typeof TOP_LINE | typeof BOTTOM_LINE | '';
  /** The rows that it covers. */
  count: number;
}

/** Finds the big symbol of one reel's result. */
export function checkItemFullLine(symbols: readonly number[]): BigSymbolPart {
  const last = symbols.length - 1;
  const [top, bottom] = [symbols[0], symbols[last]].map(checkItemBig);
  const part: BigSymbolPart = { position: '', count: 0 };
  symbols.forEach((id, row) => {
    if (id !== top && id !== bottom) return;
    part.count++;
    if (row === 0 && id === top) part.position = TOP_LINE;
    else if (row === last && id !== top) part.position = BOTTOM_LINE;
  });
  return part.count === BIG_ROWS ? { ...part, position: FULL_LINE } : part;
}

/** Adds up the wins of each symbol, in the order of their first appearance. */
export function mergeWins(wins: readonly WinRecord[]): WinRecord[] {
  const coins = new Map<number, number>();
  for (const { sbid, wcoin } of wins) coins.set(sbid, (coins.get(sbid) ?? 0) + wcoin);
  return [...coins].map(([sbid, wcoin]) => ({ sbid, wcoin }));
}
