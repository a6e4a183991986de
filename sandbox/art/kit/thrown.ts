import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { chance } from './noise.ts';
import { clipped, filled, gleam, linear, radial } from './paint.ts';
import { relief } from './relief.ts';
import { grid, part, TURN } from './seaParts.ts';
import { circle, oval, Path2D, polygon, rounded } from './shapes.ts';

const tomatoShape = part([56, 56], [28, 28], { round: 20, shine: 0.9, polish: 26 }, (ctx) => {
  filled(ctx, 'M28 12C44 6 56 18 54 34C52 48 40 54 28 54C16 54 4 48 2 34C0 18 12 6 28 12z', '#f02a1a');
  filled(ctx, 'M28 2L31 11L44 8L35 16L40 24L29 18L18 24L22 16L12 9L25 11z', '#2aa83a');
});

const brickShape = part([58, 40], [29, 20], { round: 4, shine: 0.25, carve: 2 }, (ctx) => {
  filled(ctx, 'M4 12L14 2H56L54 30L46 38H2z', '#c84a2a');
  filled(ctx, 'M4 12L14 2H56L47 12z', '#e87a4a');
  filled(ctx, 'M47 12L56 2L54 30L46 38z', '#8a2a14');
});

export const tomato = (phase: number): Draw => grid(60, 60, (ctx) => tomatoShape(ctx, 30, 30, phase * TURN))();
export const brick = (phase: number): Draw => grid(60, 60, (ctx) => brickShape(ctx, 30, 30, phase * TURN))();

/** A tomato that has burst on the glass and runs down. */
export const tomatoSplash: Draw = relief({ round: 9, shine: 0.9, polish: 16 }, (ctx, w, h) => {
  const random = chance(6);
  ctx.fillStyle = '#e8281a';
  const blot = new Path2D();
  const points = 26;
  for (let i = 0; i < points; i++) {
    const a = (i / points) * TURN;
    const r = w * (i % 2 ? 0.2 + random() * 0.05 : 0.32 + random() * 0.16);
    const b = ((i + 1) / points) * TURN;
    blot.quadraticCurveTo(
      w / 2 + Math.cos(a) * r,
      h * 0.46 + Math.sin(a) * r,
      w / 2 + Math.cos((a + b) / 2) * w * 0.24,
      h * 0.46 + Math.sin((a + b) / 2) * w * 0.24,
    );
  }
  ctx.fill(blot);
  for (const [x, long] of [
    [0.38, 0.34],
    [0.52, 0.44],
    [0.64, 0.28],
  ] as const)
    ctx.fill(rounded(w * x, h * 0.5, w * 0.045, h * long, w * 0.02));
  for (let i = 0; i < 18; i++) ctx.fill(circle(w * random(), h * random() * 0.9, w * (0.008 + random() * 0.022)));
  ctx.fillStyle = '#ffe08a';
  for (let i = 0; i < 16; i++)
    ctx.fill(oval(w * (0.32 + random() * 0.36), h * (0.28 + random() * 0.36), 4, 2.4, random() * 3));
});

/** Splinters of uneven length around the hole that a brick has struck. It is shown much enlarged, so it has no fine lines. */
export const brokenGlass: Draw = (ctx, w, h) => {
  const random = chance(12);
  const at = (angle: number, radius: number): [number, number] => [
    w / 2 + Math.cos(angle) * radius * w,
    h / 2 + Math.sin(angle) * radius * h,
  ];
  const rays = 17;
  const angles = Array.from({ length: rays }, (_, i) => ((i + random() * 0.8) / rays) * TURN);
  filled(ctx, circle(w / 2, h / 2, w * 0.3), radial(ctx, w / 2, h / 2, 0, w * 0.3, ['#ffffff90', '#ffffff00']));
  // Shards that have come loose catch the light.
  for (const [i, angle] of angles.entries()) {
    const next = angles[i + 1] ?? angles[0]! + TURN;
    const [near, far] = [0.07 + random() * 0.05, 0.14 + random() * 0.16];
    ctx.fillStyle = clear('#e8f4ff', 0.12 + random() * 0.5);
    ctx.fill(polygon(at(angle, near), at(angle, far), at((angle + next) / 2, far * 0.8), at(next, near)));
  }
  for (const [i, angle] of angles.entries()) {
    const length = i % 3 === 0 ? 0.42 + random() * 0.07 : 0.2 + random() * 0.16;
    const bend = angle + (random() - 0.5) * 0.22;
    const splinter = (width: number, turn: number) =>
      polygon(
        at(angle - width + turn, 0.06),
        at(bend - width * 0.3 + turn, length * 0.55),
        at(angle + turn, length),
        at(bend + width * 0.3 + turn, length * 0.55),
        at(angle + width + turn, 0.06),
      );
    filled(ctx, splinter(0.13, 0.05), 'rgba(10,30,60,0.5)');
    filled(ctx, splinter(0.1, 0), 'rgba(255,255,255,0.95)');
  }
  filled(ctx, circle(w / 2, h / 2, w * 0.09), radial(ctx, w / 2, h / 2, 0, w * 0.09, ['#040e22f2', '#040e2200']));
};

