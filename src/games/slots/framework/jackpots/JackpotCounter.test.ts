import { gsap } from 'gsap';
import { expect, test } from 'vitest';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { JackpotCounter } from './JackpotCounter.ts';

test('a jackpot grows by the configured shown coins a second at any money rate, and restarts when it has been won', () => {
  gsap.ticker.remove(gsap.updateRoot);
  let now = gsap.globalTimeline.time();
  const pass = (seconds: number): void => gsap.updateRoot((now += seconds));
  AppInfo.gameMovie = { gameBoard: { setBetRate: (amount: number) => amount * 2 } } as never;
  Object.assign(PreLoaderConfig, {
    ConfigEffect: { tweenCoinJackpot: true },
    TweenTextCoinToJackpot: 100,
    TimingTweenTextCoinInJackpot: 4,
    TimingTweenTheFirstTextCoinInJackpot: 2,
  });
  const shown: number[] = [];
  const counter = new JackpotCounter((amount) => shown.push(amount));

  counter.tweenTextCoin(10_000);
  pass(2.1);
  expect(counter.shown).toBe(19_800);
  pass(4);
  expect(counter.shown).toBeCloseTo(19_900, -1);
  pass(4);
  expect(counter.shown).toBe(20_000);

  counter.tweenTextCoin(10_050);
  pass(2);
  expect(counter.shown).toBe(20_050);

  counter.tweenTextCoin(5_000);
  pass(1);
  expect(counter.shown).toBeCloseTo(14_925, -2);
  pass(1.1);
  expect(shown.at(-1)).toBe(9_800);
  pass(8);
  expect(counter.shown).toBe(10_000);
});
