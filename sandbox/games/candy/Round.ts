import type { Candy, CandyCell } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { BOARD_SIZE, CandyConstants as C } from '../../../src/rules/slots/candy/CandyConstants.ts';
import { ALL_CELLS } from '../../../src/rules/slots/candy/CandyGrid.ts';
import type { CandyGrid } from '../../../src/rules/slots/candy/CandyGrid.ts';

/** The cells up to `reach` rows above and below a cell, across the whole board. */
export const rowsAround = ([row]: CandyCell, reach = 0): CandyCell[] =>
  ALL_CELLS.filter((cell) => Math.abs(cell[0] - row) <= reach);

export const columnsAround = ([, column]: CandyCell, reach = 0): CandyCell[] =>
  ALL_CELLS.filter((cell) => Math.abs(cell[1] - column) <= reach);

export const squareAround = (middle: CandyCell, reach: number): CandyCell[] =>
  rowsAround(middle, reach).filter((cell) => Math.abs(cell[1] - middle[1]) <= reach);

/** The cells that a striped or block candy hits, its own included. */
export function blastOf(special: Candy): CandyCell[] {
  if (special[3] === C.TYPE_BLOCK) return squareAround(special, 1);
  return special[3] === C.TYPE_SOC_NGANG ? rowsAround(special) : columnsAround(special);
}

const indexOf = ([row, column]: CandyCell): number => row * BOARD_SIZE + column;

/** Keeps track of the cells that one round of a cascade uses, so that each candy is listed only once. */
export class Round {
  private readonly _claimed = new Map<number, CandyCell>();
  private readonly _made: Candy[] = [];

  /** The grid stays as it is until `finish`. */
  constructor(readonly grid: CandyGrid) {}

  isFree(cell: CandyCell): boolean {
    return !this._claimed.has(indexOf(cell));
  }

  /** Returns those of the cells that nothing had claimed before. */
  claim(cells: readonly CandyCell[]): CandyCell[] {
    return cells.flatMap((cell) => {
      if (!this.isFree(cell)) return [];
      const own: CandyCell = [cell[0], cell[1]];
      this._claimed.set(indexOf(own), own);
      return [own];
    });
  }

  /** A new special candy, on a claimed cell. */
  make(special: Candy): void {
    this._made.push(special);
  }

  /** Takes the claimed candies off the grid and returns how many went. */
  finish(): number {
    this.grid.clear([...this._claimed.values()]);
    for (const special of this._made) this.grid.put(special);
    return this._claimed.size - this._made.length;
  }
}
