import { isSameCell } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import type { Candy, CandyCascadeStep, StruckCandy } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { CandyConstants as C } from '../../../src/rules/slots/candy/CandyConstants.ts';
import { ALL_CELLS } from '../../../src/rules/slots/candy/CandyGrid.ts';
import type { CandyGrid } from '../../../src/rules/slots/candy/CandyGrid.ts';
import { blastOf, columnsAround, rowsAround, squareAround } from './Round.ts';
import type { Round } from './Round.ts';

/** The stronger special comes first. */
type Pair = [special: Candy, partner: Candy];

/**
 * Sets off the first two specials that stand side by side. Other specials that they hit only pop.
 * Two bombs combine only on the board as dealt: the replay has no pause between a fall and their flight.
 */
export function combinationStep(round: Round, isDealtBoard: boolean): CandyCascadeStep | undefined {
  const pair = findPairs(round.grid).find(([, partner]) => isDealtBoard || partner[3] !== C.TYPE_COLOR_BOMB);
  if (!pair) return undefined;
  const [special, partner] = pair;
  if (partner[3] === C.TYPE_COLOR_BOMB) {
    round.claim(pair);
    return { action: C.ACTION_NO_2BOMB, special, partner, cells: round.claim(ALL_CELLS) };
  }
  if (special[3] === C.TYPE_COLOR_BOMB) return strike(round, pair);
  if (partner[3] === C.TYPE_BLOCK) {
    round.claim(pair);
    const cells = round.claim(pair.flatMap((block) => squareAround(block, 2)));
    return { action: C.ACTION_NO_2BLOCK, special, partner, cells };
  }
  if (special[3] === C.TYPE_BLOCK) {
    const row = round.claim(rowsAround(special, 1));
    return { action: C.ACTION_NO_SOC_BLOCK, special, row, col: round.claim(columnsAround(special, 1)) };
  }
  // Whether they stand side by side or one above the other, their blasts cross on the first of the two.
  const row = round.claim(rowsAround(special));
  return { action: C.ACTION_NO_2SOC, special, partner, row, col: round.claim(columnsAround(special)) };
}

function findPairs(grid: CandyGrid): Pair[] {
  const pairs: Pair[] = [];
  for (const cell of ALL_CELLS) {
    if (grid.kindAt(cell) === C.TYPE_NORMAL) continue;
    const [row, column] = cell;
    const candy = grid.candyAt(cell);
    for (const neighbour of [grid.candyAt([row, column + 1]), grid.candyAt([row + 1, column])]) {
      if (neighbour[3] !== C.TYPE_NORMAL) pairs.push(neighbour[3] > candy[3] ? [neighbour, candy] : [candy, neighbour]);
    }
  }
  return pairs;
}

/** The bomb turns every candy of its partner's colour into a special like the partner, and all of them go off. */
function strike(round: Round, [special, partner]: Pair): CandyCascadeStep {
  const [, , color, partnerKind] = partner;
  const turned = ALL_CELLS.filter((cell) => round.grid.colorAt(cell) === color).map((cell, index): Candy => {
    const stripe = index % 2 ? C.TYPE_SOC_NGANG : C.TYPE_SOC_DOC;
    const keepsKind = partnerKind === C.TYPE_BLOCK || isSameCell(cell, partner);
    return [cell[0], cell[1], color, keepsKind ? partnerKind : stripe];
  });
  round.claim([special]);
  const struck = turned.map(([row, column, , kind]): StruckCandy => [row, column, kind]);
  const chain = turned.map((candy) => ({ special: candy, cells: round.claim(blastOf(candy)) }));
  return partnerKind === C.TYPE_BLOCK
    ? { action: C.ACTION_NO_BOMB_BLOCK, special, struck, chain }
    : { action: C.ACTION_NO_BOMB_SOC, special, partner, struck, chain };
}
