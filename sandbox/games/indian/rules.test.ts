/*
 * Checks the rules on a fixed board and on dealt ones. Seeded random numbers make each run repeat
 * the same deals.
 */
import { expect, test } from 'vitest';
import { boardFromTexts } from '../../../src/rules/slots/board.ts';
import { Random } from '../../Random.ts';
import { choices } from './pays.ts';
import { rules } from './rules.ts';

const player = { bonusPoints: 0, bonusCoins: 0 };

test.each([
  { ddc: 1, bm: 20, wcoin: 2 * 4 * 20 },
  { ddc: 2, bm: 60, wcoin: 4 * 4 * 20 },
  { ddc: 4, bm: 300, wcoin: 4 * 10 * 20 },
])('with $ddc columns only the ways that count are paid', ({ ddc, bm, wcoin }) => {
  // Each string is a reel from top to bottom. With one column, reel 1 gives two nines, and the
  // middle row adds the wild and a nine: 2 ways × 4 × level 20.
  const board = boardFromTexts(['9,9,5', '9,1,11', '12,9,13', '9,14,10', '9,13,9']);
  expect(rules.read(board, { bm, ddc }, player, new Random(1)).wins).toEqual([{ sbid: 9, wcoin }]);
});

// Five columns are left out: no cell is then uncounted, so 'scatter outside' can't occur.
test.each(choices.slice(0, -1))('every case can be dealt with $line columns', ({ line, value }) => {
  const random = new Random(1);
  const request = { bm: 20 * value, ddc: line };
  const missing = Object.entries(rules.cases).filter(([, wanted]) => {
    for (let deals = 0; deals < 20_000; deals++) {
      const outcome = rules.read(wanted.deal?.(random) ?? rules.deal(random, player, request), request, player, random);
      if (wanted.fits(outcome, outcome.wins.reduce((sum, { wcoin }) => sum + wcoin, 0) / request.bm)) return false;
    }
    return true;
  });
  expect(missing.map(([name]) => name)).toEqual([]);
});
