/*
 * Checks the slot rules by calling deal directly, without a table or a room.
 */
import { expect, test } from 'vitest';
import { ListLine } from '../../../src/rules/mini/slotLines.ts';
import { Random } from '../../Random.ts';
import { LINE_WIN, slotRules } from './server.ts';

const request = { bet: 100, listLineBet: ListLine.map(({ id }) => id) };

test('each win type can be ordered for the middle row', () => {
  const orders = ['nothing', 'kWildK', ...[1, 2, 3, 4, 5, 6, 7, 8].map((type) => `type${type}`)];
  const wins = orders.map((order) => slotRules.deal(request, new Random(1), order).shown.listResult?.[0]);
  // Ten orders meet ten values: 0 for nothing, WinType1 for kWildK, then the eight types in the
  // order in which LINE_WIN lists them.
  expect(wins).toEqual([0, LINE_WIN.WinType1, ...Object.values(LINE_WIN)]);
});

test('the lines pay back about 94 % of the stakes', () => {
  const random = new Random(7);
  const spins = 20_000;
  let won = 0;
  for (let i = 0; i < spins; i++) won += slotRules.deal(request, random, undefined).times;
  // One digit means a tolerance of 0.05, so a result between 0.894 and 0.994 passes.
  expect(won / (spins * request.listLineBet.length)).toBeCloseTo(0.944, 1);
});
