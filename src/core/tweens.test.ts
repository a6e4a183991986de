import { gsap } from 'gsap';
import { expect, test } from 'vitest';
import { stopTweensOf } from './tweens.ts';

test('a tween that is stopped before its first frame leaves the clock, and others lose only the property', () => {
  gsap.ticker.remove(gsap.updateRoot);
  const target = { x: 0, alpha: 0, parent: null };
  gsap.to(target, { x: 10, duration: 1, ease: 'none' });
  gsap.to(target, { x: 10, alpha: 1, duration: 1, ease: 'none' });
  gsap.fromTo(target, { x: 0 }, { x: 10, duration: 1, delay: 0.1 });
  stopTweensOf(target, 'x');
  const pair = [{ x: 0 }, { x: 0 }];
  gsap.to(pair, { x: 10, duration: 1 });
  for (const one of pair) stopTweensOf(one);
  const start = gsap.globalTimeline.time();
  gsap.updateRoot(start + 0.5);
  expect(target).toMatchObject({ x: 0, alpha: 0.5 });
  gsap.updateRoot(start + 2);
  expect(gsap.globalTimeline.getChildren()).toEqual([]);
});
