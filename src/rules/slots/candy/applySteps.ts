import type { Board } from '../board.ts';
import { without } from './CandyCascadeStep.ts';
import type {
  BombAndBlockStep,
  BombAndStripeStep,
  CandyCascadeStep,
  CandyCell,
  CandyMove,
  CrossingStep,
  Detonation,
  LineStep,
  StruckCandy,
} from './CandyCascadeStep.ts';
import { CandyConstants as C, NO_COLOR } from './CandyConstants.ts';
import { CandyGrid } from './CandyGrid.ts';

/** The board after a cascade. */
export function applySteps(board: Board, steps: readonly CandyCascadeStep[]): Board {
  const grid = new CandyGrid(board);
  for (const step of steps) applyStep(grid, step);
  return grid.columns;
}

/** Changes the grid as the replay of the step changes the board on the screen. */
export function applyStep(grid: CandyGrid, step: CandyCascadeStep): void {
  switch (step.action) {
    case C.ACTION_AN_LINE:
      return applyLine(grid, step);
    case C.ACTION_AN_GIAO_NHAU:
      return applyCrossing(grid, step);
    case C.ACTION_MOVE_DOWN:
      return applyFall(grid, step.moves);
    case C.ACTION_FILL_UP:
      return step.candies.forEach((candy) => grid.put(candy));
    case C.ACTION_NO_2SOC:
    case C.ACTION_NO_SOC_BLOCK:
      return grid.clear([...step.row, ...step.col]);
    case C.ACTION_NO_2BLOCK:
    case C.ACTION_NO_2BOMB:
      return grid.clear([step.special, step.partner, ...step.cells]);
    case C.ACTION_NO_BOMB_SOC:
    case C.ACTION_NO_BOMB_BLOCK:
      return applyStrike(grid, step);
    case 'skipped':
      return;
  }
}

/** The blast of a stripe or block in a line match leaves colour bombs to their own detonation. */
export const exceptBombs = (grid: CandyGrid, cells: readonly CandyCell[]): CandyCell[] =>
  cells.filter((cell) => grid.kindAt(cell) !== C.TYPE_COLOR_BOMB);

/** Together with a striped candy, a colour bomb strikes only the listed candies of that candy's colour. */
export const struckBy = (grid: CandyGrid, step: BombAndStripeStep | BombAndBlockStep): StruckCandy[] =>
  step.action === C.ACTION_NO_BOMB_SOC
    ? step.struck.filter((cell) => grid.colorAt(cell) === step.partner[2])
    : step.struck;

function applyLine(grid: CandyGrid, { cells, special, chain }: LineStep): void {
  const blasted = chain.flatMap((detonation) => destroyedInLine(grid, detonation));
  grid.clear(without(cells, special));
  if (special && special[3] !== C.TYPE_NORMAL) {
    const [row, column, color, kind] = special;
    grid.put([row, column, kind === C.TYPE_COLOR_BOMB ? NO_COLOR : color, kind]);
  }
  grid.clear(blasted);
}

function destroyedInLine(grid: CandyGrid, { special, cells }: Detonation): CandyCell[] {
  const kind = special[3];
  if (kind === C.TYPE_COLOR_BOMB) return cells.length > 0 ? [special, ...cells] : [];
  if (kind === C.TYPE_NORMAL) return [];
  return [...exceptBombs(grid, cells), ...(kind === C.TYPE_BLOCK ? [special] : [])];
}

function applyCrossing(grid: CandyGrid, { row, col, special, chain }: CrossingStep): void {
  grid.clear(without([...col, ...row], special));
  if (special) grid.put(special);
  for (const detonation of chain) {
    grid.clear(detonation.cells);
    // A striped candy stays when it fires; it goes with the list that names its cell.
    if (detonation.special[3] >= C.TYPE_BLOCK) grid.clear([detonation.special]);
  }
}

function applyStrike(grid: CandyGrid, step: BombAndStripeStep | BombAndBlockStep): void {
  for (const struck of struckBy(grid, step)) grid.put([struck[0], struck[1], grid.colorAt(struck), struck[2]]);
  grid.clear([step.special, ...step.chain.flatMap(({ cells }) => cells)]);
  if (step.action === C.ACTION_NO_BOMB_BLOCK) grid.clear(step.chain.map(({ special }) => special));
}

/** Candies are copied in the order of the list, so a move can pass on what an earlier one has just brought. */
function applyFall({ columns }: CandyGrid, moves: readonly CandyMove[]): void {
  for (const { col, from, to } of moves) columns[col]![to] = columns[col]![from]!;
}
