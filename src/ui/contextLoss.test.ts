import { Container } from 'pixi.js';
import type { WebGLRenderer } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { shown } from '../net/resources/Picture.ts';
import type { Picture } from '../net/resources/Picture.ts';
import { drawAfterContextLoss, redrawAfterContextLoss } from './contextLoss.ts';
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
