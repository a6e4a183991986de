import { Container } from 'pixi.js';
import type { WebGLRenderer } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { SimulatedClock } from '../../test/SimulatedClock.ts';
import { shown } from '../net/resources/Picture.ts';
import type { Picture } from '../net/resources/Picture.ts';
import { drawAfterContextLoss, redrawAfterContextLoss } from './contextLoss.ts';
import type { Platform } from '../platform/Platform.ts';
import { usePlatform } from '../platform/Platform.ts';
import { stage } from './stage.ts';

test('when the graphics context is lost twice in a row, drawings wait for the pictures of the second time', async () => {
  const canvas = Object.assign(new EventTarget(), { style: {}, getBoundingClientRect() {} });
  const texture = { resetState: vi.fn(), initSource: vi.fn() };
  const renderer = { canvas, texture, context: { isLost: false } } as unknown as WebGLRenderer;
  stage.renderer = renderer;
  const decoded: (() => void)[] = [];
  const lose = (): Promise<void> => new Promise((resolve) => decoded.push(resolve));
  shown.add({ isLoaded: true, lose } as unknown as Picture);
  redrawAfterContextLoss(renderer, new Container());

  canvas.dispatchEvent(new Event('webglcontextrestored'));
  canvas.dispatchEvent(new Event('webglcontextrestored'));
  const draw = vi.fn();
  expect(drawAfterContextLoss(draw)).toBe(true);
  const drawnAfter = async (time: number): Promise<number> => {
    decoded[time]!();
    await new Promise((resolve) => setTimeout(resolve));
    return draw.mock.calls.length;
  };
  expect([await drawnAfter(0), await drawnAfter(1)]).toEqual([0, 1]);
});

test('a graphics context that stays away while the page is in view leads to a new page', async () => {
  const clock = new SimulatedClock();
  const [reload, context, canvas] = [vi.fn(), { isLost: true }, new EventTarget()];
  vi.stubGlobal('location', { protocol: 'file:', reload });
  usePlatform({ showSpinner() {}, hideSpinner() {} } as unknown as Platform);
  const texture = { resetState() {}, initSource() {} };
  redrawAfterContextLoss({ canvas, context, texture } as unknown as WebGLRenderer, new Container());
  const reloadsAfter = async (seconds: number): Promise<number> => {
    for (; seconds > 0; seconds--) clock.advance(1);
    await new Promise((resolve) => setTimeout(resolve));
    return reload.mock.calls.length;
  };
  canvas.dispatchEvent(new Event('webglcontextlost'));
  clock.stall(600);
  expect(await reloadsAfter(20)).toBe(0);
  canvas.dispatchEvent(new Event('webglcontextrestored'));
  canvas.dispatchEvent(new Event('webglcontextlost'));
  expect([await reloadsAfter(20), await reloadsAfter(20)]).toEqual([0, 1]);
});
