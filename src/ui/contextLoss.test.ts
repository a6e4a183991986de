import { Container } from 'pixi.js';
import type { WebGLRenderer } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { EnterFrameInfo } from '../core/frames.ts';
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
  const [reload, context] = [vi.fn(), { isLost: true }];
  vi.stubGlobal('location', { protocol: 'file:', reload });
  usePlatform({ showSpinner() {}, hideSpinner() {} } as unknown as Platform);
  redrawAfterContextLoss({ canvas: new EventTarget(), context } as unknown as WebGLRenderer, new Container());
  const reloadsAfter = async (frames: number): Promise<number> => {
    for (; frames > 0; frames--) for (const run of EnterFrameInfo.listEnterFrameFunc) run();
    await new Promise((resolve) => setTimeout(resolve));
    return reload.mock.calls.length;
  };
  expect(await reloadsAfter(600)).toBe(0);
  context.isLost = false;
  expect(await reloadsAfter(600)).toBe(0);
  context.isLost = true;
  expect([await reloadsAfter(600), await reloadsAfter(600)]).toEqual([0, 1]);
});
