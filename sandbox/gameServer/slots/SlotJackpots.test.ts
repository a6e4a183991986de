import { expect, test } from 'vitest';
import { SlotJackpots } from './SlotJackpots.ts';

const jackpots = new SlotJackpots({ stakes: [10, 100, 1000, 10_000], amounts: [1, 2, 3, 4], levels: [0, 0, 1, 2] });

test.each([
  { stake: 9, vip: 2, tier: -1 },
  { stake: 100, vip: 2, tier: 1 },
  { stake: 10_000, vip: 0, tier: 1 },
  { stake: 10_000, vip: 2, tier: 3 },
])('a stake of $stake at VIP level $vip plays for tier $tier', ({ stake, vip, tier }) => {
  expect(jackpots.tierOf(stake, vip)).toBe(tier);
});
