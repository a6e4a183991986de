import { gsap } from 'gsap';
import { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { BetChip } from './BetChip.ts';

gsap.ticker.remove(gsap.updateRoot);
const pass = (seconds: number): void => gsap.updateRoot(gsap.globalTimeline.time() + seconds);

function send(x: number, onArrive?: () => void): BetChip {
  const chip = new BetChip(1, 1, () => Texture.EMPTY);
  chip.fly({ to: { x, y: 0 }, seconds: 1, ease: 'none' }, onArrive);
  return chip;
}

test('chips that take off together each fly their own way, and a later one keeps its own time', () => {
  const together = [send(100), send(200)];
  pass(0.5);
  const later = send(100);
  pass(0.25);
  expect([...together, later].map(({ x }) => Math.round(x))).toEqual([75, 150, 25]);
});

test('a chip that is stopped or destroyed never arrives, while the others do', () => {
  const arrivals = [vi.fn(), vi.fn(), vi.fn()];
  const [stopped, destroyed] = arrivals.map((onArrive) => send(100, onArrive));
  pass(0.5);
  stopped!.stopFlight();
  destroyed!.destroy();
  pass(1);
  expect(arrivals.map(({ mock }) => mock.calls.length)).toEqual([0, 0, 1]);
  expect(stopped!.x).toBeCloseTo(50);
});
