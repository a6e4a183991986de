/*
 * Checks that `reused` keeps a separate sheet for each of two scales painted at the same size.
 */
import { expect, test } from 'vitest';
import type { Draw } from '../frames.ts';
import { surface } from '../surface.ts';
import { reused } from './combine.ts';

const SIZE = 32;

/**
 * Stripes one pixel wide turn grey at once if a coarser sheet is scaled up.
 */
const stripes: Draw = (ctx) => {
  for (let x = 0; x < SIZE; x += 2) ctx.fillRect(x, 0, 1, SIZE);
};

function painted(draw: Draw, scale: number): number[] {
  const ctx = surface(SIZE, SIZE).getContext('2d');
  ctx.scale(scale, scale);
  draw(ctx, SIZE, SIZE);
  return [...ctx.getImageData(0, 0, SIZE, 1).data];
}

test('a reused drawing stays sharp after it was painted as an icon', () => {
  const draw = reused(stripes);
  painted(draw, 0.25);
  expect(painted(draw, 1)).toEqual(painted(stripes, 1));
});
