/*
 * Paints the ornaments that set special creatures apart. One kind are patterns, which find their
 * places through the body's own measures and so fit a fish of any build. The other kind wrap a
 * `Swim`: they pass the phase on to the creature and combine its painting with their own through
 * `layers`, so wrappers can be nested. `crownShape` serves both kinds.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, light } from './color.ts';
import { layers } from './combine.ts';
import type { Pattern } from './fishBody.ts';
import { filled, linear, lined, moved, radial, striped } from './paint.ts';
import { relief } from './relief.ts';
import { circle, Path2D } from './shapes.ts';

/** A swimming creature; `phase` runs round from 0 to 1. */
export type Swim = (phase?: number) => Draw;

/**
 * x grows towards the nose, so the point lies 0.3 of the length in front of it. The build must
 * leave that room with `front`: at 0.25 the length is 0.735 of the width and the blade needs about
 * 0.22.
 */
export const sword: Pattern = (ctx, { x, mid, half: r, length }) => {
  const blade = `M${x(0.06)} ${mid - r * 0.42}L${x(0) + length * 0.3} ${mid - r * 0.02}L${x(0.05)} ${mid + r * 0.26}z`;
  filled(ctx, blade, linear(ctx, x(0.02), 0, x(0.02) + length * 0.3, 0, ['#3a5aa0', '#dfeaff']));
};

export const whiskers =
  (color: string): Pattern =>
  (ctx, { x, mid, half: r, length }) => {
    ctx.strokeStyle = color;
    ctx.lineCap = 'round';
    ctx.lineWidth = length * 0.012;
    // Two whiskers from the same root; the factor stretches both the drop and the backward sweep
    // of the second.
    for (const far of [0.7, 1.15])
      ctx.stroke(
        new Path2D(
          `M${x(0.03)} ${mid + r * 0.35}C${x(-0.01)} ${mid + r * 0.9} ${x(0.02)} ${mid + r * 1.2 * far} ${x(0.13 * far)} ${mid + r * 1.25 * far}`,
        ),
      );
  };

export const lantern: Pattern = (ctx, { x, top, length, half: r }) => {
  const size = length * 0.055;
  const shine = size * 2.6;
  // The lamp hangs above the forehead but never nearer to the upper edge than the radius of its
  // glow, which would otherwise be cut off. A length of 200 gives a glow of 28.6, so that is the
  // smallest `ly`.
  const [lx, ly] = [x(0.015), Math.max(shine, top(0.1) - r * 0.55)];
  ctx.strokeStyle = '#6a4a9a';
  ctx.lineCap = 'round';
  ctx.lineWidth = length * 0.016;
  const stalk = `M${x(0.24)} ${top(0.24) + 3}C${x(0.2)} ${ly - r * 0.3} ${x(0.08)} ${ly - r * 0.25} ${lx} ${ly}`;
  ctx.stroke(new Path2D(stalk));
  ctx.fillStyle = radial(ctx, lx, ly, 0, shine, [
    clear('#f4ffb0', 0.95),
    [0.3, clear('#b8ff5a', 0.5)],
    clear('#8aff3a', 0),
  ]);
  ctx.fill(circle(lx, ly, shine));
  filled(ctx, circle(lx, ly, size), radial(ctx, lx, ly, 0, size, ['#ffffff', '#eaff9a', '#8ae02a']));
};

/**
 * Drawn around the middle of its lower edge, with `s` as half the width there and the highest
 * point at 1.5 `s`. Callers move and turn the canvas first.
 */
function crownShape(ctx: Ctx, s: number): void {
  const shape = `M${-s} 0L${-s * 1.2} ${-s * 1.1}L${-s * 0.45} ${-s * 0.6}L0 ${-s * 1.5}L${s * 0.45} ${-s * 0.6}L${s * 1.2} ${-s * 1.1}L${s} 0Q0 ${s * 0.4} ${-s} 0z`;
  filled(ctx, shape, linear(ctx, 0, -s * 1.5, 0, 0, ['#fffbd0', '#ffd23f', '#d07a08']));
  lined(ctx, shape, '#6b3402', s * 0.08);
  for (const [px, py, tone] of [
    [0, -0.45, '#ff2a4a'],
    [-0.62, -0.38, '#2ad0ff'],
    [0.62, -0.38, '#2ad0ff'],
  ] as const)
    filled(ctx, circle(px * s, py * s, s * 0.19), tone);
}

