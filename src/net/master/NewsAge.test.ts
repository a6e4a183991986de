import { expect, test } from 'vitest';
import { SimulatedClock } from '../../../test/SimulatedClock.ts';
import { NewsAge } from './NewsAge.ts';

test('an answer belongs to its question, and news is as old as the answer was, also if the phone slept meanwhile', () => {
  const clock = new SimulatedClock();
  const age = new NewsAge();
  clock.advance(5);
  const askedAt = clock.time;
  age.onQuestion();
  clock.stall(10);
  age.onAnswer();
  expect(age.sentAt).toBeCloseTo(askedAt);
  for (let frame = 0; frame < 20; frame++) clock.advance(0.1);
  expect(age.sentAt).toBeCloseTo(askedAt + 2);
  clock.stall(1);
  expect(age.sentAt).toBeCloseTo(askedAt + 2);
});

test("a question that the server skips doesn't make all later answers old", () => {
  const clock = new SimulatedClock();
  const age = new NewsAge();
  age.onQuestion();
  age.onQuestion();
  clock.advance(1);
  age.onAnswer();
  clock.advance(70);
  const askedAt = clock.time;
  age.onQuestion();
  clock.advance(2);
  age.onAnswer();
  expect(age.sentAt).toBeCloseTo(askedAt);
});