/** Silver mirrors what stands beside it in upright stripes. */
const silver = (ctx: Ctx, w: number) =>
  linear(ctx, 0, 0, w, 0, [
    '#46557c',
    [0.09, '#e8f0ff'],
    [0.17, '#8fa0c6'],
    [0.3, '#ffffff'],
    [0.44, '#c2cfea'],
    [0.62, '#6f80aa'],
    [0.78, '#dce6fb'],
    [0.88, '#8898c0'],
    '#3c4a70',
  ]);
const GILDED = { round: 7, shine: 0.9, metal: 0.8 } as const;

/** The dish of the lucky box. */
export const dish: Draw = (ctx, w, h) => {
  const foot = `M${w * 0.16} ${h * 0.46}Q${w / 2} ${h * 1.2} ${w * 0.84} ${h * 0.46}z`;
  filled(ctx, foot, silver(ctx, w));
  filled(ctx, foot, linear(ctx, 0, h * 0.5, 0, h, ['rgba(16,26,60,0.7)', 'rgba(16,26,60,0)']));
  relief(GILDED, (own) => filled(own, oval(w / 2, h * 0.36, w * 0.49, h * 0.34), '#ffb81f'))(ctx, w, h);
  filled(ctx, oval(w / 2, h * 0.35, w * 0.45, h * 0.28), silver(ctx, w));
  const hollow = oval(w / 2, h * 0.37, w * 0.36, h * 0.2);
  filled(ctx, hollow, linear(ctx, 0, h * 0.17, 0, h * 0.57, ['#5a6a94', '#b4c2e2', '#f4f8ff']));
};

/** Its lid with a golden knob. */
export const dishLid: Draw = (ctx, w, h) => {
  const dome = `M${w * 0.04} ${h * 0.9}C${w * 0.04} ${h * 0.3} ${w * 0.3} ${h * 0.14} ${w / 2} ${h * 0.14}C${w * 0.7} ${h * 0.14} ${w * 0.96} ${h * 0.3} ${w * 0.96} ${h * 0.9}z`;
  filled(ctx, dome, silver(ctx, w));
  clipped(ctx, dome, () => {
    const sky = ['rgba(255,255,255,0.75)', [0.3, 'rgba(255,255,255,0)'], [0.55, 'rgba(30,44,90,0)']] as const;
    ctx.fillStyle = linear(ctx, 0, h * 0.14, 0, h * 0.9, [
      ...sky,
      [0.78, 'rgba(30,44,90,0.6)'],
      'rgba(190,215,255,0.5)',
    ]);
    ctx.fillRect(0, 0, w, h);
    gleam(ctx, w * 0.32, h * 0.38, w * 0.035, h * 0.2, 0.75);
  });
  relief(GILDED, (own) => {
    own.fillStyle = '#ffb81f';
    own.fill(rounded(0, h * 0.84, w, h * 0.15, 8));
    own.fill(rounded(w * 0.44, h * 0.13, w * 0.12, h * 0.07, 4));
    own.fill(circle(w / 2, h * 0.09, h * 0.088));
  })(ctx, w, h);
};

/** A round yellow face, merry or in one of five kinds of sorrow. */
export function moodFace(kind: number): Draw {
  const ball = part([80, 80], [40, 40], { round: 26, shine: 0.7, polish: 26 }, (ctx) =>
    filled(ctx, circle(40, 40, 37), kind === 4 ? '#ff5a3a' : kind === 6 ? '#7ac0ff' : '#ffc82a'),
  );
  return grid(80, 80, (ctx) => {
    ball(ctx, 40, 40);
    ctx.strokeStyle = ctx.fillStyle = '#4a2004';
    ctx.lineWidth = 4;
    if (kind === 1) {
      ctx.stroke(new Path2D('M20 34Q27 24 34 34M46 34Q53 24 60 34'));
      filled(ctx, 'M20 44H60Q56 66 40 66Q24 66 20 44z', '#7a1a10');
      filled(ctx, 'M23 44H57L55 51H25z', '#ffffff');
      return;
    }
    const angry = kind === 4;
    for (const side of [-1, 1]) {
      filled(ctx, oval(40 + side * 13, 36, 8.5, 10), '#ffffff');
      filled(ctx, circle(40 + side * 13 - side * 2, 39, 4.6), '#20100a');
      const brow = angry ? `M${40 + side * 24} 20L${40 + side * 6} 28` : `M${40 + side * 24} 27L${40 + side * 7} 20`;
      ctx.stroke(new Path2D(brow));
    }
    ctx.stroke(new Path2D(kind === 5 ? 'M30 58H50' : 'M27 62Q40 48 53 62'));
    if (kind === 3 || kind === 6) {
      ctx.fillStyle = linear(ctx, 0, 44, 0, 72, [light('#3aa8ff', 0.4), '#3aa8ff']);
      for (const side of [-1, 1])
        ctx.fill(
          new Path2D(
            `M${40 + side * 17} 44C${40 + side * 25} 58 ${40 + side * 24} 68 ${40 + side * 17} 68C${40 + side * 10} 68 ${40 + side * 10} 58 ${40 + side * 17} 44z`,
          ),
        );
    }
    if (kind === 2) filled(ctx, 'M66 14C74 26 73 34 66 34C59 34 58 26 66 14z', clear(dark('#3aa8ff', 0.1), 0.9));
  })();
}
