import { expect, test } from 'vitest';
import { SimulatedClock } from '../../../test/SimulatedClock.ts';
import { AppInfo } from '../../core/AppInfo.ts';
import { asOf } from '../../core/clock.ts';
import { Countdown } from '../../core/Countdown.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { RoundStarts } from './RoundStarts.ts';

const ROUND = 30;

test('a round that has begun while the phone slept shows the seconds that are really left', () => {
  AppInfo.preLoader = {} as PreLoaderPort;
  const clock = new SimulatedClock();
  const starts = new RoundStarts();
  let shown = 0;
  const countdown = new Countdown((left) => (shown = left));
  const start = (): void => {
    starts.onMessage();
    asOf(starts.next(), () => countdown.start(20));
    clock.advance(0.05);
  };
  const pass = (seconds: number): void => {
    for (const end = clock.time + seconds; clock.time < end;) clock.advance(0.05);
  };
  pass(1);
  start();
  pass(ROUND);
  start();
  expect(shown).toBe(20);
  pass(25);
  clock.stall(17);
  start();
  expect(shown).toBe(8);
  // Two starts have waited.
  clock.stall(2 * ROUND);
  start();
  start();
  expect(shown).toBe(8);
});
