import { frame, large, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { faded, layers, lifted, mirrored, onGrid, placed, stretched, turned } from '../../../art/kit/combine.ts';
import { flame, glow, sparkle } from '../../../art/kit/effects.ts';
import { chance } from '../../../art/kit/noise.ts';
import { clipped, GOLD, lined } from '../../../art/kit/paint.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { circle, oval, Path2D, rounded } from '../../../art/kit/shapes.ts';
import { cutlass, galleon, INK, OAK, planks, rope, shape, skull } from './pirate.ts';

const HORIZON = 300;
const swing = (phase: number): number => Math.sin(phase * 2 * Math.PI);

const island: Draw = onGrid((ctx) => {
  shape(ctx, 'M0 82Q22 58 44 68T100 82z', ['#4fbf5a', '#1f7a45', '#f2dc9b'], 60, 84, 0);
  lined(ctx, 'M46 68Q44 48 54 34', '#6b3d1a', 3);
  for (const [x, y] of [
    [-22, 8],
    [-16, -8],
    [6, -14],
    [22, -4],
    [20, 12],
  ] as const) {
    shape(
      ctx,
      `M54 34q${x / 2} ${y / 2 - 10} ${x} ${y}q${-x / 2} ${-y / 2 - 2} ${-x} ${-y}z`,
      ['#57c84d', '#17703a'],
      18,
      48,
      0,
    );
  }
});

const seascape: Draw = (ctx, w, h) => {
  shape(ctx, rounded(0, 0, w, HORIZON, 0), ['#1465c8', '#55b8f2', '#ffeec2'], 0, HORIZON, 0);
  placed(-90, 90, 380, 380, glow('#fff3b8', 0.9))(ctx, w, h);
  shape(ctx, rounded(0, HORIZON, w, h - HORIZON, 0), ['#46d0dc', [0.25, '#128ac0'], '#073a78'], HORIZON, h, 0);
  const next = chance(3);
  for (let ripple = 0; ripple < 130; ripple++) {
    const depth = next() ** 2;
    lined(
      ctx,
      `M${next() * w} ${HORIZON + 3 + depth * 330}q${8 + depth * 16} -4 ${16 + depth * 34} 0`,
      'rgba(255,255,255,0.22)',
      1 + depth,
    );
  }
  placed(1090, 156, 180, 180, island)(ctx, w, h);
  placed(60, 238, 70, 70, faded(0.85, galleon))(ctx, w, h);
};

const clouds: Draw = (ctx, w) => {
  const next = chance(11);
  for (let cloud = 0; cloud < 6; cloud++) {
    const [x, y] = [80 + (cloud * (w - 40)) / 6, 70 + next() * 70];
    const puffs = new Path2D();
    for (let puff = -3; puff <= 3; puff++)
      puffs.addPath(oval(x + puff * 12, y - (3 - Math.abs(puff)) * 4 * (0.6 + next()), 15, 11 + next() * 6));
    shape(ctx, puffs, ['rgba(255,255,255,0.95)', 'rgba(215,236,255,0.55)'], y - 26, y + 14, 0);
  }
};

const gull = (phase: number): Draw =>
  onGrid((ctx) => {
    const tip = 44 + 26 * swing(phase);
    shape(ctx, `M46 52Q52 ${tip - 12} 78 ${tip - 10}Q64 ${tip + 6} 60 54z`, ['#c3cfdf'], 0, 1, 0.6);
    shape(ctx, 'M16 52Q24 42 34 48Q56 46 86 54Q50 68 28 56z', ['#ffffff', '#d5deea'], 44, 62, 0.6);
    shape(ctx, `M40 52Q40 ${tip - 10} 64 ${tip - 16}Q58 ${tip + 4} 56 54z`, ['#ffffff'], 0, 1, 0.6);
    shape(ctx, 'M18 50l-9 4l10 1z', ['#ffab1f'], 0, 1, 0);
  });

const waves =
  (phase: number): Draw =>
  (ctx, w) => {
    for (let row = 0; row < 5; row++) {
      const [x, y] = [(row % 2) * 26 + 10 * swing(phase + row * 0.3), 44 + row * 26 + 5 * swing(phase + row * 0.2)];
      for (let left = x; left < w - 56; left += 58) {
        const crest = `M${left} ${y}q18 -2 30 -15q-2 13 26 15q-28 12 -56 0z`;
        shape(ctx, crest, ['rgba(255,255,255,0.5)', 'rgba(90,205,240,0)'], y - 14, y + 6, 0);
      }
    }
  };

/** Shrouds with their rungs, and a loose rope that swings. */
const rigging =
  (phase: number): Draw =>
  (ctx) => {
    const sway = 7 * swing(phase);
    for (let rung = 1; rung < 8; rung++)
      rope(ctx, `M80 ${rung * 44}q${(220 - rung * 27) / 2} ${8 + sway} ${220 - rung * 27} -6`, 3);
    for (const [top, bottom] of [
      [300, 370],
      [230, 260],
      [160, 150],
    ] as const)
      rope(ctx, `M${top} 0Q${(top + 80) / 2 + sway} ${bottom / 2} 70 ${bottom}`, 6);
  };

const deck: Draw = (ctx, w, h) => {
  for (let x = 14; x < w; x += 38)
    shape(ctx, `M${x} 30h14q-6 12 2 26q-4 10 -2 24h-14q2 -14 -2 -24q8 -14 2 -26z`, OAK, 20, 100);
  shape(ctx, rounded(0, 14, w, 18, 6), OAK, 10, 36, 2);
  placed(0, 76, w, h - 76, planks(26))(ctx, w, h);
  lined(ctx, `M0 78H${w}`, '#e9b445', 4);
};

const emblem = (phase: number): Draw =>
  layers(
    phase > 0 ? placed(70, 20, 110, 90, flame(phase)) : placed(60, 14, 130, 120, glow('yellow', 0.6)),
    ...[cutlass, mirrored(cutlass)].map((blade, side) =>
      placed(38 + side * 70, 26, 104, 104, turned(0.06 * swing(phase) * (side ? -1 : 1), lifted(blade))),
    ),
    placed(83, 28, 84, 84, lifted(skull)),
    placed(10, 96, 230, 56, lifted(ribbon('red', 'SUPER 777'))),
  );

const bottle = (phase: number): Draw =>
  layers(
    lifted(
      onGrid((ctx) => {
        const glass = new Path2D('M44 12h12v20q18 8 18 24v34q0 7 -7 7h-34q-7 0 -7 -7v-34q0 -16 18 -24z');
        shape(ctx, rounded(44, 3, 12, 12, 2), ['#dcb46e'], 0, 1);
        shape(ctx, glass, ['#7fdc9a', '#1f8a4c'], 10, 100);
        clipped(ctx, glass, () =>
          shape(
            ctx,
            `M20 ${54 + 4 * swing(phase)}L80 ${54 - 4 * swing(phase)}V100H20z`,
            ['#e08a1e', '#7a3408'],
            50,
            100,
            0,
          ),
        );
        shape(ctx, circle(50, 74, 14), GOLD, 58, 90);
        lined(ctx, 'M44 68l12 12M56 68l-12 12', INK, 3);
        lined(ctx, 'M32 54V88', 'rgba(255,255,255,0.55)', 2.5);
      }),
    ),
    placed(76, 40, 44, 44, stretched(Math.max(0, swing(phase)), Math.max(0, swing(phase)), sparkle())),
  );

export const seaFrames: Frames = { Super777SlotBackground: frame(1280, 720, seascape) };

export const sceneryFrames: Frames = large(0.75, {
  may: frame(910, 170, clouds),
  thuyen: frame(1080, 200, deck),
  ...numbered('bird', 6, 110, 110, gull),
  ...numbered('bgWave', 8, 170, 170, waves),
  ...numbered('bgDayThung', 6, 310, 380, rigging),
  ...numbered('bgDualau', 8, 250, 156, emblem),
  ...numbered('bgBinh', 10, 150, 170, bottle),
});
