import { beforeEach, expect, test } from 'vitest';
import { SimulatedClock } from '../../../test/SimulatedClock.ts';
import { NewsAge } from './NewsAge.ts';

const clock = new SimulatedClock();
let age: NewsAge;
beforeEach(() => {
  age = new NewsAge();
});

/** Asks, and gets the answer when the time has passed. Returns when it has asked. */
function ask(pass: () => void): number {
  const askedAt = clock.time;
  age.onQuestion();
  pass();
  age.onAnswer();
  return askedAt;
}

test('an answer belongs to its question, and news is as old as the answer was, also if the phone slept meanwhile', () => {
  clock.advance(5);
  const askedAt = ask(() => clock.stall(10));
  expect(age.sentAt).toBeCloseTo(askedAt);
  for (let frame = 0; frame < 20; frame++) clock.advance(0.1);
  expect(age.sentAt).toBeCloseTo(askedAt + 2);
  clock.stall(1);
  expect(age.sentAt).toBeCloseTo(askedAt + 2);
});

test('an answer that waited while the phone slept belongs to its question also if another was asked since', () => {
  clock.advance(5);
  const askedAt = ask(() => {
    clock.stall(100);
    age.onQuestion();
  });
  expect(age.sentAt).toBeCloseTo(askedAt);
});

test("a question that the server skips doesn't make all later answers old", () => {
  age.onQuestion();
  ask(() => clock.advance(1));
  for (let second = 0; second < 70; second++) clock.advance(1);
  const askedAt = ask(() => clock.advance(2));
  expect(age.sentAt).toBeCloseTo(askedAt);
});
