import {
  circle,
  dark,
  flame,
  glow,
  held,
  layers,
  listed,
  onGrid,
  oval,
  Path2D,
  pictures,
  placed,
  portrait,
  rounded,
  stretched,
  turned,
} from '../../../art/kit.ts';
import type { Draw, Frames } from '../../../art/kit.ts';
import { relief } from '../../../art/kit/relief.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { OLD_MAN, SKIN } from './oldMan.ts';
import { shape } from './shapes.ts';

export const oldMan = portrait(OLD_MAN);
export const lady = portrait({
  skin: '#f4c8a8',
  hair: '#2a1410',
  style: 'bun',
  clothes: '#d8246e',
  cut: 'dress',
  lips: '#c2334a',
});
export const trader = portrait({
  skin: '#d9a06e',
  hair: '#1b1410',
  style: 'short',
  clothes: '#1d55b8',
  cut: 'suit',
  glasses: 'dark',
});
const clerk = portrait({ skin: SKIN, hair: '#6a3a18', style: 'spiky', clothes: '#e08a1c', jaw: 0.6 });

/** A standing figure in a box of 100 × 200, whose arms rise with `cheer`. */
function person(head: Draw, clothes: string, cheer: number): Draw {
  return layers(
    (ctx) => {
      ctx.lineCap = 'round';
      for (const side of [-1, 1]) {
        const hand = { x: 50 + side * (36 + 6 * cheer), y: 138 - 84 * cheer };
        shape(ctx, rounded(50 + side * 12 - 10, 140, 20, 50, 5), '#2a2f45', [140, 190]);
        shape(ctx, oval(50 + side * 15, 191, 15, 7), '#3a2010', [184, 198]);
        ctx.strokeStyle = dark(clothes, 0.2);
        ctx.lineWidth = 15;
        ctx.stroke(new Path2D(`M${50 + side * 22} 92Q${50 + side * 40} ${112 - 22 * cheer} ${hand.x} ${hand.y}`));
        shape(ctx, circle(hand.x, hand.y, 8), SKIN, [hand.y - 8, hand.y + 8]);
      }
      shape(ctx, 'M24 96Q24 78 50 78Q76 78 76 96L78 148Q50 156 22 148Z', clothes, [78, 152]);
      for (const y of [108, 122, 136]) shape(ctx, circle(50, y, 2.5), '#ffd95c');
    },
    placed(6, 4, 88, 88, head),
  );
}

const pair = (sway: number, cheer: number): Draw =>
  layers(
    placed(84, 14 - 10 * cheer, 100, 200, turned(-0.04 * sway, person(trader, '#1d55b8', cheer))),
    placed(162, 16 - 6 * cheer, 100, 200, turned(0.04 * sway, person(clerk, '#e08a1c', cheer))),
  );

/** They stand in the lower right of their frame, clear of the reels and the list of wins. */
const men = (sway: number, cheer: number): Draw => placed(8, 24, 270, 220, stretched(0.8, 0.8, pair(sway, cheer)));

/** A sitting dog. `wag` moves its tail, and `tilt` its head. */
const dog = (wag: number, tilt: number): Draw =>
  relief(
    { round: 8, shine: 0.3 },
    onGrid((ctx) => {
      const fur = '#d9913f';
      shape(ctx, `M68 84Q${88 + 6 * wag} 80 ${82 + 12 * wag} ${56 + 4 * wag}Q80 74 66 74Z`, fur);
      shape(ctx, 'M36 46Q24 72 27 94H73Q76 72 64 46Z', fur);
      shape(ctx, oval(50, 70, 10, 17), '#fff1da');
      for (const x of [38, 62]) shape(ctx, oval(x, 93, 9, 5), '#fff1da');
      shape(ctx, rounded(35, 48, 30, 6, 3), '#d8242a');
      shape(ctx, circle(50, 58, 4.5), '#ffd23c');
      ctx.translate(50, 44);
      ctx.rotate(tilt);
      shape(ctx, oval(0, -14, 21, 19), fur);
      for (const side of [-1, 1]) {
        shape(ctx, oval(side * 21, -13, 7, 15, -side * 0.25), '#7a4218');
        shape(ctx, circle(side * 8, -18, 2.6), '#140a04');
      }
      shape(ctx, oval(0, 2, 4, 5), '#f0607a');
      shape(ctx, oval(0, -6, 11, 7), '#fff1da');
      shape(ctx, oval(0, -10, 4, 3), '#140a04');
    }),
  );

const candle = (phase: number): Draw =>
  layers(placed(-10, -20, 110, 120, glow('orange', 0.6)), placed(28, 6, 34, 62, flame(phase)), (ctx) => {
    shape(ctx, rounded(33, 64, 24, 76, 4), '#fff1da', [64, 140]);
    shape(ctx, 'M18 138H72Q66 152 50 154V170Q66 172 70 182H20Q24 172 40 170V154Q24 152 18 138Z', '#e8ae2c', [138, 182]);
  });

export const figureFrames: Frames = {
  ...thereAndBack(4, 270, 220, (sway) => men(sway, 0))('menIdle'),
  ...thereAndBack(6, 270, 220, (cheer) => men(0, cheer))('menActive'),
  ...thereAndBack(5, 200, 200, (wag) => placed(36, 40, 160, 160, dog(wag, 0.05 * wag)))('dogIdle'),
  ...thereAndBack(5, 170, 190, (wag) => placed(0, 22 - 18 * wag, 166, 166, dog(wag, -0.2 * wag)))('dogFree'),
  ...listed('candle', held(pictures(8, 90, 186, candle), 2)),
};
