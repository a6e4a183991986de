/*
 * Checks which doors a count of red beads opens to a win, how a round is settled, and which doors
 * a room offers.
 */
import { expect, test } from 'vitest';
import { Door, isDoorOpen, netResult, winningDoors } from './xocdia.ts';

test.each([
  [0, [Door.BON_TRANG, Door.CHAN]],
  [1, [Door.BA_TRANG_MOT_DO, Door.LE]],
  [2, [Door.CHAN]],
  [3, [Door.BA_DO_MOT_TRANG, Door.LE]],
  [4, [Door.BON_DO, Door.CHAN]],
  [5, []],
])('%i red beads win the doors %j', (result, doors) => {
  expect(winningDoors(result)).toEqual(doors);
});

test.each([
  ['a win on two doors is cut by the pay rate', { 5: 50, 1: 50 }, 4, 539],
  ['a loss is not cut', { 6: 50 }, 4, -50],
  ['losses are set off before the cut', { 3: 100, 5: 200 }, 3, 98],
  ['even against odd comes to nothing', { 5: 100, 6: 100 }, 2, 0],
  ['a part of a coin is dropped', { 5: 75 }, 0, 73],
])('%s', (_, stakes, result, net) => {
  // Object keys are strings, and a door left as one would match no winner and count as a loss.
  const bets = Object.entries(stakes).map(([door, coin]) => ({ betId: Number(door), coin }));
  // With four reds, 10 * 50 + 50 = 550, and 550 * 0.98 = 539.
  expect(netResult(bets, result, 0.98)).toBe(net);
});

test('only rules that begin with 1 open the bead doors', () => {
  // Doors 0 and 7 lie just outside the valid ids and stay closed under all rules.
  const open = (rules: string): number[] => [0, 1, 2, 3, 4, 5, 6, 7].filter((door) => isDoorOpen(door, rules));
  expect(['1,0', '0,1', ''].map(open)).toEqual([
    [1, 2, 3, 4, 5, 6],
    [5, 6],
    [5, 6],
  ]);
});
