/*
 * Paints the stage behind the game and the cabinet around the reels, each in one colouring for
 * ordinary play and one for free spins, along with smaller plates and the banner for a win. The
 * two versions share the same drawing functions and differ only in the colours passed in, so
 * nothing shifts when one replaces the other. The stage uses coordinates of the whole 1280 by 720
 * picture, while the cabinet is a separate picture with its own.
 */
import { frame, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, lifted, mirrored, placed } from '../../../art/kit/combine.ts';
import { dragonFace } from '../../../art/kit/dragonFace.ts';
import { glow } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { templeYard } from '../../../art/kit/pagoda.ts';
import type { YardLook } from '../../../art/kit/pagoda.ts';
import { filled, innerShadow } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { cabinet, shelf } from '../../../art/kit/reelCabinet.ts';
import { rounded } from '../../../art/kit/shapes.ts';

const lacquered = (color: Color, radius: number): Draw => panel({ color, radius, rimWidth: 5, lattice: true });

/** Plaques behind the jackpots' texts, the largest for two. Their lower edges vanish behind the cabinet. */
const plaques = (color: Color): Draw =>
  layers(
    placed(396, -70, 500, 260, glow('orange', 0.55)),
    ...[360, 935].map((x) => placed(x - 96, 70, 192, 106, lacquered(color, 24))),
    placed(476, -40, 340, 216, lacquered(color, 30)),
    placed(488, 6, 316, 76, well('black', 0.4, 16)),
    placed(506, 85, 280, 50, well('black', 0.4, 14)),
  );

/** A tower on each side of the reels, with a hollow for the lines' numbers. */
const tower = (x: number, color: Color): Draw =>
  layers(placed(x, 116, 110, 484, lacquered(color, 28)), (ctx) => {
    // The hollow is 80 wide in a tower of 110, and the 30 pixels left over are split 10 and 20.
    // Comparing with 640, the middle of the stage, mirrors the split: the left tower's hollow
    // starts at 161, the right one's at 1056, and the wider rim faces the reels on both sides.
    const hollow = rounded(x + (x < 640 ? 10 : 20), 127, 80, 460, 18);
    filled(ctx, hollow, 'rgba(20,0,6,0.6)');
    // Follows the fill, so that the shadow darkens the hollow's edge instead of being covered by
    // it.
    innerShadow(ctx, hollow, 'rgba(0,0,0,0.8)', 10, 3);
  });

/**
 * The list runs from back to front. The yard fills the picture and has to come first; the shelf
 * comes last and lies over the feet of whatever it meets.
 */
const scene = (yard: YardLook, lacquer: Color): Draw[] => [
  templeYard(yard),
  plaques(lacquer),
  ...[151, 1036].map((x) => tower(x, lacquer)),
  shelf(lacquer),
];

/** The cabinet around the reels' window, with jewels along its posts. The picture reaches over both towers. */
const reels = (lacquer: Color, inside: Color): Draw =>
  layers(
    placed(
      58,
      -4,
      812,
      454,
      cabinet({ lacquer, inside, borders: [47, 189, 331, 476, 620, 764], top: 22, height: 402 }),
    ),
    ...[80, 847].flatMap((x) =>
      [94, 177, 260, 343].map((y, place) => placed(x - 9, y - 9, 18, 18, gem(place % 2 ? 'green' : 'red', 'round'))),
    ),
  );

/**
 * Both cabinets need the same size of 926 by 452, because `reels` places its parts in fixed
 * pixels. The plate `BackGroundLine` is drawn 4 pixels beyond its frame on each side, 161 by 42 in
 * 153 by 34, so its rim of one pixel falls outside and only the plain surface shows.
 */
export const sceneFrames: Frames = {
  LuckyDragonsBackground: tile(
    1280,
    720,
    ...scene(
      {
        sky: ['#14041c', '#4a0c34', [0.6, '#c04a3a'], '#f0a04a'],
        haze: '#8a2a3a',
        lamps: '#ffc860',
        walls: '#8a1820',
        tiles: '#1a6a5a',
      },
      '#7a1424',
    ),
  ),
  LuckyDragonsBackgroundFree: tile(
    1280,
    720,
    ...scene(
      {
        sky: ['#04062e', '#16288a', [0.6, '#6a5ae0'], '#b08af0'],
        haze: '#3a48b0',
        lamps: '#9ae0ff',
        walls: '#2a2a8a',
        tiles: '#5a2aa0',
      },
      '#2a2a8a',
    ),
  ),
  BgScrollLine: frame(926, 452, reels('#a81a2a', '#5a1440')),
  BgScrollLineFree: frame(926, 452, reels('#3a2ac0', '#1a2a7a')),
  BackgroundListRow: frame(125, 182, panel({ color: '#5a0a20', radius: 14, rimWidth: 4 })),
  BackGroundLine: frame(
    153,
    34,
    placed(-4, -4, 161, 42, panel({ color: '#5a0a20', radius: 2, rimWidth: 1, shadow: 0 })),
  ),
  BGTooltip: frame(230, 64, panel({ color: 'night', radius: 14, rimWidth: 3 })),
  bgEffectCoinWin: frame(
    560,
    170,
    placed(0, 0, 560, 170, glow('yellow', 0.5)),
    placed(20, 15, 520, 140, panel({ color: 'red', lattice: true, radius: 40, rimWidth: 9 })),
    placed(0, 25, 110, 110, lifted(dragonFace('gold'))),
    placed(450, 25, 110, 110, mirrored(lifted(dragonFace('gold')))),
  ),
};
