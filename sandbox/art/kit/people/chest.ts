/*
 * Models a bare torso from solids and cuts it off straight at the belt.
 */
import type { Ctx } from '../../frames.ts';
import { clipped } from '../paint.ts';
import { Path2D } from '../shapes.ts';
import { clay, fleshOf } from './clay.ts';
import { ball, strand, swell } from './solids.ts';
import type { Solid } from './solids.ts';

/**
 * Order counts: `clay` adds a swelling to the height already formed, so the large solids must come
 * before it.
 */
const MUSCLES: readonly Solid[] = [
  ball([95, 60, 0], [62, 50, 38]),
  strand('95 66 0 56, 95 112 -4 46, 95 168 -4 52', { flat: 0.62, melt: 14 }),
  ...[-1, 1].flatMap((side) => [
    ball([95 + side * 56, 36, -6], [24, 22, 26], 14),
    swell(95 + side * 28, 58, 34, 24, 9, side * 0.12),
    ...[100, 118, 136].map((y) => swell(95 + side * 13, y, 13, 9, 4)),
    swell(95 + side * 42, 118, 9, 36, -4, -side * 0.12),
  ]),
  swell(95, 62, 5, 34, -4),
];

const DOWN_TO_BELT = new Path2D('M0 0H190V150H0z');

/** A strong man's bare chest in a box of 190 by 170, with room for a belt at 150. */
export function chest(skin: string): (ctx: Ctx) => void {
  // Formed outside the returned painter, so that `clay` can reuse its sheet while the drawing size
  // stays the same.
  const form = clay(fleshOf(skin), MUSCLES, skin);
  return (ctx) => clipped(ctx, DOWN_TO_BELT, () => form(ctx));
}
