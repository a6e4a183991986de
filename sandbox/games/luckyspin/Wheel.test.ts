/*
 * Checks how a wheel's turns grow with a new day and with payments, on a faked clock.
 */
import { expect, test, vi } from 'vitest';
import { Portal } from '../../Portal.ts';
import { bookTopUp } from '../../site/topUp.ts';
import { Wheel } from './Wheel.ts';

test('each new day brings a free turn, and a payment as many as the table promises', () => {
  // Must come before `Wheel.of`, as a new wheel notes the current day.
  vi.useFakeTimers({ now: new Date(2026, 0, 5, 23, 50) });
  const portal = new Portal(1);
  const player = portal.players.create();
  const wheel = Wheel.of(portal, player);
  const countTurns = (): number => Number(wheel.userInfo().RemainSpinCount);
  const first = countTurns();
  vi.setSystemTime(new Date(2026, 0, 6, 0, 10));
  // The second look on the same day adds nothing.
  expect([countTurns(), countTurns()]).toEqual([first + 1, first + 1]);
  bookTopUp(player, 1_000_000);
  expect(countTurns()).toBe(first + 2);
  bookTopUp(player, 50_000_000);
  // One daily turn, 1 from the first payment and 25 from the second.
  expect(countTurns()).toBe(first + 27);
  vi.useRealTimers();
});
