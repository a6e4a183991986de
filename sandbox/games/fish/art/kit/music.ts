/*
 * Makes musical shapes and lights: each function takes its settings and returns a painter that
 * fits the picture into a box of `w` by `h`. Those with a `phase` use its sine, so 0 and 1 look
 * the same and the loop has no jump. Notes and clef share one shiny relief, while rainbow and
 * light are built from soft gradients alone.
 */
import type { Draw } from '../../../../art/frames.ts';
import { clear, colorOf, hsl, light } from '../../../../art/kit/color.ts';
import type { Color } from '../../../../art/kit/color.ts';
import { clouds } from '../../../../art/kit/noise.ts';
import { filled, linear, moved, radial } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { circle, oval, Path2D } from '../../../../art/kit/shapes.ts';

const SHINY = { round: 6, shine: 0.9, polish: 14, rim: 0.8 } as const;

/** A note that dances; there are three kinds. */
export const note =
  (color: string, kind: number, phase: number): Draw =>
  (ctx, w, h) => {
    // The note is designed on a sheet of 64 by 84, and only the width sets its scale; the height
    // just centres it. At `w` 128 the sheet doubles.
    const u = w / 64;
    const sway = Math.sin(phase * Math.PI * 2);
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, [clear(light(color, 0.5), 0.7), clear(color, 0)]);
    ctx.fill(circle(w / 2, h / 2, w / 2));
    ctx.translate(w / 2, h / 2);
    ctx.rotate(sway * 0.12);
    ctx.scale(u, u * (1 + sway * 0.04));
    // Moves the sheet's middle to the origin, so that tilt and stretch work around the centre. The
    // transforms stay on `ctx` afterwards.
    ctx.translate(-32, -42);
    relief(SHINY, (own) => {
      own.fillStyle = color;
      // Kind 1 is a beamed pair; the other kinds have one head and a flag, and 2 adds a second
      // flag.
      if (kind === 1) {
        own.fill(new Path2D('M18 12L56 6V60H49V22L25 26V66H18z'));
        own.fill(oval(14, 66, 12, 9, -0.35));
        own.fill(oval(45, 60, 12, 9, -0.35));
      } else {
        own.fill(new Path2D('M30 8H37C38 22 54 24 52 44C48 34 42 32 37 32V64H30z'));
        own.fill(oval(26, 66, 14, 10.5, -0.35));
        if (kind === 2) own.fill(new Path2D('M36 24C38 36 52 38 50 56C47 48 42 46 37 46z'));
      }
    })(ctx, 64, 84);
  };

/** The key at the head of a melody. */
export const trebleClef =
  (phase: number): Draw =>
  (ctx, w, h) => {
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, h / 2, [
      clear('#ffd0f4', 0.5 + 0.2 * Math.sin(phase * Math.PI * 2)),
      clear('#ff6ad0', 0),
    ]);
    ctx.fill(oval(w / 2, h / 2, w / 2, h / 2));
    relief({ ...SHINY, metal: 0.6 }, (own) => {
      own.strokeStyle = linear(own, 0, 0, 0, h, ['#ffe05a', '#ff9a1a']);
      own.lineCap = 'round';
      own.lineWidth = w * 0.085;
      const stem = `M${w * 0.5} ${h * 0.64}C${w * 0.3} ${h * 0.64} ${w * 0.34} ${h * 0.5} ${w * 0.52} ${h * 0.5}C${w * 0.84} ${h * 0.5} ${w * 0.82} ${h * 0.74} ${w * 0.5} ${h * 0.74}C${w * 0.06} ${h * 0.74} ${w * 0.08} ${h * 0.46} ${w * 0.42} ${h * 0.34}C${w * 0.7} ${h * 0.24} ${w * 0.72} ${h * 0.06} ${w * 0.56} ${h * 0.05}C${w * 0.4} ${h * 0.08} ${w * 0.42} ${h * 0.24} ${w * 0.46} ${h * 0.34}L${w * 0.58} ${h * 0.84}C${w * 0.6} ${h * 0.95} ${w * 0.4} ${h * 0.97} ${w * 0.36} ${h * 0.88}`;
      own.stroke(new Path2D(stem));
      filled(own, circle(w * 0.39, h * 0.885, w * 0.085), '#ffb02a');
    })(ctx, w, h);
  };

/** A soft bow of all colours that shimmers. */
export const rainbow =
  (phase: number): Draw =>
  (ctx, w, h) => {
    const bands = 14;
    ctx.lineCap = 'round';
    for (let i = 0; i < bands; i++) {
      // The hue falls from 350 to about 71. At `h` 200 the bands lie 6 apart but are 13.6 wide, so
      // neighbours overlap and leave no gaps.
      const tone = hsl(350 - (i / bands) * 300, 1, 0.64);
      const y = h * (0.12 + (i / bands) * 0.42);
      const bow = new Path2D(
        `M${w * 0.03} ${y + h * 0.4}C${w * 0.3} ${y - h * 0.2} ${w * 0.7} ${y - h * 0.2} ${w * 0.97} ${y + h * 0.4}`,
      );
      // The step of 1.1 per band makes the shimmer travel across the bow; the value runs between
      // 0.08 and 0.52, so no band goes out.
      const shine = 0.3 + 0.22 * Math.sin(i * 1.1 + phase * Math.PI * 2);
      ctx.strokeStyle = linear(ctx, 0, 0, w, 0, [
        clear(tone, 0),
        [0.2, clear(tone, shine)],
        [0.5, clear(light(tone, 0.3), shine + 0.1)],
        [0.8, clear(tone, shine)],
        clear(tone, 0),
      ]);
      ctx.lineWidth = (h / bands) * 0.95;
      ctx.stroke(bow);
    }
  };

/** A drifting cloud of coloured light. */
export const softLight =
  (color: Color, seed: number): Draw =>
  (ctx, w, h) => {
    const tone = colorOf(color);
    for (let i = 0; i < 7; i++) {
      // Seven blobs, placed by `seed` and `i` alone; a noise value of 0.5 gives half the width.
      const x = w * (0.16 + 0.68 * clouds(i * 3.1 + seed, seed, 1));
      const y = h * (0.25 + 0.5 * clouds(seed, i * 2.3 + 5, 1));
      const r = h * (0.2 + 0.22 * clouds(i + 9, seed, 1));
      moved(ctx, [x, y, 0, 1.9, 1], () => {
        ctx.fillStyle = radial(ctx, 0, 0, 0, r, [
          clear(light(tone, 0.5), 0.34),
          [0.5, clear(tone, 0.16)],
          clear(tone, 0),
        ]);
        ctx.fill(circle(0, 0, r));
      });
    }
  };
