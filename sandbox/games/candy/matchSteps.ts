import type {
  Candy,
  CandyCell,
  CrossingStep,
  Detonation,
  LineStep,
} from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { CandyConstants as C, NO_COLOR } from '../../../src/rules/slots/candy/CandyConstants.ts';
import { ALL_CELLS } from '../../../src/rules/slots/candy/CandyGrid.ts';
import type { CandyGrid } from '../../../src/rules/slots/candy/CandyGrid.ts';
import { BOMB_LINE, findMatches, SHORTEST_LINE } from './findMatches.ts';
import type { Match } from './findMatches.ts';
import { blastOf } from './Round.ts';
import type { Round } from './Round.ts';

/** One step for each match on the board, with the special that it makes and those that it sets off. */
export function matchSteps(round: Round): (LineStep | CrossingStep)[] {
  const matches = findMatches(round.grid);
  // All matches claim their cells first, so that no blast takes a cell on which a new special is to stand.
  for (const { row, col } of matches) round.claim([...row, ...col]);
  return matches.map((match) => {
    const { row, col, meeting } = match;
    const cells = [...row, ...col];
    const special = specialOf(round.grid, match);
    if (special) round.make(special);
    const chain = chainOf(round, cells);
    return meeting
      ? { action: C.ACTION_AN_GIAO_NHAU, row, col, special, chain }
      : { action: C.ACTION_AN_LINE, cells, special, chain };
  });
}

/** It stands on a plain candy of the match: where a crossing meets, or as near to a line's middle as possible. */
function specialOf(grid: CandyGrid, { row, col, meeting }: Match): Candy | undefined {
  const cells = [...row, ...col];
  if (cells.length <= SHORTEST_LINE) return undefined;
  const best = meeting ?? cells[Math.floor(cells.length / 2)]!;
  const place = [best, ...cells].find((cell) => grid.kindAt(cell) === C.TYPE_NORMAL);
  if (!place) return undefined;
  const [y, x, color] = grid.candyAt(place);
  if (meeting) return [y, x, color, C.TYPE_BLOCK];
  if (cells.length >= BOMB_LINE) return [y, x, NO_COLOR, C.TYPE_COLOR_BOMB];
  return [y, x, color, row.length > 0 ? C.TYPE_SOC_NGANG : C.TYPE_SOC_DOC];
}

/** The specials among the cells go off, then those that their blasts hit, and so on. */
function chainOf(round: Round, matched: CandyCell[]): Detonation[] {
  const { grid } = round;
  const specialsOf = (cells: CandyCell[]): Candy[] =>
    cells.map((cell) => grid.candyAt(cell)).filter((candy) => candy[3] !== C.TYPE_NORMAL);

  const chain: Detonation[] = [];
  const waiting = specialsOf(matched);
  for (let special = waiting.shift(); special; special = waiting.shift()) {
    const hit = round.claim(special[3] === C.TYPE_COLOR_BOMB ? commonestColor(round) : blastOf(special));
    waiting.push(...specialsOf(hit));
    // A colour bomb leaves the board by its own detonation, so it stands in no list.
    chain.push({ special, cells: hit.filter((cell) => grid.kindAt(cell) !== C.TYPE_COLOR_BOMB) });
  }
  return chain;
}

/** The candies of the colour that most of the untouched ones have. */
function commonestColor(round: Round): CandyCell[] {
  const byColor = new Map<number, CandyCell[]>();
  for (const cell of ALL_CELLS) {
    const color = round.grid.colorAt(cell);
    if (color !== NO_COLOR && round.isFree(cell)) byColor.set(color, [...(byColor.get(color) ?? []), cell]);
  }
  return [...byColor.values()].reduce((most, cells) => (cells.length > most.length ? cells : most), []);
}
