import type { Color, Draw, Frames } from '../../../art/kit.ts';
import {
  beast,
  cabinet,
  frame,
  gem,
  glow,
  innerShadow,
  lantern,
  layers,
  lifted,
  linear,
  mirrored,
  panel,
  placed,
  reused,
  rounded,
  shelf,
  templeNight,
  tile,
} from '../../../art/kit.ts';

/** Low enough to stay clear of what lies along the edges. */
const hangingLantern = (x: number): Draw =>
  layers(
    (ctx) => {
      ctx.fillStyle = linear(ctx, 0, 0, 0, 450, ['rgba(255,214,120,0.15)', 'rgba(255,214,120,0.9)']);
      ctx.fillRect(x - 1, 0, 2, 450);
    },
    placed(x - 46, 436, 92, 120, reused(lantern())),
  );

const scene = (sky: readonly string[], glowColor: Color, shelfColor: Color): Draw[] => [
  templeNight({ sky, glow: glowColor, horizon: 0.8 }),
  // The reels stand before it: the middle steps back.
  (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['rgba(20,0,10,0.55)', 'rgba(20,0,10,0.1)', 'rgba(20,0,10,0.5)']);
    ctx.fillRect(0, 0, w, h);
  },
  ...[78, 1208].map(hangingLantern),
  shelf(shelfColor),
];

/** The reels' cabinet with hollows for the numbers of the lines on both sides, and jewels along its posts. */
const reels = (lacquer: Color, inside: Color): Draw =>
  layers(
    cabinet({
      lacquer,
      inside,
      borders: [134, 276, 418, 563, 707, 851],
      top: 43,
      height: 402,
      dip: { from: 99, to: 891, depth: 20 },
    }),
    ...[13, 900].map((x): Draw => (ctx, _w, h) => {
      const hollow = rounded(x, 13, 78, h - 30, 20);
      ctx.fillStyle = 'rgba(20,0,6,0.6)';
      ctx.fill(hollow);
      innerShadow(ctx, hollow, 'rgba(0,0,0,0.8)', 10, 3);
      ctx.strokeStyle = 'rgba(255,214,120,0.55)';
      ctx.lineWidth = 1.5;
      ctx.stroke(hollow);
    }),
    ...[107, 878].flatMap((x) =>
      [60, 144, 228, 312, 396].map((y, place) =>
        placed(x - 11, y - 11, 22, 22, gem(place % 2 ? 'green' : 'red', 'round')),
      ),
    ),
  );

export const sceneFrames: Frames = {
  LuckyDragonsBackground: tile(
    1280,
    720,
    ...scene(['#1a0418', '#4a0a2c', '#9a1f3a', '#f0703a', '#3a0a2a'], '#ff9a4a', '#7a1424'),
  ),
  LuckyDragonsBackgroundFree: tile(
    1280,
    720,
    ...scene(['#04062e', '#16288a', '#4a3ac8', '#b05af0', '#14104a'], '#7ad0ff', '#2a2a8a'),
  ),
  BgScrollLine: frame(990, 480, reels('#a81a2a', '#5a1440')),
  BgScrollLineFree: frame(990, 480, reels('#3a2ac0', '#1a2a7a')),
  BackgroundListRow: frame(125, 182, panel({ color: '#5a0a20', radius: 14, rimWidth: 4 })),
  BackGroundLine: frame(153, 34, panel({ color: '#5a0a20', radius: 6, rimWidth: 2, shadow: 0 })),
  BGTooltip: frame(230, 64, panel({ color: 'night', radius: 14, rimWidth: 3 })),
  bgEffectCoinWin: frame(
    560,
    170,
    placed(0, 0, 560, 170, glow('yellow', 0.5)),
    placed(20, 15, 520, 140, panel({ color: 'red', lattice: true, radius: 40, rimWidth: 9 })),
    placed(0, 25, 110, 110, lifted(reused(beast('goldDragon')))),
    placed(450, 25, 110, 110, mirrored(lifted(reused(beast('goldDragon'))))),
  ),
};
