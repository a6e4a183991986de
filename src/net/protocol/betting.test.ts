import { expect, test, vi } from 'vitest';
import { readEndString, standingBets } from './betting.ts';
import { readJson, writeJson } from './json.ts';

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

test('standing bets are listed by user and leave out what is broken', () => {
  const bets = [{ cid: '5', bco: '100' }, { cid: 5 }, { cid: 5, bco: -1 }, null];
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const sent = [{ uid: '12', cif: bets }, { cif: bets }, 3];
  const read = readJson(standingBets, sent, 'cif');
  warn.mockRestore();
  expect(read).toEqual([{ userId: 12, betId: 5, coin: 100 }]);
  expect(writeJson(standingBets, [...read, { userId: 12, betId: 6, coin: 7 }])).toEqual([
    {
      uid: 12,
      cif: [
        { cid: 5, bco: 100 },
        { cid: 6, bco: 7 },
      ],
    },
  ]);
});
