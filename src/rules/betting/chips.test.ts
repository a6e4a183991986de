/*
 * Checks how a bet is split into chips and which picture each chip gets.
 */
import { expect, test } from 'vitest';
import { chipFrame, splitIntoChips } from './chips.ts';

test.each([
  ['is rounded to whole minimum bets', 1234, 100, [1000, 100, 100]],
  ['takes the largest chips first', 237, 1, [100, 100, 10, 10, 10, 5, 1, 1]],
  ['below the minimum is one chip', 50, 100, [50]],
  ['in a room without a minimum is one chip', 700, 0, [700]],
])('a standing bet %s', (_case, coin, minBet, chips) => {
  // 1234 / 100 rounds to 12 minimum bets, split as 10 + 1 + 1 and scaled back to 1000, 100, 100.
  expect(splitIntoChips(coin, minBet)).toEqual(chips);
});

test.each([
  [500, 100, 'Bet100_500x'],
  [50, 100, 'Bet50x'],
  [500, 30, 'Bet500x'],
  [150, 30, 'BetDefault'],
])('a chip of %i at a minimum of %i shows %s', (value, minBet, frame) => {
  // A minimum of 30 has no set, so 500 uses the shared picture and 150, not listed there, the
  // default.
  expect(chipFrame(value, minBet)).toBe(frame);
});
