import { gsap } from 'gsap';
import type { Container, FederatedPointerEvent } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { BannerCarousel } from './BannerCarousel.ts';

vi.spyOn(console, 'warn').mockReturnValue();
gsap.ticker.remove(gsap.updateRoot);
PreLoaderConfig.TimeTweenBanner = 5;
AppInfo.preLoader = { soundController: { playButtonClick: vi.fn() } } as unknown as PreLoaderPort;

let now = 0;
const wait = (seconds: number): void => {
  for (const end = now + seconds; now < end;) gsap.updateRoot((now = Math.min(end, now + 0.1)));
};

const records = [1, 2, 3].map((ID) => ({ ID, Image: '' }));
let carousel: BannerCarousel;
const page = (): number => Math.abs(carousel.getChildByLabel('strip', true)!.x) / BannerCarousel.WIDTH_MOVE;
const pointer = (x: number) =>
  ({ pointerId: 1, isPrimary: true, global: { x, y: 0 }, preventDefault() {} }) as unknown as FederatedPointerEvent;
const tap = (label: string): boolean => carousel.getChildByLabel(label, true)!.emit('pointertap', {} as never);

beforeEach(() => {
  wait(1);
  carousel = new BannerCarousel(records);
});

test('the banners turn round by themselves', () => {
  const seen: number[] = [];
  for (let i = 0; i < 4; i++) {
    wait(5.6);
    seen.push(page());
  }
  expect(seen).toEqual([1, 2, 0, 1]);
});

test('the arrows lead over both ends', () => {
  tap('_btnBack');
  wait(0.6);
  expect(page()).toBe(2);
  tap('_btnNext');
  // A second tap in the middle of a page doesn't count.
  wait(0.2);
  tap('_btnNext');
  wait(0.6);
  expect(page()).toBe(0);
});

test.each([
  [-51, 1],
  [-50, 0],
  [51, 2],
])('a swipe of %d pixels ends on page %d', (way, expected) => {
  const window = carousel.children[0] as Container;
  window.emit('pointerdown', pointer(200));
  window.emit('globalpointermove', pointer(200 + way));
  window.emit('pointerup', pointer(200 + way));
  wait(0.6);
  expect(page()).toBe(expected);
});

test.each([
  ['trembles taps', 1, true],
  ['swipes does not tap', 10, false],
])('a finger that %s the banner', (_what, step, taps) => {
  const window = carousel.children[0] as Container;
  window.emit('pointerdown', pointer(200));
  for (let move = 1; move <= 10; move++) window.emit('globalpointermove', pointer(200 + move * step));
  expect(carousel.getChildByLabel('strip', true)!.interactiveChildren).toBe(taps);
});

test('a single banner stands still', () => {
  carousel = new BannerCarousel(records.slice(0, 1));
  wait(20);
  expect([page(), carousel.getChildByLabel('_btnNext', true)]).toEqual([0, null]);
});

test('a carousel that is gone leaves no timer behind', () => {
  const before = gsap.globalTimeline.getChildren().length;
  const gone = new BannerCarousel(records);
  tap('_btnNext');
  gone.dispose();
  carousel.dispose();
  expect(gsap.globalTimeline.getChildren().length).toBeLessThan(before);
});
