import type { Board } from '../../../src/rules/slots/board.ts';
import type { Candy, CandyCell } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { BOARD_SIZE, CandyConstants as C, COLOR_COUNT } from '../../../src/rules/slots/candy/CandyConstants.ts';
import { ALL_CELLS, candyCode, CandyGrid } from '../../../src/rules/slots/candy/CandyGrid.ts';
import type { Random } from '../../Random.ts';
import { findMatches } from './findMatches.ts';

const filled = (code: () => number): number[][] =>
  Array.from({ length: BOARD_SIZE }, () => Array.from({ length: BOARD_SIZE }, code));

/** Plain candies of the first `colors` colours, with the given candies laid over them. */
export function randomBoard(random: Random, laid: readonly Candy[] = [], colors = COLOR_COUNT): Board {
  const grid = new CandyGrid(filled(() => candyCode(random.between(1, colors))));
  for (const candy of laid) grid.put(candy);
  return grid.columns;
}

/** A board on which only the given candies match. */
export function quietBoard(random: Random, laid: readonly Candy[] = []): Board {
  const grid = new CandyGrid(randomBoard(random, laid));
  const isLoose = ([row, column]: CandyCell): boolean => !laid.some((candy) => candy[0] === row && candy[1] === column);
  for (;;) {
    const matched = findMatches(grid).flatMap(({ row, col }) => [...row, ...col].filter(isLoose));
    if (matched.length === 0) return grid.columns;
    for (const [row, column] of matched) grid.put([row, column, random.between(1, COLOR_COUNT), C.TYPE_NORMAL]);
  }
}

export function specialsOn(board: Board): Candy[] {
  const grid = new CandyGrid(board);
  return ALL_CELLS.filter((cell) => grid.kindAt(cell) !== C.TYPE_NORMAL).map((cell) => grid.candyAt(cell));
}
