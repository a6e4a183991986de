import { afterEach, expect, test, vi } from 'vitest';
import {
  amount,
  flag,
  id,
  list,
  maybe,
  must,
  only,
  orElsewhere,
  readJson,
  record,
  some,
  text,
  tuple,
  unlessZero,
} from './json.ts';

const win = record({ symbol: must(id), coins: amount });
const spin = record({
  reels: must(list(text)),
  wins: some(win),
  total: amount,
  name: text,
  isOver: flag,
  balance: maybe(amount),
  series: unlessZero({ left: amount, played: amount, bet: amount }, 'left', 'played'),
  door: only(id, (door) => door <= 2),
});

const read = (body: object) => readJson(spin, { reels: ['1,2'], ...body }, 'spin');
const empty = { reels: ['1,2'], wins: [], total: 0, name: '', isOver: false, door: 0 };

const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
afterEach(() => void warn.mockClear());

test('nothing can be written in any way', () => {
  const names = ['wins', 'total', 'name', 'isOver', 'balance', 'series', 'door'];
  for (const nothing of [undefined, null, '', []]) {
    expect(read(Object.fromEntries(names.map((name) => [name, nothing])))).toEqual(empty);
  }
  expect(read({ series: { left: 0, played: '0', bet: 500 }, total: 0, isOver: 0 })).toEqual(empty);
  expect(warn).not.toHaveBeenCalled();
});

test('the field tells what a text, a number or a single entry means', () => {
  const body = { wins: { symbol: '3', coins: '500000.00' }, total: '7', name: 777, isOver: 'true', balance: '0' };
  expect(read({ ...body, reels: 5, series: { left: '2' } })).toEqual({
    reels: ['5'],
    wins: [{ symbol: 3, coins: 500_000 }],
    total: 7,
    name: '777',
    isOver: true,
    balance: 0,
    series: { left: 2, played: 0, bet: 0 },
    door: 0,
  });
  expect(['false', 'False', '0', 0, false].map((no) => read({ isOver: no }).isOver)).not.toContain(true);
  expect(readJson(tuple(id, amount), ['7001', '5.50'], 'row')).toEqual([7001, 5.5]);
});

test('what is broken costs itself and a line in the log that names it', () => {
  const wins = [{ symbol: 3 }, { coins: 5 }, 'x', { symbol: 4, coins: -1 }];
  expect(read({ wins, total: 'x', door: 3, series: 7 })).toEqual({
    ...empty,
    wins: [
      { symbol: 3, coins: 0 },
      { symbol: 4, coins: 0 },
    ],
  });
  const lines = warn.mock.calls.map(([line]) => String(line).split(' ')[1]);
  expect(lines).toEqual([
    'spin.wins.1.symbol',
    'spin.wins.2',
    'spin.wins.3.coins',
    'spin.total',
    'spin.series',
    'spin.door',
  ]);
});

test('a message without what it must have is lost', () => {
  for (const reels of [undefined, null, [], {}, [{}]]) expect(() => read({ reels })).toThrow('spin.reels');
});

test('what stands elsewhere counts only where nothing stands under the usual name', () => {
  const won = record({ coins: orElsewhere(amount, ({ win }) => win) });
  const bodies = [{ coins: 5, win: 7 }, { win: 7 }, { coins: 0, win: '7' }, { coins: null }, {}];
  expect(bodies.map((body) => won.read(body, 'win').coins)).toEqual([5, 7, 7, 0, 0]);
});
