import { expect, test } from 'vitest';
import { readBalances, readEndString, readStandingBets } from './betting.ts';

test('an end string is cut into fields and records, without the records that are broken', () => {
  const { fields, records } = readEndString('12,0,300,0,5:1000@6:200|7,0,-50,0|8,0,0,0,|x,0,1|9,0,#3,6#3#77');
  expect(fields.slice(1)).toEqual(['3,6', '3', '77']);
  expect(records).toEqual([
    {
      userId: 12,
      net: 300,
      bets: [
        ['5', '1000'],
        ['6', '200'],
      ],
    },
    { userId: 7, net: -50 },
    { userId: 8, net: 0, bets: [] },
  ]);
});

test('lists take numbers as text and leave out entries that are broken', () => {
  const bets = [{ cid: '5', bco: '100' }, { cid: 5 }, { cid: 5, bco: -1 }, null];
  expect(readStandingBets({ cif: [{ uid: '12', cif: bets }, { cif: bets }, 3] })).toEqual([
    { userId: 12, betId: 5, coin: 100 },
  ]);
  expect(readBalances([[1, 5, 0], ['2', null, '70'], [3, 1], 'x'])).toEqual([
    [1, 5, 0],
    [2, 0, 70],
  ]);
});
