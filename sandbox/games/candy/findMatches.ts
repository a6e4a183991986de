import { isSameCell } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import type { CandyCell } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { BOARD_SIZE, NO_COLOR } from '../../../src/rules/slots/candy/CandyConstants.ts';
import type { CandyGrid } from '../../../src/rules/slots/candy/CandyGrid.ts';

export const SHORTEST_LINE = 3;
/** A line of this length makes a colour bomb, so it never counts as part of a crossing. */
export const BOMB_LINE = 5;

/** A line has cells in only one of its two parts; a crossing has some in both. No cell belongs to two matches. */
export interface Match {
  row: CandyCell[];
  col: CandyCell[];
  /** Where the parts of a crossing meet. It is listed in `row`. */
  meeting?: CandyCell;
}

interface Run {
  cells: CandyCell[];
  isRow: boolean;
}

/** All matches on the board, the longest lines first. */
export function findMatches(grid: CandyGrid): Match[] {
  const runs = [...findRuns(grid, true), ...findRuns(grid, false)].sort((a, b) => b.cells.length - a.cells.length);
  const taken: CandyCell[] = [];
  const isFree = (cell: CandyCell): boolean => !taken.some((other) => isSameCell(cell, other));
  const take = (run: Run): CandyCell[] => {
    const cells = run.cells.filter(isFree);
    taken.push(...cells);
    return cells;
  };
  const meetingOf = (a: Run, b: Run): CandyCell | undefined =>
    a.cells.find((cell) => isFree(cell) && b.cells.some((other) => isSameCell(cell, other)));

  const matches: Match[] = [];
  for (let run = runs.shift(); run; run = runs.shift()) {
    const line = run;
    const crossed = line.cells.length < BOMB_LINE ? runs.find((other) => meetingOf(line, other)) : undefined;
    if (crossed) {
      runs.splice(runs.indexOf(crossed), 1);
      const meeting = meetingOf(line, crossed)!;
      const [row, col] = line.isRow ? [line, crossed] : [crossed, line];
      matches.push({ meeting, row: take(row), col: take(col) });
    } else if (line.cells.some(isFree)) {
      matches.push(line.isRow ? { row: take(line), col: [] } : { row: [], col: take(line) });
    }
  }
  return matches;
}

/** Three or more neighbours of one colour, along the rows or along the columns. */
function findRuns(grid: CandyGrid, isRow: boolean): Run[] {
  const runs: Run[] = [];
  for (let line = 0; line < BOARD_SIZE; line++) {
    const cellAt = (index: number): CandyCell => (isRow ? [line, index] : [index, line]);
    for (let start = 0, end = 1; start < BOARD_SIZE; start = end++) {
      const color = grid.colorAt(cellAt(start));
      while (color !== NO_COLOR && grid.colorAt(cellAt(end)) === color) end++;
      if (end - start < SHORTEST_LINE) continue;
      runs.push({ isRow, cells: Array.from({ length: end - start }, (_, index) => cellAt(start + index)) });
    }
  }
  return runs;
}
