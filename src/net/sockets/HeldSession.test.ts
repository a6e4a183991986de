import { expect, test } from 'vitest';
import { passFrame, useClock } from '../../core/clock.ts';
import { HeldSession } from './HeldSession.ts';

test('whoever was in is asked for again while a server may hold the lost connection for half a minute', () => {
  let time = 0;
  useClock(() => time);
  const session = new HeldSession();
  session.begin();
  const isTriedAgain = [0, 29, 31].map((seconds) => {
    time = seconds;
    passFrame();
    return session.isTriedAgain();
  });
  expect(isTriedAgain).toEqual([true, true, false]);
});