export const crown: Pattern = (ctx, { x, top, length }) => {
  const s = length * 0.075;
  // Sunk by a quarter of `s` below the line of the back, so the crown sits on the head instead of
  // hovering.
  moved(ctx, [x(0.2), top(0.2) + s * 0.25, 0.2], () => crownShape(ctx, s));
};

/** A light around the whole creature. */
export const aura =
  (color: string, swim: Swim, strength = 0.7): Swim =>
  (phase = 0) =>
    layers((ctx, w, h) => {
      // Swings between 0.7 and 1 once per cycle and meets itself at the end.
      const beat = 0.85 + 0.15 * Math.sin(phase * Math.PI * 2);
      moved(ctx, [w / 2, h / 2, 0, w / h, 1], () => {
        ctx.fillStyle = radial(ctx, 0, 0, 0, h / 2, [
          clear(light(color, 0.3), strength * beat),
          [0.6, clear(color, strength * 0.4 * beat)],
          clear(color, 0),
        ]);
        ctx.fill(circle(0, 0, h / 2));
      });
    }, swim(phase));

export const sparks =
  (swim: Swim): Swim =>
  (phase = 0) =>
    layers(swim(phase), (ctx, w, h) => {
      ctx.lineJoin = ctx.lineCap = 'round';
      for (let i = 0; i < 4; i++) {
        // Rounding down makes the sparks jump to new places five times per cycle instead of
        // gliding. The offset of 1.7 staggers them: spark 0 first jumps at phase 0.2, spark 1 at
        // 0.06.
        const step = Math.floor(phase * 5 + i * 1.7);
        // Odd sparks run along the top and even ones along the bottom, starting between 0.14 and
        // 0.86 of the width.
        let [x, y] = [w * (0.14 + ((step * 0.37 + i * 0.22) % 0.72)), h * (i % 2 ? 0.16 : 0.84)];
        const path = new Path2D();
        path.moveTo(x, y);
        for (let k = 0; k < 5; k++) {
          x += w * 0.035;
          // Alternates up and down by 0.05 to 0.138 of the height. The amount comes from the step,
          // not from chance, so each phase repeats exactly.
          y += (k % 2 ? 1 : -1) * h * (0.05 + ((step * 7 + k * 3) % 5) * 0.022);
          path.lineTo(x, y);
        }
        striped(ctx, path, [h * 0.05, clear('#5ad8ff', 0.55)], [h * 0.016, '#ffffff']);
      }
    });

/** A crown for those that are not built like fish; places are shares of the frame. */
export const crowned =
  (swim: Swim, x: number, y: number, size: number, angle: number): Swim =>
  (phase = 0) =>
    layers(swim(phase), (ctx, w, h) => {
      moved(ctx, [x * w, y * h, angle - 0.2], () => {
        // The outer points reach 1.2 `s` to either side, so 0.42 makes `size` about the full width
        // of the crown as a share of the frame.
        const s = size * w * 0.42;
        crownShape(ctx, s);
      });
    });

/** Crystals that have grown on a shell. */
export const jewelled =
  (swim: Swim): Swim =>
  (phase = 0) =>
    layers(
      swim(phase),
      relief({ round: 7, shine: 1, polish: 14, rim: 0.9, carve: 3 }, (ctx, w, h) => {
        for (const [x, y, tall, lean, tone] of [
          [0.24, 0.24, 0.2, -0.4, '#ff4a8a'],
          [0.34, 0.17, 0.26, -0.16, '#3ad0ff'],
          [0.45, 0.14, 0.3, 0.02, '#b85aff'],
          [0.56, 0.18, 0.24, 0.2, '#5affa0'],
        ] as const) {
          // The origin is the foot of the crystal, 0.16 of the height below the listed y, and the
          // lean turns it about that foot. The first stands at 0.4 and is 0.2 tall.
          moved(ctx, [x * w, (y + 0.16) * h, lean], () => {
            const [r, t] = [w * 0.042, tall * h];
            filled(ctx, `M${-r} 0L${-r * 1.1} ${-t * 0.6}L0 ${-t}L${r * 1.1} ${-t * 0.6}L${r} 0z`, tone);
            const glint = `M${-r * 0.2} 0L${-r * 0.3} ${-t * 0.55}L0 ${-t}L${r * 0.35} ${-t * 0.55}L${r * 0.3} 0z`;
            filled(ctx, glint, light(tone, 0.5));
          });
        }
      }),
    );
