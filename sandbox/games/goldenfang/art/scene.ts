import { frame, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { tooltipFrame } from '../../../art/kit/lineB.ts';
import { templeYard } from '../../../art/kit/pagoda.ts';
import type { YardLook } from '../../../art/kit/pagoda.ts';
import { GOLD, linear } from '../../../art/kit/paint.ts';
import { panel, plate, rim, well } from '../../../art/kit/panels.ts';
import { cabinet, shelf } from '../../../art/kit/reelCabinet.ts';

/** Darkens the sides, where the buttons stand. */
const shade: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, ['rgba(10,0,10,0.5)', 'rgba(10,0,10,0.1)', 'rgba(10,0,10,0.4)']);
  ctx.fillRect(0, 0, w, h);
};

/** The middles and widths of the plates under the jackpots' amounts. */
const JACKPOT_PLATES = [
  [325, 216],
  [570, 190],
  [788, 170],
  [985, 150],
] as const;

const scene = (yard: YardLook, lacquer: Color, inside: Color): Draw =>
  layers(
    templeYard(yard),
    shade,
    shelf(lacquer, 608),
    placed(
      182,
      60,
      914,
      542,
      cabinet({ lacquer, inside, borders: [24, 197, 369, 542, 717, 890], top: 37, height: 454 }),
    ),
    ...JACKPOT_PLATES.map(([x, width]) => placed(x - width / 2, 56, width, 38, plate('#2a0508'))),
  );

const NIGHT: YardLook = {
  sky: ['#0e0420', '#34103a', [0.55, '#a03a22'], '#f0a030'],
  haze: '#5a1c20',
  lamps: '#ffd870',
  walls: '#9a6414',
  tiles: '#8a1020',
};
const FREE: YardLook = {
  sky: ['#02102a', '#0a3a5a', [0.55, '#1a8a8a'], '#c0f0a0'],
  haze: '#0c4a4a',
  lamps: '#c8ffd8',
  walls: '#0c6a6a',
  tiles: '#1a3a8a',
};

/** Between the cells of the small board, which the game lays over them. */
const cellLines: Draw = (ctx) => {
  ctx.fillStyle = '#b07a20';
  for (let x = 29; x < 120; x += 25) ctx.fillRect(x, 5, 1, 77);
  for (let y = 30; y < 60; y += 26) ctx.fillRect(5, y, 124, 1);
};

const guideRim: Draw = (ctx, w, h) => rim(ctx, 0, 0, w, h, 22, 6, GOLD);

export const sceneFrames: Frames = {
  GoldenFangBackground: tile(1280, 720, scene(NIGHT, '#9a1420', '#3a0a1e')),
  GoldenFangBackgroundFreeSpin: tile(1280, 720, scene(FREE, '#0c5a6a', '#08303a')),
  BackgroundGroupChoice: frame(
    376,
    120,
    placed(0, 8, 376, 112, panel({ color: '#3a0710', radius: 18, rimWidth: 4, lattice: true })),
  ),
  bgResult: frame(
    150,
    240,
    panel({ color: '#3a0710', radius: 14, rimWidth: 3, shadow: 1 }),
    placed(8, 35, 134, 87, panel({ color: '#1c0306', radius: 6, rimWidth: 3, shadow: 0 }), cellLines),
    placed(12, 190, 126, 30, well('black', 0.5)),
  ),
  BGTooltip: tooltipFrame,
  BGGuide: tile(1280, 720, templeYard(NIGHT), shade, placed(128, 10, 1024, 634, well('#24040c', 0.94, 22), guideRim)),
  // It lies over the pages and covers their edges while they slide.
  BorderBGGuide: frame(1024, 616, placed(0, -18, 1024, 634, guideRim)),
};
