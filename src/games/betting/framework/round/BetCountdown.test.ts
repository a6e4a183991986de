import { gsap } from 'gsap';
import { Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { GameScenePort } from '../../../../core/ports/games.ts';
import { BetCountdown } from './BetCountdown.ts';

gsap.ticker.remove(gsap.updateRoot);
AppInfo.gameMovie = {} as GameScenePort;

function pass(seconds: number): void {
  for (let step = 0; step < Math.round(seconds * 50); step++) gsap.updateRoot(gsap.globalTimeline.time() + 0.02);
}

function makeClock(): { clock: BetCountdown; seconds: number[] } {
  const seconds: number[] = [];
  const clock = new BetCountdown({ face: Texture.EMPTY, style: {}, secondsEarly: 1, onSecond: (n) => seconds.push(n) });
  clock.init();
  return { clock, seconds };
}

test('a count of 30 reports each number once, reaches 0 after 28 seconds and hides a second later', () => {
  const { clock, seconds } = makeClock();
  clock.show(30);
  pass(28.1);
  expect(seconds).toEqual(Array.from({ length: 30 }, (_, index) => 29 - index));
  expect([clock.visible, clock.textField.text]).toEqual([true, '0']);
  pass(1);
  expect(clock.visible).toBe(false);
});

test('a new count cancels the pending hide of the one before', () => {
  const { clock } = makeClock();
  clock.show(1);
  pass(0.5);
  expect(clock.textField.text).toBe('0');
  clock.show(10);
  pass(2);
  expect(clock.visible).toBe(true);
});

test('hiding lets the count run on, and stopping ends it', () => {
  const { clock, seconds } = makeClock();
  clock.show(11);
  clock.hide();
  pass(2);
  expect(clock.countDown).toBe(8);
  clock.stop();
  pass(2);
  expect([clock.countDown, seconds.at(-1)]).toEqual([0, 8]);
});
