import { frame, large, numbered } from '../../../art/frames.ts';
import type { Ctx, Draw, Frames } from '../../../art/frames.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { faded, layers, lifted, mirrored, nothing, onGrid, placed, stretched } from '../../../art/kit/combine.ts';
import { explosion, glow, sparkle } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { chance } from '../../../art/kit/noise.ts';
import { clipped, filled, GOLD, linear, lined, striped } from '../../../art/kit/paint.ts';
import { well } from '../../../art/kit/panels.ts';
import { relief } from '../../../art/kit/relief.ts';
import { blob, circle, oval, Path2D, polygon, rounded, star } from '../../../art/kit/shapes.ts';
import { chest } from '../../../art/kit/treasure.ts';
import { cutlass, galleon, INK, parchment, planks, shape, skull, woodPanel } from './pirate.ts';

export const GEM_COLORS = { Red: 'red', Violet: 'purple', Green: 'green', Pink: 'pink' } satisfies Record<
  string,
  Color
>;
const BOOM_FRAMES = 10;

/** The middles of the twelve spots, along the trail that joins them. */
const TRAIL = 'M235 136L421 89L637 51L889 141L873 288L623 295L430 290L225 348L447 465L663 490L912 526L1056 423';

const PALMS = [
  [305, 236],
  [334, 244],
  [362, 232],
  [330, 420],
  [356, 430],
  [530, 405],
  [556, 396],
  [944, 246],
  [970, 256],
  [930, 424],
  [1066, 540],
  [1040, 552],
] as const;

/** Drawn with the pen, its right side in the shade. */
function mountain(ctx: Ctx, x: number, foot: number, height: number): void {
  const [top, middle] = [foot - height, foot - height / 2];
  const peak = `${x + 26} ${top}`;
  const rightSide = `Q${x + 38} ${middle} ${x + 54} ${foot}`;
  shape(ctx, `M${x} ${foot}Q${x + 20} ${middle} ${peak}${rightSide}z`, ['#fff6d8', '#c9b070'], top, foot, 1.8);
  shape(ctx, `M${peak}${rightSide}H${x + 26}L${x + 32} ${middle}z`, ['#8a6234', '#a88a54'], top, foot, 0);
}

/** With lava on its sides and smoke above. */
function volcano(ctx: Ctx, x: number, foot: number): void {
  for (const [dx, dy, r] of [
    [12, -138, 20],
    [-8, -122, 15],
    [4, -108, 10],
  ] as const) {
    shape(ctx, circle(x + dx, foot + dy, r), ['#fff6e0', '#c8b090'], foot - 150, foot - 96, 1.5);
  }
  const cone = `M${x - 92} ${foot}Q${x - 34} ${foot - 30} ${x - 22} ${foot - 94}Q${x} ${foot - 84} ${x + 22} ${foot - 94}Q${x + 34} ${foot - 30} ${x + 92} ${foot}z`;
  shape(ctx, cone, ['#b98a58', '#8a5c34'], foot - 94, foot, 2);
  const lava = `M${x - 20} ${foot - 90}Q${x} ${foot - 80} ${x + 20} ${foot - 90}L${x + 14} ${foot - 52}L${x + 5} ${foot - 64}L${x - 3} ${foot - 28}L${x - 9} ${foot - 62}z`;
  shape(ctx, lava, ['#ffb43c', '#e0401c'], foot - 90, foot - 28, 1.2);
}

function palm(ctx: Ctx, x: number, foot: number, height: number): void {
  const [headX, headY] = [x + height * 0.2, foot - height];
  striped(ctx, `M${x} ${foot}Q${x + 2} ${foot - height / 2} ${headX} ${headY}`, [8, INK], [5, '#a8713c']);
  for (const [dx, dy] of [
    [-30, 14],
    [30, 16],
    [-26, -10],
    [28, -8],
    [2, -22],
  ] as const) {
    const leaf = `M${headX} ${headY}Q${headX + dx * 0.5} ${headY + dy - 18} ${headX + dx} ${headY + dy}Q${headX + dx * 0.5} ${headY + dy - 4} ${headX} ${headY}z`;
    shape(ctx, leaf, ['#7cae4a', '#3f7a34'], headY - 30, headY + 16, 1.2);
  }
}

/** What stands on the island, as if it were raised from the paper. */
const figures = relief({ round: 7, shine: 0.15, shade: 0.6 }, (ctx) => {
  const next = chance(5);
  for (const [left, top] of [
    [480, 200],
    [740, 400],
  ] as const) {
    // The middle one stands behind the others.
    for (const x of [26, 0, 54]) mountain(ctx, left + x, x === 26 ? top - 6 : top, 34 + next() * 22);
  }
  volcano(ctx, 752, 240);
  for (const [x, foot] of PALMS) palm(ctx, x, foot, 44 + next() * 16);
});

/** The sheet between the rolled ends, which lean apart; `inset` is its distance from their middles. */
const sheet = (inset: number): Path2D =>
  polygon([150 + inset, 14], [1130 - inset, 14], [1292 - inset, 624], [inset - 12, 624]);

