import { gsap } from 'gsap';
import { expect, test, vi } from 'vitest';
import { passFrame, useClock } from '../src/core/clock.ts';
import { installScene } from './sceneScript.ts';
import type { SceneScript } from './sceneScript.ts';

declare const sceneScript: SceneScript;

test('a new speed moves no animation from its place', () => {
  vi.stubGlobal('gsap', gsap);
  vi.stubGlobal('addEventListener', () => {});
  installScene();
  let time = gsap.ticker.time + 5;
  useClock(() => time);
  passFrame();
  const door = { x: 0 };
  gsap.to(door, { x: 100, duration: 100, ease: 'none' });
  const places = [6, 1, 6].map((speed) => {
    sceneScript.playAt(speed);
    passFrame();
    time += 1;
    passFrame();
    return door.x;
  });
  expect(places).toEqual([6, 7, 13].map((x) => expect.closeTo(x)));
});
