import { expect, test, vi } from 'vitest';
import { Portal } from '../../Portal.ts';
import { bookTopUp } from '../../site/topUp.ts';
import { Wheel } from './Wheel.ts';

test('each new day and each payment bring a free turn', () => {
  vi.useFakeTimers({ now: new Date(2026, 0, 5, 23, 50) });
  const portal = new Portal(1);
  const player = portal.players.create();
  const wheel = Wheel.of(portal, player);
  const countTurns = (): number => Number(wheel.userInfo().RemainSpinCount);
  const first = countTurns();
  vi.setSystemTime(new Date(2026, 0, 6, 0, 10));
  expect([countTurns(), countTurns()]).toEqual([first + 1, first + 1]);
  bookTopUp(player, 1_000_000);
  expect(countTurns()).toBe(first + 2);
  vi.useRealTimers();
});
