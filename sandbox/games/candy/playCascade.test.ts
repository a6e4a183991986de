import { expect, test } from 'vitest';
import { candyWire } from '../../../src/net/protocol/candy.ts';
import { readJson, writeJson } from '../../../src/net/protocol/json.ts';
import { applySteps } from '../../../src/rules/slots/candy/applySteps.ts';
import { boardToTexts } from '../../../src/rules/slots/board.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import type { Candy, CandyCascadeStep } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { CandyConstants as C } from '../../../src/rules/slots/candy/CandyConstants.ts';
import { CandyGrid } from '../../../src/rules/slots/candy/CandyGrid.ts';
import { Random } from '../../Random.ts';
import { randomBoard } from './boards.ts';
import { cases } from './cases.ts';
import { findMatches } from './findMatches.ts';
import { playCascade } from './playCascade.ts';

/** Up to six specials make chains and combinations common. */
function boardWithSpecials(random: Random): Board {
  const specials = Array.from({ length: random.between(0, 6) }, (): Candy => {
    const kind = random.between(1, 4);
    return [random.between(0, 8), random.between(0, 8), kind === C.TYPE_COLOR_BOMB ? 0 : random.between(1, 6), kind];
  });
  return randomBoard(random, specials);
}

function overTheWire(board: Board, steps: CandyCascadeStep[]): CandyCascadeStep[] {
  const { TURNING_RESULT } = candyWire.messages;
  const text = JSON.stringify(writeJson(TURNING_RESULT, { tr: boardToTexts(board), steps }));
  return readJson(TURNING_RESULT, JSON.parse(text), 'spin').steps;
}

test("the steps, read from the wire, lead to the server's last board, on which nothing matches", () => {
  const random = new Random(7);
  const actions = new Set<unknown>();
  for (let deal = 0; deal < 600; deal++) {
    const board = boardWithSpecials(random);
    const { steps, last } = playCascade(board, random);
    for (const { action } of steps) actions.add(action);
    const read = overTheWire(board, steps);
    expect(read).toEqual(steps);
    expect(applySteps(board, read)).toEqual(last);
    expect(findMatches(new CandyGrid(last))).toEqual([]);
  }
  expect(actions.size, 'every action was played').toBe(10);
});

test('the first round takes off the board exactly the candies that its fill replaces', () => {
  const random = new Random(8);
  for (let deal = 0; deal < 600; deal++) {
    const board = boardWithSpecials(random);
    const { steps } = playCascade(board, random);
    const fill = steps.find((step) => step.action === C.ACTION_FILL_UP);
    if (!fill) continue;
    const popped = applySteps(board, steps.slice(0, steps.indexOf(fill) - 1));
    expect(popped.flat().filter((code) => code === 0)).toHaveLength(fill.candies.length);
  }
});

test.each([
  ['line of four', { action: C.ACTION_AN_LINE, special: [4, 4, C.COLOR_RED, C.TYPE_SOC_NGANG] }],
  ['line of five', { action: C.ACTION_AN_LINE, special: [4, 4, 0, C.TYPE_COLOR_BOMB] }],
  ['crossing', { action: C.ACTION_AN_GIAO_NHAU, special: [4, 3, C.COLOR_RED, C.TYPE_BLOCK] }],
  ['chain', { chain: [{ special: [4, 1, 5, 1] }, { special: [4, 6, 2, 2] }, { special: [1, 6, 2, 3] }] }],
  ['bomb in a line', { action: C.ACTION_AN_LINE, chain: [{}, { special: [4, 6, 0, C.TYPE_COLOR_BOMB] }] }],
  ['two stripes', { action: C.ACTION_NO_2SOC }],
  ['stripe and block', { action: C.ACTION_NO_SOC_BLOCK }],
  ['two blocks', { action: C.ACTION_NO_2BLOCK }],
  ['bomb and stripe', { action: C.ACTION_NO_BOMB_SOC }],
  ['bomb and block', { action: C.ACTION_NO_BOMB_BLOCK }],
  ['two bombs', { action: C.ACTION_NO_2BOMB }],
])('the case "%s" begins with its own step', (name, step) => {
  const random = new Random(1);
  expect(playCascade(cases[name]!.deal!(random), random).steps[0]).toMatchObject(step);
});
