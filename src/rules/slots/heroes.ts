import type { Board, Cell } from './board.ts';

/** The symbols that merge, feed the gift meter and turn wild in free spins. */
export const LIST_HERO_ID: readonly number[] = [3, 4, 5];

export interface FreeSpinOffer {
  /** As it is sent. */
  id: number;
  spins: number;
  wildHeroes: readonly number[];
}

export const FREE_SPIN_OFFERS: readonly FreeSpinOffer[] = [
  { id: 1, spins: 20, wildHeroes: [5] },
  { id: 2, spins: 10, wildHeroes: [4, 5] },
  { id: 3, spins: 5, wildHeroes: [3, 4, 5] },
];

/** For a player who doesn't choose, and where the choice isn't known. */
export const USUAL_OFFER = FREE_SPIN_OFFERS.at(-1)!;

export const offerOf = (id: number): FreeSpinOffer => FREE_SPIN_OFFERS[id - 1] ?? USUAL_OFFER;

/** The cells that turn wild in a free spin. Heroes on the first reel stay what they are. */
export function wildHeroCells(board: Board, { wildHeroes }: FreeSpinOffer): Cell[] {
  return board.flatMap((symbols, reel) =>
    symbols.flatMap((symbol, row) => (reel > 0 && wildHeroes.includes(symbol) ? [{ reel, row }] : [])),
  );
}

/** Equal heroes that merge into one symbol; its cell is the top left one. Six cells are two whole reels. */
export interface HeroStack extends Cell {
  hero: number;
  size: 2 | 3 | 6;
}

/** Only heroes on winning cells merge. */
export function heroStacks(board: Board, winning: readonly Cell[]): HeroStack[] {
  const heroAt = (reel: number, row: number): number | undefined => {
    const symbol = board[reel]?.[row] ?? 0;
    return LIST_HERO_ID.includes(symbol) && winning.some((cell) => cell.reel === reel && cell.row === row)
      ? symbol
      : undefined;
  };
  const stacks: HeroStack[] = [];
  for (let reel = 0; reel < board.length; reel++) {
    // Every stack covers the middle row.
    const hero = heroAt(reel, 1);
    if (hero === undefined) continue;
    const [hasTop, hasBottom] = [heroAt(reel, 0) === hero, heroAt(reel, 2) === hero];
    if (hasTop && hasBottom) {
      const isDouble = [0, 1, 2].every((row) => heroAt(reel + 1, row) === hero);
      stacks.push({ hero, size: isDouble ? 6 : 3, reel, row: 0 });
      if (isDouble) reel++;
    } else if (hasTop || hasBottom) stacks.push({ hero, size: 2, reel, row: hasTop ? 0 : 1 });
  }
  return stacks;
}

export function cellsOfStack({ size, reel, row }: HeroStack): Cell[] {
  return Array.from({ length: size }, (_, index) => ({ reel: reel + Math.floor(index / 3), row: row + (index % 3) }));
}
