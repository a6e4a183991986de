/*
 * Paints sea-floor growth and rock as recipes that hand `relief` its settings and a paint
 * function, which supplies the flat colours and lines. Each recipe builds its generator from the
 * seed inside the paint function, so a repainting starts the sequence afresh. The order of the
 * `random()` calls is therefore part of the look: one call more or fewer shifts the numbers for
 * all that follows. Where lines or blots run past an outline, the outline serves as a clip.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light, mix } from './color.ts';
import { chance } from './noise.ts';
import { clipped, filled, linear, radial } from './paint.ts';
import { relief } from './relief.ts';
import { circle, oval, Path2D } from './shapes.ts';

/** Corals stand on the lower edge of their box. */

/** A dome with winding grooves. */
export const brainCoral = (color: string, seed = 1): Draw =>
  relief({ round: 34, shine: 0.3, carve: 5, polish: 12 }, (ctx, w, h) => {
    const random = chance(seed);
    const dome = `M0 ${h}C${-w * 0.02} ${h * 0.3} ${w * 0.26} 2 ${w / 2} 2C${w * 0.76} 2 ${w * 1.02} ${h * 0.34} ${w} ${h}z`;
    filled(ctx, dome, linear(ctx, 0, 0, 0, h, [light(color, 0.2), color, dark(color, 0.35)]));
    clipped(ctx, dome, () => {
      ctx.strokeStyle = dark(color, 0.42);
      ctx.lineWidth = Math.max(2, w * 0.022);
      ctx.lineCap = 'round';
      const step = w * 0.085;
      // The grooves start one step outside the box and end beyond it, so their ends never show in
      // the dome. Each point moves up or down by at most 0.75 of a step, so neighbouring grooves
      // may touch: at w = 200 the step is 17 and the shift up to 12.75.
      for (let y = step; y < h + step; y += step) {
        ctx.beginPath();
        for (let x = -step; x < w + step; x += step / 2) ctx.lineTo(x, y + (random() - 0.5) * step * 1.5);
        ctx.stroke();
      }
    });
  });

/** A cluster of tubes with dark mouths. */
export const tubeCoral = (color: string, seed = 1): Draw =>
  relief({ round: 9, shine: 0.35, carve: 1.5 }, (ctx, w, h) => {
    const random = chance(seed);
    // The distance from the middle index lowers the outer tubes: tube 4 begins at 0.06 to 0.26 of
    // the height, tubes 0 and 8 at 0.36 to 0.56. Sorting by `top` paints the tall ones first, so
    // the short ones stand in front.
    const tubes = Array.from({ length: 9 }, (_, i) => ({
      x: w * (0.12 + (i / 8) * 0.76),
      top: h * (0.06 + Math.abs(i - 4) * 0.075 + random() * 0.2),
      r: w * (0.055 + random() * 0.035),
    })).toSorted((a, b) => a.top - b.top);
    for (const { x, top, r } of tubes) {
      // The foot lies half as far from the middle as the mouth, which makes the tubes spread from
      // a common base: a mouth at 0.12 w has its foot at 0.31 w.
      const foot = w / 2 + (x - w / 2) * 0.5;
      const tube = `M${x - r} ${top}C${x - r} ${h * 0.6} ${foot - r * 0.8} ${h * 0.7} ${foot - r * 0.7} ${h}H${foot + r * 0.7}C${foot + r * 0.8} ${h * 0.7} ${x + r} ${h * 0.6} ${x + r} ${top}z`;
      filled(ctx, tube, linear(ctx, 0, top, 0, h, [light(color, 0.3), color, dark(color, 0.5)]));
      filled(ctx, oval(x, top, r * 1.12, r * 0.55), light(color, 0.55));
      filled(ctx, oval(x, top, r * 0.74, r * 0.33), dark(color, 0.7));
    }
  });

/**
 * Strokes one limb and then calls itself for two thinner ones from its end. The width is the only
 * brake: it shrinks by 0.72 each time, and a limb under 4 is still drawn but has no children. A
 * start width of 8 gives 8, 5.76, 4.15 and 2.99, so 15 limbs; a wider start adds levels, and each
 * level doubles the limbs.
 */
function branch(ctx: Ctx, x: number, y: number, long: number, angle: number, wide: number, random: () => number): void {
  const bend = angle + (random() - 0.5) * 0.4;
  const [ex, ey] = [x + Math.cos(bend) * long, y + Math.sin(bend) * long];
  ctx.lineWidth = wide;
  ctx.beginPath();
  ctx.moveTo(x, y);
  // The control point keeps to the old angle while the end uses the bent one, so the limb leaves
  // in the given direction and curves afterwards.
  ctx.quadraticCurveTo(x + Math.cos(angle) * long * 0.5, y + Math.sin(angle) * long * 0.5, ex, ey);
  ctx.stroke();
  if (wide < 4) return;
  for (const side of [-1, 1])
    branch(ctx, ex, ey, long * (0.68 + random() * 0.2), bend + side * (0.28 + random() * 0.4), wide * 0.72, random);
}

/** A tree of branches with light tips. */
export const branchCoral = (color: string, seed = 1): Draw =>
  relief({ round: 5, shine: 0.4, carve: 0.8 }, (ctx, w, h) => {
    const random = chance(seed);
    ctx.lineCap = 'round';
    ctx.strokeStyle = linear(ctx, 0, 0, 0, h, [light(color, 0.6), [0.35, color], dark(color, 0.4)]);
    for (const lean of [-0.55, -0.1, 0.4])
      branch(
        ctx,
        w / 2 + lean * w * 0.1,
        h,
        Math.min(h * 0.26, w * 0.185),
        -Math.PI / 2 + lean,
        Math.max(8, w * 0.075),
        random,
      );
  });

