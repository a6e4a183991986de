/*
 * Paints two round pieces of porcelain, a plate and an upturned bowl, from the middle outwards.
 * The origin is moved to the centre of the box, so ornaments are drawn once near the top and
 * repeated by turning. Most sizes are shares of the radius, while gilt lines and small dots keep
 * fixed pixel sizes. Later layers cover earlier ones, so the order of the calls matters.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clipped, filled, gleam, GOLD, linear, lined, moved, radial, shadowed } from './paint.ts';
import { circle, oval } from './shapes.ts';

const COBALT = '#1c3f9c';
const TURN = 2 * Math.PI;

/** Repeats a drawing around the origin. */
export function around(ctx: Ctx, count: number, paint: () => void): void {
  // Angles count from the first copy, not from the one before: 12 copies stand 30 degrees apart.
  for (let i = 0; i < count; i++) moved(ctx, [0, 0, (i / count) * TURN], paint);
}

export function ring(ctx: Ctx, radius: number, width: number, color: Ctx['strokeStyle']): void {
  lined(ctx, circle(0, 0, radius), color, width);
}

/**
 * The gradient spans the box around a circle of radius `r`. With a much larger `r` than the ring
 * has, only the middle colours of the gold would show.
 */
export const gilt = (ctx: Ctx, r: number): Ctx['strokeStyle'] => linear(ctx, -r, -r, r, r, GOLD);

/** Paints with the origin in the middle of the box. */
export const centred =
  (paint: (ctx: Ctx, radius: number) => void): Draw =>
  (ctx, w, h) =>
    moved(ctx, [w / 2, h / 2], () => paint(ctx, Math.min(w, h) / 2));

/** A porcelain plate with a celadon hollow, on which white beads show as well as red ones. */
export const saucer: Draw = centred((ctx, radius) => {
  const r = radius - 6;
  shadowed(ctx, 'rgba(0,0,0,0.65)', 6, 3, () =>
    filled(ctx, circle(0, 0, r), radial(ctx, 0, 0, r * 0.7, r, ['#c9d2dc', [0.4, '#ffffff'], '#dde3ea'])),
  );
  ctx.fillStyle = radial(ctx, 0, 0, 0, r * 0.78, ['#8cc8d6', [0.6, '#5596b0'], '#0f3a5c'], r * 0.2, r * 0.3);
  ctx.fill(circle(0, 0, r * 0.78));
  around(ctx, 26, () => {
    // The gradient is made inside the turned drawing, so its cobalt end points outwards in every
    // copy.
    filled(ctx, oval(0, -r * 0.885, r * 0.075, r * 0.07), linear(ctx, 0, -r * 0.97, 0, -r * 0.81, [COBALT, '#7ea2ea']));
    filled(ctx, oval(0, -r * 0.87, r * 0.02, r * 0.04), '#ffffffd0');
  });
  ring(ctx, r * 0.79, 2, gilt(ctx, r));
  ring(ctx, r - 1.5, 3.5, gilt(ctx, r));
  gleam(ctx, -r * 0.63, -r * 0.63, r * 0.3, r * 0.05, -Math.PI / 4, 0.9);
});

/** The bowl, upside down and seen from above: white porcelain with a lotus in cobalt. */
export const lid: Draw = centred((ctx, radius) => {
  const r = radius - 6;
  shadowed(ctx, 'rgba(0,0,0,0.6)', 5, 3, () => filled(ctx, circle(0, 0, r), '#fbfcff'));
  around(ctx, 12, () => {
    filled(ctx, oval(0, -r * 0.59, r * 0.115, r * 0.22), linear(ctx, 0, -r * 0.82, 0, -r * 0.36, [COBALT, '#7ea2ea']));
    filled(ctx, oval(0, -r * 0.57, r * 0.03, r * 0.14), '#ffffffb0');
    // Half of the 30 degrees between petals, which puts the dot midway between two of them. It
    // must follow the petal and change with the count of 12.
    ctx.rotate(TURN / 24);
    filled(ctx, circle(0, -r * 0.78, 2.6), COBALT);
  });
  ring(ctx, r * 0.91, r * 0.1, COBALT);
  ctx.fillStyle = '#ffffff';
  around(ctx, 36, () => ctx.fill(circle(0, -r * 0.91, 1.8)));
  ring(ctx, r - 1.5, 3, gilt(ctx, r));
  // Shades everything painted so far; the foot ring and inner flower come later and stay bright.
  clipped(ctx, circle(0, 0, r), () => {
    ctx.fillStyle = radial(ctx, 0, 0, 0, r, ['#ffffff00', [0.6, '#10204010'], '#08122c90'], -r * 0.25, -r * 0.35);
    ctx.fillRect(-r, -r, 2 * r, 2 * r);
  });
  shadowed(ctx, 'rgba(0,10,40,0.55)', 5, 3, () => ring(ctx, r * 0.3, 7, '#f4f6fb'));
  // Narrower than the white ring of 7 below it, so 2.25 pixels of white remain on either side.
  ring(ctx, r * 0.3, 2.5, gilt(ctx, r * 0.3));
  ctx.fillStyle = COBALT;
  around(ctx, 6, () => ctx.fill(oval(0, -r * 0.12, r * 0.045, r * 0.085)));
  gleam(ctx, -r * 0.42, -r * 0.52, r * 0.3, r * 0.12, -0.7, 0.75);
});
