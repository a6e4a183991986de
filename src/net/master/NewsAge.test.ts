import { expect, test } from 'vitest';
import { SimulatedClock } from '../../../test/SimulatedClock.ts';
import { NewsAge } from './NewsAge.ts';

const clock = new SimulatedClock();

test('an answer belongs to its question, and later news is neither older nor from the future', () => {
  const age = new NewsAge();
  age.onLogin();
  clock.advance(0.1);
  age.onAnswer();

  clock.stall(5);
  const askedAt = clock.time;
  age.onQuestion();
  clock.stall(0.1);
  age.onAnswer();
  expect(age.sentAt).toBeCloseTo(askedAt);
  clock.advance(0.1);
  expect(age.sentAt).toBeCloseTo(askedAt);
  clock.advance(0.2);
  clock.advance(0.2);
  expect(age.sentAt).toBeLessThanOrEqual(clock.time);
});
