import {
  buttonFrames,
  chest,
  circle,
  clipped,
  clear,
  colorOf,
  faded,
  frame,
  glow,
  layers,
  lifted,
  linear,
  mirrored,
  numbered,
  onGrid,
  oval,
  panel,
  Path2D,
  placed,
  rays,
  roundButton,
  rounded,
  starBadge,
  tile,
  turned,
  within,
} from '../../../art/kit.ts';
import type { Color, Draw, Frames } from '../../../art/kit.ts';
import { relief } from '../../../art/kit/relief.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { oldMan, SKIN } from './figures.ts';
import { banknote, COLLECTED_VALUES } from './money.ts';
import { goldWord, shape } from './shapes.ts';

const stripPlate = (color: Color): Draw => panel({ color, radius: 16, rimWidth: 4, shadow: 0, lattice: true });

/**
 * The wheel's cells by the number of their animation. Those with an amount leave the right half free for it, and the
 * others the last tenth, where the arrow points.
 */
export const wheelCells: Record<number, Draw> = {
  ...Object.fromEntries(
    COLLECTED_VALUES.map((value, index) => [
      index + 1,
      layers(stripPlate(index % 2 ? '#124a8f' : '#0f6a3a'), within(0.05, 0.15, 0.3, 0.7, lifted(banknote(value)))),
    ]),
  ),
  7: layers(stripPlate('#b87a10'), within(0.08, 0.05, 0.24, 0.9, chest())),
  8: layers(
    stripPlate('#b3202f'),
    within(0.08, 0.04, 0.24, 0.9, oldMan),
    within(0.34, 0.2, 0.5, 0.6, goldWord('BONUS', 52)),
  ),
  9: layers(
    stripPlate('#8a2bc0'),
    within(0.08, 0.08, 0.24, 0.84, starBadge()),
    within(0.3, 0.2, 0.56, 0.6, goldWord('FREE SPINS', 40)),
  ),
};

const wheelMovie = (cell: Draw) =>
  thereAndBack(1, 540, 110, (strength) => placed(30, 1, 480, 108, layers(cell, faded(0.15 * strength, glow('white')))));

const arrow = (color: Color): Draw =>
  lifted(
    relief(
      { round: 8, metal: 0.5 },
      onGrid((ctx) => shape(ctx, 'M4 50L70 14Q96 14 96 50Q96 86 70 86Z', colorOf(color))),
    ),
  );

const drumShade: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, [
    clear('#000000', 0.8),
    [0.3, clear('#000000', 0)],
    [0.6, clear('#000000', 0)],
    clear('#000000', 0.85),
  ]);
  ctx.fillRect(0, 0, w, h);
};

export const wheelFrames: Frames = Object.assign(
  {
    Kim: frame(110, 110, arrow('red')),
    Shadow: tile(500, 605, drumShade),
    ...buttonFrames({ up: 'btnSpin', hover: 'btnSpinHover', down: 'btnSpinDisable' }, 150, 150, (press) =>
      roundButton(undefined, 'green', press),
    ),
  },
  ...Object.entries(wheelCells).map(([number, cell]) => wheelMovie(cell)(`item${number}BonusSpin`)),
);

/** A hand that comes out of its sleeve: a fist, or an open palm. */
const hand = (isOpen: boolean): Draw =>
  lifted(
    relief(
      { round: 12, shine: 0.25 },
      onGrid((ctx) => {
        shape(ctx, circle(50, 54, 40), '#8a1c2b');
        shape(ctx, circle(50, 54, 33), '#e8ae2c');
        const lengths = isOpen ? [38, 46, 48, 42] : [0, 0, 0, 0];
        lengths.forEach((length, finger) =>
          shape(ctx, rounded(22 + finger * 14, 52 - length, 13.5, length + 10, 6.5), SKIN),
        );
        if (isOpen) shape(ctx, oval(82, 58, 7.5, 19, 0.7), SKIN);
        shape(ctx, rounded(21, 36, 58, 50, 20), SKIN);
        if (isOpen) return;
        for (const finger of [0, 1, 2, 3])
          shape(ctx, rounded(20 + finger * 15, finger % 3 ? 24 : 28, 15, 38, 7.5), SKIN);
        shape(ctx, rounded(44, 58, 38, 15, 7.5), SKIN);
      }),
    ),
  );

/** The portrait without its shoulders, which must not tilt with the head. */
const head: Draw = onGrid((ctx) =>
  clipped(ctx, new Path2D('M0 0H100V71H66L50 100L34 71H0Z'), () => oldMan(ctx, 100, 100)),
);

/** The old man behind his hands, with his arms spread towards them. */
const torso = (tilt: number): Draw =>
  layers(
    (ctx) => {
      ctx.lineCap = 'round';
      ctx.strokeStyle = linear(ctx, 0, 280, 0, 520, ['#a02436', '#5a0f1a']);
      ctx.lineWidth = 110;
      ctx.stroke(new Path2D('M80 450Q170 350 300 345H480Q610 350 700 450'));
      shape(ctx, 'M240 350Q250 290 390 280Q530 290 540 350L570 620H210Z', '#8a1c2b', [280, 620]);
      for (const y of [440, 500, 560]) shape(ctx, circle(390, y, 12), '#ffd23c', [y - 12, y + 12]);
    },
    placed(205, 10, 370, 370, turned(tilt, head)),
  );

export const amountPlate = stripPlate('#f0d890');
export const multiplierPlate = (times: number): Draw =>
  layers(stripPlate(times === 2 ? 'blue' : 'red'), (ctx, w, h) => goldWord(`×${times}`, h * 0.7)(ctx, w, h));

export const handFrames: Frames = {
  headNormal: frame(780, 620, torso(0)),
  headActive: frame(780, 620, torso(-0.14)),
  handLeftNormal: frame(260, 260, hand(false)),
  handLeftActive: frame(260, 260, hand(true)),
  handRightNormal: frame(260, 260, mirrored(hand(false))),
  handRightActive: frame(260, 260, mirrored(hand(true))),
  ...numbered('lightEffect', 8, 280, 280, (phase) => turned((phase * Math.PI) / 6, rays('yellow', 12, 0.8))),
  BgBlue: frame(300, 72, panel({ color: 'blue', radius: 24, rimWidth: 5 })),
  BgRed: frame(380, 78, panel({ color: 'red', radius: 26, rimWidth: 5 })),
  itemScrollNormal: frame(340, 120, amountPlate),
  itemScroll2X: frame(340, 120, multiplierPlate(2)),
  itemScroll3X: frame(340, 120, multiplierPlate(3)),
  indexWinBonusHand: frame(100, 100, mirrored(arrow('yellow'))),
};
