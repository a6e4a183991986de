import type { Draw, Frames } from '../../../../art/frames.ts';
import { frame } from '../../../../art/frames.ts';
import { BOSS_GUNS } from './bossGunLooks.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { placed } from '../../../../art/kit/combine.ts';
import { confetti, glow, halo, rays, sparkle } from '../../../../art/kit/effects.ts';
import { gun } from './guns.ts';
import { ROOM_GUNS } from './gunLooks.ts';
import { circle, clipped, innerShadow, linear, oval, Path2D, radial, rounded } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { fortuneWheel, slotMachine } from '../../../../art/kit/treasure.ts';
import { gem } from '../../../../art/kit/gems.ts';

const METAL = { round: 12, shine: 0.9, metal: 0.8, carve: 2 } as const;

/** A round shield of gold with a dark window, where the app writes what was won, and an emblem above it. */
const medal =
  (color: string, emblem: Draw): Draw =>
  (ctx, w, h) => {
    const [x, y, r] = [w / 2, h * 0.56, w * 0.36];
    relief(METAL, (own) => {
      own.fillStyle = color;
      for (const side of [-1, 1])
        own.fill(
          new Path2D(
            `M${x + side * r * 0.7} ${y + r * 0.1}L${x + side * w * 0.48} ${y + r * 0.3}L${x + side * w * 0.42} ${y + r * 0.62}L${x + side * w * 0.47} ${y + r * 1.02}L${x + side * r * 0.5} ${y + r * 0.8}z`,
          ),
        );
      own.fillStyle = '#ffb81f';
      for (let i = 0; i < 24; i++) {
        const a = (i / 24) * Math.PI * 2;
        own.fill(circle(x + Math.cos(a) * r * 1.02, y + Math.sin(a) * r * 1.02, r * 0.13));
      }
      own.fill(circle(x, y, r * 1.02));
    })(ctx, w, h);
    const window = circle(x, y, r * 0.82);
    ctx.fillStyle = radial(ctx, x, y, 0, r, [light(color, 0.1), dark(color, 0.45), dark(color, 0.75)]);
    ctx.fill(window);
    innerShadow(ctx, window, 'rgba(0,0,0,0.8)', 16, 4);
    clipped(ctx, window, () => {
      ctx.fillStyle = linear(ctx, 0, y - r, 0, y, ['rgba(255,255,255,0.35)', 'rgba(255,255,255,0)']);
      ctx.fill(oval(x, y - r * 0.6, r * 0.66, r * 0.3));
    });
    placed(w * 0.29, 0, w * 0.42, w * 0.42, emblem)(ctx, w, h);
  };

const gunEmblem =
  (look: Parameters<typeof gun>[0]): Draw =>
  (ctx, w, h) =>
    placed(w * 0.16, 0, w * 0.68, h, gun(look)())(ctx, w, h);

const card: Draw = relief({ round: 7, shine: 0.7, carve: 2 }, (ctx, w, h) => {
  ctx.translate(w / 2, h / 2);
  ctx.rotate(-0.15);
  ctx.fillStyle = linear(ctx, -w * 0.45, 0, w * 0.45, 0, ['#2ad0e8', '#2a6af0']);
  ctx.fill(rounded(-w * 0.46, -h * 0.3, w * 0.92, h * 0.6, 12));
  ctx.fillStyle = '#ffd84a';
  ctx.fill(rounded(-w * 0.36, -h * 0.16, w * 0.2, h * 0.16, 4));
  ctx.fillStyle = '#ffffff';
  for (let i = 0; i < 4; i++) ctx.fill(rounded(-w * 0.36 + i * w * 0.18, h * 0.1, w * 0.14, h * 0.06, 2));
});

const bolts = (count: number): Draw =>
  relief({ round: 6, shine: 0.9 }, (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#fff27a', '#ff9a1a']);
    for (let i = 0; i < count; i++) {
      const x = w * (0.5 + (i - (count - 1) / 2) * 0.3);
      ctx.fill(
        new Path2D(
          `M${x + w * 0.08} ${h * 0.04}L${x - w * 0.14} ${h * 0.54}H${x - w * 0.01}L${x - w * 0.08} ${h * 0.96}L${x + w * 0.16} ${h * 0.4}H${x + w * 0.02}z`,
        ),
      );
    }
  });

const wheel = fortuneWheel(0.1, 8);
const machine = slotMachine([gem('red'), gem('blue'), gem('green')]);

/** What is shown when a present holds more than coins. */
export const rewards: Frames = {
  rewardCard0: frame(360, 360, medal('#1a6ae0', card)),
  rewardFreeGun: frame(360, 360, medal('#e02a3a', gunEmblem(ROOM_GUNS[4]!))),
  rewardFastBullet: frame(360, 360, medal('#f07a14', bolts(2))),
  rewardBullet2x: frame(360, 360, medal('#8a2af0', gunEmblem(ROOM_GUNS[2]!))),
  rewardJackpot: frame(360, 360, medal('#b8203a', machine)),
  rewardLuckySpin: frame(360, 360, medal('#1a9a5a', wheel)),
  rewardFreeGunNoText: frame(100, 100, gunEmblem(BOSS_GUNS[107]!)),
  lightSpin: frame(600, 600, rays('yellow', 22, 0.9)),
  lightZoom: frame(600, 600, halo('yellow', 0.08)),
  lightBig: frame(600, 600, glow('orange', 0.9)),
  confeti: frame(24, 24, confetti('yellow')),
  star: frame(24, 24, sparkle('yellow', 5)),
  ribbon: frame(24, 24, confetti('red', 0.2)),
};
