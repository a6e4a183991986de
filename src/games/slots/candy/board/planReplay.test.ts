import { expect, test } from 'vitest';
import type { Candy, CandyCascadeStep } from '../../../../rules/slots/candy/CandyCascadeStep.ts';
import { candyCode } from '../../../../rules/slots/candy/CandyGrid.ts';
import { planReplay } from './planReplay.ts';
import type { ReplayAct } from './planReplay.ts';
import { quarterDelay, sweepDelay } from './replayTiming.ts';

const allYellow = Array.from({ length: 9 }, () => Array<number>(9).fill(candyCode(1)));
const stripe: Candy = [4, 1, 1, 1];
const bomb: Candy = [4, 6, 0, 4];

const line: CandyCascadeStep = { action: 1, cells: [[0, 0]], chain: [] };
const fall: CandyCascadeStep = { action: 3, moves: [] };
const fill: CandyCascadeStep = { action: 4, candies: [] };

/** The times at which an effect plays, without repeats. */
function timesOf(steps: CandyCascadeStep[], effect: ReplayAct['effect']): number[] {
  const acts = planReplay(allYellow, steps).acts.filter((act) => act.effect === effect);
  return [...new Set(acts.map(({ at }) => Number(at.toFixed(2))))];
}

const chainedBomb = [
  { special: stripe, cells: [] },
  { special: bomb, cells: [[0, 8] as const] },
];

test.each<[string, CandyCascadeStep[], Partial<Record<ReplayAct['effect'], number[]>>]>([
  ['two plain rounds', [line, fall, fill, line, fall, fill], { pop: [0.5, 2.8], fall: [1.5, 3.8], fill: [1.5, 3.8] }],
  [
    'a stripe with a block',
    [{ action: 6, special: stripe, row: [[4, 0]], col: [[0, 1]] }, fall],
    { wideRow: [0.5], wideColumn: [1.75], pop: [0.5, 1.75], fall: [4.25] },
  ],
  [
    'two bombs',
    [{ action: 10, special: bomb, partner: [4, 7, 0, 4], cells: [[0, 0]] }, fall],
    { fly: [0.7], pop: [2.5], fall: [4] },
  ],
  [
    'a bomb chained in a line',
    [{ action: 1, cells: [], chain: chainedBomb }, fall],
    { fireRow: [0.5], flash: [0.2], bolt: [4.7], pop: [5.2], fall: [5.9] },
  ],
  ['a bomb chained in a crossing', [{ action: 2, row: [], col: [], chain: chainedBomb }], { fly: [0.5], pop: [2.5] }],
  ['a skipped crossing', [line, fall, { action: 'skipped', code: 2 }, fall], { fall: [1.5, 3.8] }],
])('the effects of %s play at their times', (_, steps, expected) => {
  for (const [effect, times] of Object.entries(expected)) {
    expect(timesOf(steps, effect as ReplayAct['effect']), effect).toEqual(times);
  }
});

test('a bomb with a stripe strikes by the colours that earlier rounds have left', () => {
  const steps: CandyCascadeStep[] = [
    { action: 4, candies: [[0, 0, 2, 0]] },
    {
      action: 8,
      special: bomb,
      partner: [4, 7, 2, 1],
      chain: [],
      struck: [
        [0, 0, 2],
        [0, 1, 2],
      ],
    },
  ];
  const changes = planReplay(allYellow, steps).acts.filter((act) => act.effect === 'change');
  expect(changes.map(({ candy }) => candy)).toEqual([[0, 0, 2, 2]]);
});

test('lightning runs down the left of the bomb and up its right', () => {
  const rows = [1, 3, 6, 7];
  expect(rows.map((row) => sweepDelay(bomb, [row, 5]))).toEqual([0, 0.5, 1, 1.5]);
  expect(rows.map((row) => sweepDelay(bomb, [row, 6]))).toEqual([3.5, 3, 2.5, 2]);
  expect([4, 5].map((row) => quarterDelay(bomb, [row, 6]))).toEqual([0, 0.2]);
  expect([4, 3].map((row) => quarterDelay(bomb, [row, 7]))).toEqual([0.4, 0.6]);
});
