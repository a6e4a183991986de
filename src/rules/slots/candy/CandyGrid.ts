import type { Board } from '../board.ts';
import type { Candy, CandyCell } from './CandyCascadeStep.ts';
import { BOARD_SIZE } from './CandyConstants.ts';

/** A candy as one number, so that the board is a slot's board like any other. */
export const candyCode = (color: number, kind = 0): number => color * 10 + kind;

const EMPTY = candyCode(0, 0);

/** All cells in reading order. */
export const ALL_CELLS: readonly CandyCell[] = Array.from({ length: BOARD_SIZE ** 2 }, (_, index) => [
  Math.floor(index / BOARD_SIZE),
  index % BOARD_SIZE,
]);

/** A board of candies that can be changed. */
export class CandyGrid {
  /** From the left; each holds the codes of its candies from the top. */
  readonly columns: number[][];

  /** Works on a copy of the board. */
  constructor(board: Board) {
    this.columns = board.map((column) => [...column]);
  }

  /** 0 for an empty cell and for one outside the board. */
  colorAt(cell: CandyCell): number {
    return Math.floor(this._codeAt(cell) / 10);
  }

  kindAt(cell: CandyCell): number {
    return this._codeAt(cell) % 10;
  }

  isEmpty(cell: CandyCell): boolean {
    return this._codeAt(cell) === EMPTY;
  }

  candyAt(cell: CandyCell): Candy {
    return [cell[0], cell[1], this.colorAt(cell), this.kindAt(cell)];
  }

  put([row, column, color, kind]: Candy): void {
    this.columns[column]![row] = candyCode(color, kind);
  }

  clear(cells: readonly CandyCell[]): void {
    for (const [row, column] of cells) this.columns[column]![row] = EMPTY;
  }

  private _codeAt(cell: CandyCell): number {
    return this.columns[cell[1]]?.[cell[0]] ?? EMPTY;
  }
}
