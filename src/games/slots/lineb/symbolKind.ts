/** How a symbol celebrates: it swells, fades in twice, runs its movie, or shines. */
export type SymbolKind = 'single' | 'double' | 'movie' | 'light';

const kinds: Record<SymbolKind, readonly number[]> = {
  single: [3, 5, 13, 14, 15, 16],
  double: [4, 6, 7, 8, 9, 10, 11, 12],
  movie: [0, 1, 2, 17, 18],
  light: [19, 20, 21],
};

/** The jackpot's symbol is of no kind: it celebrates in its own way. */
export function kindOf(symbol: number): SymbolKind | undefined {
  return (Object.keys(kinds) as SymbolKind[]).find((kind) => kinds[kind].includes(symbol));
}

export const dragon = 1;
export const luck = 2;
