import { expect, test } from 'vitest';
import { shownTexts } from '../../../../../test/benchParts.ts';
import { TABLES, TienLenBench } from '../../../../../test/tienLenBench.ts';
import type { TienLenSeat } from './TienLenSeat.ts';

test('what a player has won goes with them, before somebody else sits down', async () => {
  const bench = new TienLenBench();
  await bench.sitAt(TABLES.cheap);
  const seat = bench.find('seat2') as TienLenSeat;
  seat.showCoinWin(77_000);
  expect(shownTexts(seat)).toContain('+77.000');
  seat.reset();
  expect(shownTexts(seat)).not.toContain('+77.000');
  expect(bench.end()).toEqual([]);
});
