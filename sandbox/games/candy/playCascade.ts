import type { Board } from '../../../src/rules/slots/board.ts';
import type {
  Candy,
  CandyCascadeStep,
  CandyMove,
  FallStep,
  FillStep,
} from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { BOARD_SIZE, CandyConstants as C, COLOR_COUNT } from '../../../src/rules/slots/candy/CandyConstants.ts';
import { ALL_CELLS, CandyGrid } from '../../../src/rules/slots/candy/CandyGrid.ts';
import type { Random } from '../../Random.ts';
import { combinationStep } from './combinationStep.ts';
import { matchSteps } from './matchSteps.ts';
import { Round } from './Round.ts';

export interface Cascade {
  steps: CandyCascadeStep[];
  rounds: number;
  /** Candies that left the board. */
  removed: number;
  /** Two specials went off together. */
  hasCombination: boolean;
  last: Board;
}

export const randomColor = (random: Random): number => random.between(1, COLOR_COUNT);

/** Plays rounds until nothing matches. A round is one combination or all matches, then a fall and a fill. */
export function playCascade(board: Board, random: Random): Cascade {
  const grid = new CandyGrid(board);
  const cascade: Cascade = { steps: [], rounds: 0, removed: 0, hasCombination: false, last: grid.columns };
  for (;;) {
    const round = new Round(grid);
    const combination = combinationStep(round, cascade.rounds === 0);
    const wins = combination ? [combination] : matchSteps(round);
    if (wins.length === 0) return cascade;
    cascade.rounds++;
    cascade.removed += round.finish();
    cascade.hasCombination ||= combination !== undefined;
    cascade.steps.push(...wins, fall(grid), fill(grid, random));
  }
}

/** Each column is listed from the bottom upwards, because the app copies the candies in the order of the list. */
function fall(grid: CandyGrid): FallStep {
  const moves: CandyMove[] = [];
  for (let col = 0; col < BOARD_SIZE; col++) {
    let to = BOARD_SIZE - 1;
    for (let from = to; from >= 0; from--) {
      if (grid.isEmpty([from, col])) continue;
      if (from !== to) {
        const [, , color, kind] = grid.candyAt([from, col]);
        grid.put([to, col, color, kind]);
        grid.clear([[from, col]]);
        moves.push({ col, from, to });
      }
      to--;
    }
  }
  return { action: C.ACTION_MOVE_DOWN, moves };
}

function fill(grid: CandyGrid, random: Random): FillStep {
  const candies = ALL_CELLS.filter((cell) => grid.isEmpty(cell)).map(([row, column]): Candy => [
    row,
    column,
    randomColor(random),
    C.TYPE_NORMAL,
  ]);
  for (const candy of candies) grid.put(candy);
  return { action: C.ACTION_FILL_UP, candies };
}
