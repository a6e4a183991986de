import type { Ctx, Draw } from '../../../art/kit.ts';
import { chance, clipped, layers, linear, mix, onGrid, oval, Path2D, radial, reused } from '../../../art/kit.ts';
import { relief } from '../../../art/kit/relief.ts';

/** A pointed leaf whose stalk is at (x, y). */
function leaf(ctx: Ctx, x: number, y: number, length: number, angle: number): void {
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(angle);
  ctx.scale(length, length);
  ctx.fill(new Path2D('M0 0Q0.35 -0.34 1 0Q0.4 0.3 0 0z'));
  ctx.restore();
}

const fruit = new Path2D('M50 25C60 11 93 17 92 52C91 77 68 88 52 95C32 89 9 78 8 52C7 17 40 11 50 25z');

/** A ripe peach that hangs from its stalk between two leaves. */
export const peach: Draw = reused(
  layers(
    relief(
      { round: 26, shine: 0.18, shade: 0.5 },
      onGrid((ctx) => {
        ctx.fillStyle = radial(ctx, 32, 70, 2, 66, ['#ffdc90', [0.3, '#ffbc78'], [0.62, '#ff846a'], '#e43654']);
        ctx.fill(fruit);
        clipped(ctx, fruit, () => {
          // One half lies a little behind the other.
          const behind = new Path2D('M50 24Q72 58 52 96H100V0H50z');
          ctx.fillStyle = linear(ctx, 54, 0, 84, 0, ['rgba(178,24,52,0.6)', 'rgba(214,40,70,0)']);
          ctx.fill(behind);
        });
      }),
    ),
    relief(
      { round: 4, shine: 0.3 },
      onGrid((ctx) => {
        ctx.strokeStyle = '#6a4420';
        ctx.lineWidth = 4;
        ctx.lineCap = 'round';
        ctx.stroke(new Path2D('M50 25Q49 14 54 5'));
        ctx.fillStyle = '#3c9c38';
        leaf(ctx, 51, 17, 42, 0.12);
        ctx.fillStyle = '#57b544';
        leaf(ctx, 51, 18, 40, Math.PI - 0.2);
      }),
    ),
  ),
);

/** How far the foliage reaches around each peach, and how many leaves it has. */
const CLUSTER = { reach: 126, leaves: 112 };

/** What is seen between the leaves. */
const DEPTH = '#0c4026';

/** Leaves around a point, bright where they face the light from above left. */
function cluster(ctx: Ctx, x: number, y: number, random: () => number): void {
  ctx.fillStyle = DEPTH;
  ctx.fill(oval(x, y, CLUSTER.reach * 0.76, CLUSTER.reach * 0.66));
  const leaves = Array.from({ length: CLUSTER.leaves }, () => {
    const [angle, distance] = [random() * 2 * Math.PI, Math.sqrt(random()) - 0.06];
    const [dx, dy] = [Math.cos(angle) * distance, Math.sin(angle) * distance];
    return { dx, dy, angle: angle + random() - 0.5, brightness: 0.42 - 0.18 * dx - 0.5 * dy + 0.24 * random() };
  });
  for (const { dx, dy, angle, brightness } of leaves.toSorted((a, b) => a.brightness - b.brightness)) {
    const share = Math.min(Math.max(brightness, 0), 1);
    ctx.fillStyle = share < 0.5 ? mix('#0d4a2a', '#2a8a3c', share * 2) : mix('#2a8a3c', '#8fcc4e', share * 2 - 1);
    leaf(ctx, x + dx * CLUSTER.reach, y + dy * CLUSTER.reach * 0.84, 38, angle);
  }
}

/** A tree on a stage of 1280 by 720 whose crown lies behind these places. */
export const peachTree =
  (places: readonly (readonly [x: number, y: number])[]): Draw =>
  (ctx) => {
    ctx.fillStyle = radial(ctx, 720, 600, 0, 330, ['rgba(10,50,20,0.55)', 'rgba(10,50,20,0)']);
    ctx.fill(oval(720, 600, 330, 34));
    ctx.fillStyle = linear(ctx, 650, 0, 790, 0, ['#a06a3c', '#7a4a26', '#3a1c10']);
    ctx.fill(new Path2D('M612 616C684 592 690 520 560 400H880C740 520 752 592 828 616Q720 596 612 616z'));
    ctx.fillStyle = DEPTH;
    ctx.fill(oval(705, 265, 400, 165));
    const random = chance(4);
    // Each cluster covers the shaded side of the one above it.
    for (const [x, y] of places.toSorted((a, b) => a[1] - b[1])) cluster(ctx, x, y, random);
  };