/** A flat fan with a fine net. */
export const fanCoral = (color: string, seed = 1): Draw =>
  relief({ round: 5, shine: 0.2, carve: 3 }, (ctx, w, h) => {
    const random = chance(seed);
    const shape = new Path2D();
    // The rim runs from right to left over the top, stopping 0.04 of a half turn short of level at
    // both ends. The sine varies its radius between 0.86 and 1, and the seed shifts where the
    // bumps fall.
    for (let i = 0; i <= 30; i++) {
      const a = -Math.PI * (0.04 + (0.92 * i) / 30);
      const r = 0.93 + 0.07 * Math.sin(i * 2.3 + seed);
      shape.lineTo(w / 2 + Math.cos(a) * w * 0.49 * r, h * 0.9 + Math.sin(a) * h * 0.88 * r);
    }
    shape.lineTo(w / 2, h);
    shape.closePath();
    filled(ctx, shape, radial(ctx, w / 2, h, 0, h, [dark(color, 0.35), color, light(color, 0.4)]));
    clipped(ctx, shape, () => {
      ctx.strokeStyle = dark(color, 0.45);
      ctx.lineWidth = Math.max(1.4, w * 0.011);
      for (let i = 0; i < 24; i++) {
        const a = -Math.PI * ((i + 0.5) / 24);
        const sway = (random() - 0.5) * 0.16;
        // Ribs end well outside the rim, 0.6 w against at most 0.49 w to the side, and rely on the
        // clip to cut them there.
        const rib = `M${w / 2} ${h}Q${w / 2 + Math.cos(a + sway) * w * 0.3} ${h + Math.sin(a + sway) * h * 0.5} ${w / 2 + Math.cos(a) * w * 0.6} ${h * 0.9 + Math.sin(a) * h}`;
        ctx.stroke(new Path2D(rib));
      }
      for (let i = 2; i < 13; i++) ctx.stroke(oval(w / 2, h * 0.96, (w * 0.5 * i) / 12, (h * 0.9 * i) / 12));
    });
  });

/** Soft arms with bright tips. */
export const anemone = (color: string, tip: string, seed = 1): Draw =>
  relief({ round: 5, shine: 0.55 }, (ctx, w, h) => {
    const random = chance(seed);
    ctx.lineCap = 'round';
    for (let i = 0; i < 26; i++) {
      const a = -Math.PI * (0.06 + 0.88 * random());
      const long = 0.6 + random() * 0.36;
      const [x, y] = [w / 2 + Math.cos(a) * w * 0.46 * long, h * 0.92 + Math.sin(a) * h * 0.86 * long];
      // The feet spread over only 0.14 w to each side and the tips over up to 0.46 w, so the arms
      // fan out from one clump.
      const foot = w / 2 + Math.cos(a) * w * 0.14;
      ctx.strokeStyle = linear(ctx, foot, h, x, y, [dark(color, 0.35), color, light(color, 0.25)]);
      ctx.lineWidth = w * 0.062;
      ctx.stroke(new Path2D(`M${foot} ${h * 0.94}Q${foot + (random() - 0.5) * w * 0.16} ${(y + h) / 2} ${x} ${y}`));
      filled(ctx, circle(x, y, w * 0.042), tip);
    }
  });

/** Long leaves that sway. */
export const weeds = (color: string, seed = 1): Draw =>
  relief({ round: 6, shine: 0.3, carve: 2 }, (ctx, w, h) => {
    const random = chance(seed);
    for (let i = 0; i < 7; i++) {
      const foot = w * (0.3 + random() * 0.4);
      const top = h * random() * 0.45 + 2;
      const end = w * (0.08 + (i / 6) * 0.84);
      // The same sway is subtracted at the lower control points and added at the upper ones, on
      // both edges of the leaf, so it bends like an S without swelling.
      const sway = (random() - 0.5) * w * 0.5;
      const r = w * 0.055;
      const tone = mix(color, i % 2 ? '#e8ff7a' : '#0a5a4a', 0.22);
      const frond = `M${foot - r * 0.6} ${h}C${foot - r - sway} ${h * 0.7} ${end + sway - r * 1.5} ${h * 0.45} ${end} ${top}C${end + sway + r * 1.5} ${h * 0.45} ${foot + r - sway} ${h * 0.7} ${foot + r * 0.6} ${h}z`;
      filled(ctx, frond, linear(ctx, 0, top, 0, h, [light(tone, 0.25), tone, dark(tone, 0.5)]));
    }
  });

/** A boulder with moss. */
export const boulder = (color: string, seed = 1): Draw =>
  relief({ round: 16, shine: 0.12, carve: 6, polish: 6 }, (ctx, w, h) => {
    const random = chance(seed);
    const rim = new Path2D();
    // Both end points have a sine of zero and so lie on the lower edge; closing the path gives the
    // boulder a flat bottom.
    for (let i = 0; i <= 12; i++) {
      const a = -Math.PI * (i / 12);
      const r = 0.86 + random() * 0.14;
      rim.lineTo(w / 2 + Math.cos(a) * w * 0.49 * r, h + Math.sin(a) * h * 0.97 * r);
    }
    rim.closePath();
    filled(ctx, rim, linear(ctx, 0, 0, 0, h, [light(color, 0.2), color, dark(color, 0.5)]));
    clipped(ctx, rim, () => {
      for (let i = 0; i < 40; i++) {
        ctx.fillStyle = clear(random() > 0.5 ? light(color, 0.3) : dark(color, 0.4), 0.35);
        ctx.fill(oval(random() * w, random() * h, w * (0.03 + random() * 0.1), h * (0.02 + random() * 0.07), random()));
      }
    });
  });
