/*
 * Draws the large pictures around the reels: both backgrounds, the panels, the waiting room, the
 * waving flags and a swinging lantern. Small functions return a Draw, a function that paints on a
 * canvas context within a given width and height, and these are nested and stacked until a frame
 * table gives the result a name and a size. Order in a stack matters, since what is painted later
 * covers what came before. The coordinates are fixed numbers chosen for the stated frame sizes, so
 * a frame's size and its content have to change together.
 */
import { frame, numbered, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { dark, light } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import { tooltipFrame } from '../../../art/kit/lineB.ts';
import { clipped, filled, GOLD, linear, moved } from '../../../art/kit/paint.ts';
import { panel, plate, rim, well } from '../../../art/kit/panels.ts';
import { cabinet, shelf } from '../../../art/kit/reelCabinet.ts';
import { relief } from '../../../art/kit/relief.ts';
import { circle, polygon, rect, rounded } from '../../../art/kit/shapes.ts';
import type { SkeletonTable } from '../../../art/skeletons/Skeleton.ts';
import { castle, ironLantern, tower, wall } from './castle.ts';
import type { CastleLook } from './castle.ts';
import { LACQUER } from './controls.ts';
import { general, heroBackdrop, HEROES } from './heroes.ts';
import { symbolRow } from './popups.ts';

/** The middle and the size of the plates under the three smaller jackpots' amounts. */
const JACKPOT_PLATES = [
  [640, 181, 300, 48],
  [367, 181, 210, 42],
  [925, 181, 210, 42],
] as const;

/**
 * The look of the normal background. A bare colour in `sky` takes its place from its neighbours,
 * while a pair pins it: the bright band sits at 0.65 of the height.
 */
const DUSK: CastleLook = {
  sky: ['#0a1a44', '#1f4a86', [0.45, '#6f7fb8'], [0.65, '#ffc08a'], '#2a2440'],
  glow: '#ffc890',
  stone: '#6d7796',
  roofs: '#2c4f8c',
  ground: '#2c4a34',
};
/**
 * The look of the free spin background. Its pinned sky stops are the same 0.45 and 0.65 as in
 * DUSK, so the horizon does not jump when one picture replaces the other.
 */
const BATTLE: CastleLook = {
  sky: ['#1a0206', '#5a0a14', [0.45, '#c8321a'], [0.65, '#ffc44a'], '#2a0608'],
  glow: '#ff9a3a',
  stone: '#6a4450',
  roofs: '#7a1420',
  ground: '#3a1a14',
};

/**
 * The castle comes first because the rest stands in front of it, and the plates come after the
 * cabinet because they reach over its upper edge: the cabinet starts at y 178, a plate of height
 * 48 around 181 spans 157 to 205. The top panel starts at -20, so its upper rim is cut off by the
 * picture's edge. Plates are listed by their middle, hence the halves: 640 and 300 give a left
 * edge of 490.
 */
const scene = (look: CastleLook, lacquer: Color, inside: Color): Draw =>
  layers(
    castle(look),
    placed(
      206,
      178,
      872,
      452,
      cabinet({ lacquer, inside, borders: [52, 204, 357, 512, 667, 826], top: 30, height: 394 }),
    ),
    shelf(lacquer, 614),
    placed(453, -20, 374, 139, panel({ color: '#0a1226', radius: 24, rimWidth: 4, shadow: 1 })),
    ...JACKPOT_PLATES.map(([x, y, width, height]) =>
      placed(x - width / 2, y - height / 2, width, height, plate('#0a1226')),
    ),
  );

const board = (color: Color, rimWidth: number): Draw => panel({ color, radius: 30, rimWidth });

/**
 * The glow keeps its height of 560 whatever the panel's, so it ends 580 below `y`; a panel much
 * lower than the two used here would let it spill out.
 */
const lit = (y: number, height: number): Draw =>
  layers(
    placed(0, y, 1000, height, board(LACQUER, 10)),
    placed(20, y + 20, 960, 560, glow('sky', 0.4), rays('sky', 24, 0.5)),
  );

/** A castle in the distance, and the hill on which the flags and the start button stand. */
const land: Draw = (ctx, w, h) =>
  clipped(ctx, rounded(18, 24, w - 36, h - 38, 22), () => {
    // At half the size of the castle behind the reels.
    moved(ctx, [0, 0, 0, 0.5, 0.5], () => {
      // Numbers in here count double: 1320, shared by the wall and the towers, lands at 660 on the
      // frame, and `2 * w` covers its full width.
      wall(ctx, 0, 1120, 2 * w, 1320, '#24507a');
      for (const [x, top, width] of [
        [166, 1000, 92],
        [360, 900, 120],
        [644, 1020, 88],
        [970, 880, 140],
        [1224, 1000, 88],
        [1542, 910, 124],
        [1808, 990, 96],
      ] as const) {
        tower(ctx, x, top, width, 1320, { stone: '#3a6c98', roofs: '#2c5f88' });
      }
    });
    // The hill must be painted after the towers, as it hides their feet. Its edge runs from 644 at
    // the sides to 616 in the middle, halfway between 644 and the control point at 588, and so
    // stays above their 660. The gradient starts at 610, just over that crest.
    const grass = linear(ctx, 0, 610, 0, h, ['#5f9a4a', [0.12, '#3a6a3a'], '#14301f']);
    filled(ctx, `M0 644Q${w / 2} 588 ${w} 644V${h}H0z`, grass);
  });

export const sceneFrames: Frames = {
  GoldenFangBackground: tile(1280, 720, scene(DUSK, '#1c4470', '#0c1c3a')),
  GoldenFangBackgroundFreeSpin: tile(1280, 720, scene(BATTLE, '#8a1420', '#34081a')),
  // The title stands on the picture's upper edge and the line's win on its lower one.
  bgResult: frame(160, 46, placed(0, 10, 160, 25, panel({ color: '#081426', radius: 8, rimWidth: 2, shadow: 0 }))),
  bgCoinBigWin: frame(560, 76, panel({ color: LACQUER, radius: 38, rimWidth: 6, shadow: 0 })),
  BGGroupCollectMiniGame: frame(
    330,
    58,
    placed(30, 2, 298, 54, panel({ color: LACQUER, radius: 22, rimWidth: 3 })),
    placed(38, 17, 58, 26, well('black', 0.6)),
  ),
  BGTooltip: tooltipFrame,
  // Higher above the middle than below it, where the gifts reach further out.
  bgFreeSpin: frame(1000, 680, lit(40, 630)),
  // Its own bar hides the game's, so that the buttons below the panel stand free.
  BGGuide: frame(1280, 720, shelf('#12304c', 612), placed(75, 84, 1118, 530, board('#0e2238', 8))),

  // The waiting room
  contentWaitingRoom: frame(1000, 720, lit(6, 721), land),
  borderContent: frame(487, 264, well('#060e20', 0.92, 16), (ctx, w, h) => rim(ctx, 0, 0, w, h, 16, 7, GOLD)),
  BorderBGGuide: frame(350, 290, placed(12, 0, 338, 290, panel({ color: '#5a0a14', radius: 18, rimWidth: 4 }))),
  listHeroBlue: frame(228, 76, symbolRow([3, 4, 5], 76, 76)),
  ListHeroGreen: frame(250, 76, symbolRow([3, 3, 3], 76, 76, 12)),
  listHeroRed: frame(220, 72, symbolRow([5, 1], 72, 100, 26)),
  contentWaiting: frame(872, 564, board('#4b1f9e', 8)),
  bannerGeneralBlue: frame(686, 358, (ctx, w, h) =>
    clipped(ctx, rounded(0, 0, w, h, 16), () =>
      layers(heroBackdrop(3), placed(193, 6, 300, 400, general(3)))(ctx, w, h),
    ),
  ),
};

/** A war flag on its pole. The cloth waves once in a round of `phase`. */
const warFlag =
  (color: string, phase: number): Draw =>
  (ctx, _w, h) => {
    // The factor `x - 22` holds the cloth still at the pole and lets it swing up to 9 at the free
    // end: 200 * 0.045. A phase of 0 and of 1 give the same sine, so the movement repeats without
    // a jump.
    const wave = (x: number): number => Math.sin(x / 34 - phase * 2 * Math.PI) * (x - 22) * 0.045;
    const xs = Array.from({ length: 21 }, (_, step) => 22 + step * 10);
    const edge = (y: number) => xs.map((x) => [x, y + wave(x)] as const);
    // The lower edge is reversed so that the outline runs round the cloth instead of crossing it.
    // The point at 206 cuts a notch 16 deep into the end at 222.
    const cloth = polygon(...edge(44), [206, 75 + wave(206)], ...edge(106).toReversed());
    ctx.fillStyle = linear(
      ctx,
      22,
      0,
      222,
      0,
      xs.map((x) => {
        // The cosine follows the slope of the wave's sine, so the shading travels with the folds:
        // up to 0.2 lighter on one side and up to 0.4 darker on the other.
        const slope = Math.cos(x / 34 - phase * 2 * Math.PI);
        return slope > 0 ? light(color, slope * 0.2) : dark(color, -slope * 0.4);
      }),
    );
    ctx.fill(cloth);
    // Set only after the cloth is filled, which still needs the shaded gradient. The pole then
    // covers the part of the outline left of 22.
    ctx.fillStyle = ctx.strokeStyle = linear(ctx, 0, 0, 0, h, GOLD);
    ctx.lineWidth = 4;
    ctx.stroke(cloth);
    ctx.fillRect(14, 14, 8, h - 14);
    ctx.fill(circle(18, 11, 9));
  };

const flag = (name: string, hero: number): Frames =>
  numbered(name, 6, 234, 190, (phase) =>
    relief({ round: 8, carve: 6, shine: 0.3 }, warFlag(dark(HEROES[hero]!.color, 0.35), phase)),
  );

export const flagFrames: Frames = { ...flag('colam', 3), ...flag('coLuc', 4), ...flag('coDo', 5) };

const cord: Draw = (ctx, w, h) =>
  filled(ctx, rect(w / 2 - 1.5, 0, 3, h), linear(ctx, 0, 0, 0, h, ['rgba(255,200,90,0)', '#f2a91c']));

/**
 * The cord's offset of 75 is half its picture's height, so it swings from its upper end, and the
 * lantern hangs at 144, just before the cord ends at 150. As children of the cord, light and
 * lantern follow its swing. Both tracks end on the value they began with, which lets the animation
 * loop, and the lantern swings out furthest while the cord passes its middle.
 */
export const skeletons: SkeletonTable = {
  AtlasLongDenBones: {
    bones: {
      cord: { picture: frame(8, 150, cord), x: -24, y: -200, offset: [0, 75] },
      light: { picture: frame(200, 200, glow('orange', 0.7)), parent: 'cord', y: 196, additive: true },
      lantern: { picture: frame(120, 140, ironLantern), parent: 'cord', y: 144, offset: [0, 66] },
    },
    animations: {
      shake: {
        cord: {
          turn: { 0: -3, 1: 3, 2: -3 },
        },
        lantern: {
          turn: { 0: 0, 0.5: -5, 1.5: 5, 2: 0 },
        },
      },
    },
  },
};
