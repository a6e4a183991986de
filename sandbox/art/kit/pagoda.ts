/*
 * Paints an evening yard with a tiered tower at either side. The painter lays down sky, stars and
 * lamplight, then the towers, and a haze over their feet at the end. Each tower stacks its storeys
 * from the ground up and sets a roof on every one, using the same roof painter that is exported
 * for use elsewhere.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { placed } from './combine.ts';
import { clipped, filled, GOLD, linear, shadowed } from './paint.ts';
import type { Stops } from './paint.ts';
import { lightAt, stars, wash } from './scenery.ts';
import { Path2D, rounded } from './shapes.ts';

/** A tiled roof with upturned eaves. */
export const roof =
  (color: Color): Draw =>
  (ctx, w, h) => {
    const base = colorOf(color);
    // The upturned corners take a fifth of the width, but no more than 110, which is reached at a
    // width of 550.
    const eave = Math.min(w * 0.2, 110);
    const shape = new Path2D(
      `M4 ${h * 0.4}Q${eave * 0.9} ${h * 0.66} ${eave} 5H${w - eave}Q${w - eave * 0.9} ${h * 0.66} ${w - 4} ${h * 0.4}` +
        `Q${w - 12} ${h - 6} ${w - eave} ${h - 6}H${eave}Q12 ${h - 6} 4 ${h * 0.4}z`,
    );
    shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 3, () =>
      filled(ctx, shape, linear(ctx, 0, 0, 0, h, [dark(base, 0.45), light(base, 0.15), dark(base, 0.3)])),
    );
    clipped(ctx, shape, () => {
      // Starting at the remainder puts one row of tiles exactly on the middle, so the pattern is
      // even on both sides.
      for (let x = (w / 2) % 18; x < w; x += 18) {
        ctx.fillStyle = linear(ctx, x - 9, 0, x + 9, 0, [
          'rgba(0,0,0,0.4)',
          'rgba(255,255,255,0.18)',
          'rgba(0,0,0,0.4)',
        ]);
        ctx.fillRect(x - 9, 0, 18, h);
      }
    });
    ctx.strokeStyle = linear(ctx, 0, 0, 0, h, GOLD);
    ctx.lineWidth = 5;
    ctx.lineJoin = 'round';
    ctx.stroke(shape);
  };

/** A tower of roofs and lit windows that stands on (x, y). */
function pagoda(ctx: Ctx, x: number, y: number, { walls, tiles, lamps }: YardLook): void {
  const wall = colorOf(walls);
  // These sizes don't scale with the picture. With its spire of 90 a tower is 4 * 132 + 90 = 618
  // high.
  const [width, storey, floors] = [216, 132, 4];
  // Going upwards matters: each wall reaches 6.6 below its storey and so covers the ridge of the
  // roof beneath.
  for (let floor = 0; floor < floors; floor++) {
    const wide = width * (1 - floor * 0.13);
    const top = y - (floor + 1) * storey;
    const inner = wide * 0.6;
    ctx.fillStyle = linear(ctx, x - inner / 2, 0, x + inner / 2, 0, [
      dark(wall, 0.4),
      light(wall, 0.08),
      dark(wall, 0.6),
    ]);
    ctx.fillRect(x - inner / 2, top + storey * 0.3, inner, storey * 0.75);
    lightAt(ctx, x, top + storey * 0.7, inner * 0.6, storey * 0.45, lamps, 0.4);
    ctx.fillStyle = linear(ctx, 0, top + storey * 0.5, 0, top + storey * 0.9, [light(lamps, 0.5), lamps]);
    for (const at of [-0.32, 0, 0.32])
      ctx.fill(rounded(x + at * inner - inner * 0.1, top + storey * 0.52, inner * 0.2, storey * 0.38, inner * 0.05));
    // Painted after the wall, whose upper edge it hides; the windows begin lower than the roof
    // ends.
    placed(x - wide / 2, top, wide, storey * 0.46, roof(tiles))(ctx, 0, 0);
  }
  const tip = y - floors * storey;
  filled(ctx, `M${x} ${tip - 90}L${x + 9} ${tip + 4}H${x - 9}z`, linear(ctx, 0, tip - 90, 0, tip, GOLD));
}

export interface YardLook {
  sky: Stops;
  haze: string;
  lamps: string;
  walls: Color;
  tiles: Color;
}

/** Pagodas on both sides of a temple's yard in the evening. The middle stays calm, as reels stand there. */
export const templeYard =
  (look: YardLook): Draw =>
  (ctx, w, h) => {
    wash(ctx, w, h, look.sky);
    stars(ctx, w, h * 0.3, 60, 4);
    lightAt(ctx, w / 2, h * 0.62, w * 0.62, h * 0.5, look.lamps, 0.5);
    // The lowest roof is 216 wide around x = 44, so it runs 64 out of the picture and 152 into it.
    for (const x of [44, w - 44]) pagoda(ctx, x, h * 0.86, look);
    // Both stops share one colour and differ only in opacity, so the haze thickens towards the
    // towers' feet without a visible upper edge.
    ctx.fillStyle = linear(ctx, 0, h * 0.6, 0, h * 0.86, [clear(look.haze, 0), clear(look.haze, 0.6)]);
    ctx.fillRect(0, h * 0.6, w, h * 0.26);
  };
