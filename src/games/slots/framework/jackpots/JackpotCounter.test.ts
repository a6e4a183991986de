import { gsap } from 'gsap';
import { beforeEach, expect, test } from 'vitest';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { JackpotCounter } from './JackpotCounter.ts';

gsap.ticker.remove(gsap.updateRoot);
let now = gsap.globalTimeline.time();
const pass = (seconds: number): void => gsap.updateRoot((now += seconds));

beforeEach(() => {
  Object.assign(PreLoaderConfig, {
    MoneyRate: 1000,
    ConfigEffect: { tweenCoinJackpot: true },
    TweenTextCoinToJackpot: 100,
    TimingTweenTextCoinInJackpot: 4,
    TimingTweenTheFirstTextCoinInJackpot: 2,
  });
});

test("a jackpot grows by the configured number of the server's coins a second, and restarts when it has been won", () => {
  const shown: number[] = [];
  const counter = new JackpotCounter((amount) => shown.push(amount));

  counter.tweenTextCoin(10_000);
  pass(2);
  expect(counter.shown).toBe(9_900_000);
  pass(2);
  expect(counter.shown).toBeCloseTo(9_950_000);
  pass(2);
  expect(counter.shown).toBe(10_000_000);

  counter.tweenTextCoin(10_050);
  pass(2);
  expect(counter.shown).toBe(10_050_000);

  counter.tweenTextCoin(5_000);
  pass(1);
  expect(counter.shown).toBeCloseTo(7_475_000);
  pass(1);
  expect(shown.at(-1)).toBe(4_900_000);
  pass(4);
  expect(counter.shown).toBe(5_000_000);
});

test('a jackpot that is won during its first count is counted to its new start', () => {
  const counter = new JackpotCounter(() => {});
  counter.tweenTextCoin(10_000);
  pass(1);
  counter.tweenTextCoin(1_000);
  pass(1);
  expect(counter.shown).toBe(900_000);
  pass(4);
  expect(counter.shown).toBe(1_000_000);
});
