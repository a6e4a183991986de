import type { Ctx, Draw } from '../../../art/frames.ts';
import { mix } from '../../../art/kit/color.ts';
import { reused } from '../../../art/kit/combine.ts';
import { chance } from '../../../art/kit/noise.ts';
import { clipped, filled, linear, lined, moved, radial } from '../../../art/kit/paint.ts';
import { embossed } from '../../../art/kit/relief.ts';
import { oval, Path2D } from '../../../art/kit/shapes.ts';

/** A pointed leaf whose stalk is at (x, y). */
function leaf(ctx: Ctx, x: number, y: number, length: number, angle: number): void {
  moved(ctx, [x, y, angle, length], () => ctx.fill(new Path2D('M0 0Q0.35 -0.34 1 0Q0.4 0.3 0 0z')));
}

const fruit = new Path2D('M50 25C60 11 93 17 92 52C91 77 68 88 52 95C32 89 9 78 8 52C7 17 40 11 50 25z');

/** A ripe peach that hangs from its stalk between two leaves. */
export const peach: Draw = reused(
  embossed({ round: 26, shine: 0.18, shade: 0.5 }, (ctx) => {
    filled(ctx, fruit, radial(ctx, 30, 68, 2, 66, ['#ffe09a', [0.25, '#ffc27c'], [0.55, '#ff8468'], '#dc3050']));
    // The crease fades towards the tip, and the half behind it lies in its shade.
    clipped(ctx, fruit, () => {
      for (let width = 9; width > 0; width -= 2)
        lined(ctx, 'M51 22Q70 46 64 74', `rgba(196,44,60,${0.05 + (9 - width) / 90})`, width);
    });
  }),
  embossed({ round: 4, shine: 0.3 }, (ctx) => {
    ctx.strokeStyle = '#6a4420';
    ctx.lineWidth = 4;
    ctx.lineCap = 'round';
    ctx.stroke(new Path2D('M50 25Q49 14 54 5'));
    ctx.fillStyle = '#3c9c38';
    leaf(ctx, 51, 17, 42, 0.12);
    ctx.fillStyle = '#57b544';
    leaf(ctx, 51, 18, 40, Math.PI - 0.2);
  }),
);

/** How far the foliage reaches around each peach, and how many leaves it has. */
const CLUSTER = { reach: 122, leaves: 120 };
/** The whole crown, with the leaves that lie in its shade. */
const CROWN = { x: 705, y: 250, width: 480, height: 232, leaves: 1500 };
const LIMBS = [
  'M690 560Q640 430 470 330',
  'M715 560Q720 400 640 190',
  'M745 560Q800 420 960 310',
  'M720 480Q800 330 810 150',
];

/** Leaves around a point, bright where they face the light from above left. */
function cluster(ctx: Ctx, x: number, y: number, random: () => number): void {
  const leaves = Array.from({ length: CLUSTER.leaves }, () => {
    const [angle, distance] = [random() * 2 * Math.PI, Math.sqrt(random()) - 0.06];
    const [dx, dy] = [Math.cos(angle) * distance, Math.sin(angle) * distance];
    return { dx, dy, angle: angle + random() - 0.5, brightness: 0.42 - 0.18 * dx - 0.5 * dy + 0.24 * random() };
  });
  for (const { dx, dy, angle, brightness } of leaves.toSorted((a, b) => a.brightness - b.brightness)) {
    const share = Math.min(Math.max(brightness, 0), 1);
    ctx.fillStyle = share < 0.5 ? mix('#0f5230', '#2a8a3c', share * 2) : mix('#2a8a3c', '#8fcc4e', share * 2 - 1);
    leaf(ctx, x + dx * CLUSTER.reach, y + dy * CLUSTER.reach * 0.84, 44, angle);
  }
}

function crown(ctx: Ctx, random: () => number): void {
  for (let i = 0; i < CROWN.leaves; i++) {
    const [angle, distance] = [random() * 2 * Math.PI, Math.sqrt(random())];
    const [x, y] = [
      CROWN.x + Math.cos(angle) * distance * CROWN.width,
      CROWN.y + Math.sin(angle) * distance * CROWN.height,
    ];
    ctx.fillStyle = mix('#0c4026', '#1a6a36', random());
    leaf(ctx, x, y, 52, angle + random() - 0.5);
  }
}

/** A tree on a stage of 1280 by 720 whose crown lies behind these places. */
export const peachTree =
  (places: readonly (readonly [x: number, y: number])[]): Draw =>
  (ctx) => {
    filled(ctx, oval(720, 600, 330, 34), radial(ctx, 720, 600, 0, 330, ['rgba(10,50,20,0.55)', 'rgba(10,50,20,0)']));
    const random = chance(4);
    crown(ctx, random);
    const bark = linear(ctx, 650, 0, 790, 0, ['#a06a3c', '#7a4a26', '#4a2814']);
    ctx.fillStyle = ctx.strokeStyle = bark;
    ctx.lineCap = 'round';
    LIMBS.forEach((limb, index) => {
      ctx.lineWidth = 44 - 7 * index;
      ctx.stroke(new Path2D(limb));
    });
    ctx.fill(new Path2D('M612 616C684 592 680 520 660 440H770C750 520 752 592 828 616Q720 596 612 616z'));
    // Each cluster covers the shaded side of the one above it.
    for (const [x, y] of places.toSorted((a, b) => a[1] - b[1])) cluster(ctx, x, y, random);
  };
