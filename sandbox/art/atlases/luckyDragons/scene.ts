import type { Ctx, Draw, Frames } from '../../kit.ts';
import {
  beast,
  clear,
  clipped,
  dark,
  frame,
  gem,
  glow,
  GOLD,
  innerShadow,
  latticeOver,
  lantern,
  light,
  lifted,
  linear,
  mirrored,
  panel,
  placed,
  reused,
  rim,
  rounded,
  shadowed,
  templeNight,
  tile,
} from '../../kit.ts';

/** The strip at the bottom on which the bar's boxes lie. */
const shelf =
  (color: string): Draw =>
  (ctx, w, h) => {
    const top = 604;
    ctx.fillStyle = linear(ctx, 0, top, 0, h, [light(color, 0.16), color, dark(color, 0.6)]);
    ctx.fillRect(0, top, w, h - top);
    latticeOver(ctx, rounded(0, top, w, h - top, 0), w, h, 'rgba(255,220,140,0.08)', 30);
    ctx.fillStyle = linear(ctx, 0, top - 3, 0, top + 5, GOLD);
    ctx.fillRect(0, top - 3, w, 7);
    ctx.fillStyle = 'rgba(0,0,0,0.45)';
    ctx.fillRect(0, top + 4, w, 3);
  };

const scene = (sky: readonly string[], glowColor: `#${string}`, shelfColor: string): Draw[] => [
  templeNight({ sky, glow: glowColor, horizon: 0.8 }),
  // The reels stand before it: the middle steps back.
  (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['rgba(20,0,10,0.55)', 'rgba(20,0,10,0.1)', 'rgba(20,0,10,0.5)']);
    ctx.fillRect(0, 0, w, h);
  },
  placed(18, -14, 92, 120, reused(lantern())),
  placed(1170, -14, 92, 120, reused(lantern())),
  shelf(shelfColor),
];

/** Where the columns end, from the left edge of the frame. */
const borders = [134, 276, 418, 563, 707, 851];
const windowTop = 43;
const windowHeight = 402;

function paintWindow(ctx: Ctx, tone: string): void {
  const [x, w] = [borders[0]!, borders.at(-1)! - borders[0]!];
  const shape = rounded(x, windowTop, w, windowHeight, 14);
  ctx.fillStyle = linear(ctx, 0, windowTop, 0, windowTop + windowHeight, [
    dark(tone, 0.55),
    dark(tone, 0.1),
    dark(tone, 0.55),
  ]);
  ctx.fill(shape);
  clipped(ctx, shape, () => {
    borders.slice(0, -1).forEach((left, column) => {
      const width = borders[column + 1]! - left;
      ctx.fillStyle = linear(ctx, left, 0, left + width, 0, [
        'rgba(0,0,0,0.4)',
        clear(light(tone, 0.6), 0.16),
        'rgba(0,0,0,0.4)',
      ]);
      ctx.fillRect(left, windowTop, width, windowHeight);
    });
  });
  for (const border of borders.slice(1, -1)) {
    ctx.fillStyle = linear(ctx, border - 3, 0, border + 3, 0, ['#7a3c04', '#ffe27a', '#fffbe0', '#d48a14', '#7a3c04']);
    ctx.fillRect(border - 3, windowTop, 6, windowHeight);
  }
  innerShadow(ctx, shape, 'rgba(0,0,0,0.85)', 22, 6);
  rim(ctx, x - 12, windowTop - 12, w + 24, windowHeight + 24, 24, 12, GOLD);
}

/** The reels' frame: a lacquered cabinet with hollows for the numbers of the lines on both sides. */
const cabinet =
  (lacquer: string, tone: string): Draw =>
  (ctx, w, h) => {
    const body = rounded(4, 4, w - 8, h - 10, 30);
    shadowed(ctx, 'rgba(0,0,0,0.75)', 10, 4, () => {
      ctx.fillStyle = linear(ctx, 0, 0, 0, h, [light(lacquer, 0.35), lacquer, dark(lacquer, 0.5)]);
      ctx.fill(body);
    });
    latticeOver(ctx, body, w, h, 'rgba(255,210,120,0.14)', 24);
    rim(ctx, 4, 4, w - 8, h - 10, 30, 7, GOLD);
    for (const x of [13, 900]) {
      const hollow = rounded(x, 13, 78, h - 30, 20);
      ctx.fillStyle = 'rgba(20,0,6,0.6)';
      ctx.fill(hollow);
      innerShadow(ctx, hollow, 'rgba(0,0,0,0.8)', 10, 3);
      ctx.strokeStyle = 'rgba(255,214,120,0.55)';
      ctx.lineWidth = 1.5;
      ctx.stroke(hollow);
    }
    paintWindow(ctx, tone);
    // Jewels along the posts.
    for (const x of [107, 878]) {
      for (let place = 0; place < 5; place++) {
        const y = 60 + place * 84;
        placed(x - 11, y - 11, 22, 22, gem(place % 2 ? 'green' : 'red', 'round'))(ctx, w, h);
      }
    }
  };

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
  BgScrollLine: frame(990, 480, cabinet('#a81a2a', '#5a1440')),
  BgScrollLineFree: frame(990, 480, cabinet('#3a2ac0', '#1a2a7a')),
  bgEffectCoinWin: frame(
    560,
    170,
    placed(0, 0, 560, 170, glow('yellow', 0.5)),
    placed(20, 15, 520, 140, panel({ color: 'red', lattice: true, radius: 40, rimWidth: 9 })),
    placed(0, 25, 110, 110, lifted(reused(beast('goldDragon')))),
    placed(450, 25, 110, 110, mirrored(lifted(reused(beast('goldDragon'))))),
  ),
};
