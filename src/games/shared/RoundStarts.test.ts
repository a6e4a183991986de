import { expect, test } from 'vitest';
import { SimulatedClock } from '../../../test/SimulatedClock.ts';
import { AppInfo } from '../../core/AppInfo.ts';
import { asOf, noticeSleep } from '../../core/clock.ts';
import { Countdown } from '../../core/Countdown.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { RoundStarts } from './RoundStarts.ts';

const ROUND = 30;

/** At a table whose rounds are known, right after the start of one. */
function playing() {
  AppInfo.preLoader = {} as PreLoaderPort;
  const clock = new SimulatedClock();
  const starts = new RoundStarts();
  let shown = 0;
  const countdown = new Countdown((left) => (shown = left));
  const hear = (): void => {
    noticeSleep();
    starts.onMessage();
  };
  const start = (): number => {
    hear();
    asOf(starts.next(), () => countdown.start(20));
    clock.advance(0.05);
    return shown;
  };
  const pass = (seconds: number): void => {
    for (const end = clock.time + seconds; clock.time < end;) clock.advance(0.05);
  };
  pass(1);
  start();
  pass(ROUND);
  expect(start()).toBe(20);
  return { clock, hear, start, pass };
}

test('a round that has begun while the phone slept shows the seconds that are really left', () => {
  const { clock, start, pass } = playing();
  pass(25);
  clock.stall(17);
  expect(start()).toBe(8);
  // Two starts have waited.
  clock.stall(2 * ROUND);
  start();
  expect(start()).toBe(8);
});

test('rounds that begin after a sleep in which some were missed last their whole time', () => {
  const { clock, hear, start, pass } = playing();
  clock.stall(5 * ROUND);
  // Other news had waited.
  hear();
  pass(15);
  expect(start()).toBe(20);
  pass(ROUND);
  expect(start()).toBe(20);
});