const land: Draw = (ctx) => {
  const coast = blob(
    [110, 60],
    [420, 24],
    [700, 10],
    [1040, 50],
    [980, 250],
    [1190, 330],
    [1130, 590],
    [700, 600],
    [330, 570],
    [250, 450],
    [90, 400],
    [190, 240],
  );
  // The sea, and the lines by which old maps show its shore.
  const sea = sheet(30);
  shape(ctx, sea, ['rgba(60,150,160,0.5)', 'rgba(40,110,130,0.42)'], 0, 600, 0);
  clipped(ctx, sea, () => {
    for (const width of [56, 38, 20]) lined(ctx, coast, 'rgba(230,250,236,0.26)', width);
  });
  shape(ctx, coast, ['#f6e6b4', '#e9d394', '#dcb872'], 0, 600, 2.5);
};

export const map: Draw = layers(
  (ctx) =>
    clipped(ctx, sheet(0), () =>
      layers(placed(-10, 14, 1300, 620, parchment), placed(0, 14, 1280, 720, land))(ctx, 1280, 720),
    ),
  (ctx) => lined(ctx, TRAIL, 'rgba(140,30,14,0.7)', 4, [12, 10]),
  placed(0, 14, 1280, 720, lifted(figures, 5, 3)),
  placed(1030, 106, 112, 112, faded(0.8, galleon)),
  placed(130, 470, 110, 110, faded(0.6, skull)),
);

export const mark = (phase: number): Draw =>
  layers(
    placed(0, 25, 150, 150, glow('white', 0.75 + 0.25 * Math.sin(phase * 2 * Math.PI))),
    placed(
      35,
      60,
      80,
      80,
      lifted(
        onGrid((ctx) => {
          striped(ctx, 'M18 16L82 84M84 16L16 84', [24, INK], [17, '#e0261f']);
        }),
      ),
    ),
  );

/** The blast fades and leaves a hole. */
const boom = (index: number): Draw =>
  layers(
    (ctx) => {
      shape(ctx, oval(105, 142, 46, 27), ['#c79a55', '#8d5c26'], 115, 170, 1.5);
      shape(ctx, oval(105, 141, 34, 17), ['#150902', '#4a2810'], 124, 160, 0);
    },
    index < BOOM_FRAMES - 1 ? placed(5, 37, 200, 200, explosion((index + 1) / BOOM_FRAMES)) : nothing,
  );

function gemFrames(name: string, color: Color): Frames {
  return numbered(`gemAnimated${name}`, 6, 90, 100, (phase) => {
    const twinkle = Math.sin(phase * Math.PI);
    return layers(
      placed(5, 10, 80, 80, lifted(gem(color))),
      placed(40, 6, 48, 48, stretched(twinkle, twinkle, sparkle())),
    );
  });
}

const roll: Draw = (ctx, w, h) => {
  const paper = rounded(4, 4, w - 8, h - 8, 16);
  filled(ctx, paper, linear(ctx, 0, 0, w, 0, ['#9a6a2c', '#f9e9bf', '#dcb670', '#7c4e1c']));
  lined(ctx, paper, INK, 2);
  shape(ctx, oval(w / 2, 15, w / 2 - 10, 8), ['#5a3410', '#b98a48'], 6, 24);
};

const compass: Draw = onGrid((ctx) => {
  shape(ctx, circle(50, 50, 46), GOLD);
  shape(ctx, circle(50, 50, 38), ['#fffaf0', '#e6cf9c']);
  shape(ctx, star(50, 50, 4, 24, 6, Math.PI / 4), ['#2c7fb8'], 0, 1, 0.6);
  shape(ctx, star(50, 50, 4, 35, 7), ['#d9261f', [0.5, '#d9261f'], [0.5, '#1c3350']], 0, 100, 0.6);
});

const door: Draw = layers(woodPanel(6, 12), placed(390, 250, 220, 220, lifted(compass)));

export const treasureFrames: Frames = large(0.7, {
  bgBonus: frame(640, 360, planks(45)),
  mapBonus: frame(1280, 720, map),
  paperLeft: frame(64, 660, roll),
  paperRight: frame(64, 660, mirrored(roll)),
  bonusKiem: frame(190, 190, lifted(cutlass)),
  bonusCompass: frame(170, 170, placed(44, 44, 104, 104, lifted(compass))),
  bonusXu: frame(120, 110, coinPile(3)),
  bonusCoin: frame(130, 70, placed(0, 4, 60, 60, lifted(coin())), placed(70, 4, 60, 60, lifted(coin()))),
  BGExplosive: frame(200, 56, woodPanel(14, 3)),
  DoorLeft: frame(640, 720, door),
  DoorRight: frame(640, 720, mirrored(door)),
  ...numbered('ItemBonus', 8, 150, 170, mark),
  ...numbered('effectBoomBonus', BOOM_FRAMES, 210, 274, (_, index) => boom(index)),
  ...Object.assign({}, ...Object.entries(GEM_COLORS).map(([name, color]) => gemFrames(name, color))),
});

/** The middle of each gem in the info bar. */
const BAR_GEMS = [
  ['red', 410, 56],
  ['purple', 410, 98],
  ['green', 662, 56],
  ['pink', 662, 98],
] as const;

export const infoBarFrames: Frames = {
  bgInfoBonus: frame(
    1280,
    120,
    placed(-10, 22, 1300, 110, woodPanel(8, 5, ['#4a2610', '#200e04'])),
    // For the bet and the win.
    ...[90, 985].map((x) => placed(x, 40, 190, 78, well('black', 0.5, 12))),
    placed(380, 33, 490, 86, parchment),
    ...BAR_GEMS.map(([color, x, y]) => placed(x - 17, y - 17, 34, 34, gem(color))),
    placed(296, 42, 74, 70, chest()),
  ),
};
