/*
 * Paints the things of a bonus game: coins, a shell, a chest, a banner, arrows and slabs. Solid
 * pieces are prepared once as parts with an anchor point, and the exported functions set them on a
 * grid, moved and stretched by `phase` or `open`. Within such a function the order of the calls is
 * the order of depth, from the light at the back to the piece in front. The arrows and the slab
 * instead take their measures from the frame they are given.
 */
import type { Ctx, Draw } from '../../../../art/frames.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { faded, layers, placed } from '../../../../art/kit/combine.ts';
import { chance } from '../../../../art/kit/noise.ts';
import { clipped, filled, innerShadow, linear, radial } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { ribbon } from '../../../../art/kit/ribbons.ts';
import { grid, part } from '../../../../art/kit/seaParts.ts';
import type { Part } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, polygon, rounded } from '../../../../art/kit/shapes.ts';
import { setFont } from '../../../../art/kit/text.ts';

const GOLD = '#ffb81f';
/**
 * Shared by the coins and the gold arrow, which only changes `round`.
 */
const METAL = { round: 9, shine: 0.95, metal: 0.8, carve: 3, polish: 18 } as const;

/** A large coin with a sign on it, on a grid of 200 by 200 with a margin. */
const bigCoin = (metal: string, face: string, sign: (ctx: Ctx) => void): Part =>
  part([170, 170], [85, 85], METAL, (ctx) => {
    filled(ctx, circle(85, 85, 76), metal);
    // This darker disc shows as a groove 4 wide between the rim and the face, from 58 to 62.
    filled(ctx, circle(85, 85, 62), dark(metal, 0.42));
    filled(ctx, circle(85, 85, 58), face);
    ctx.fillStyle = metal;
    for (let i = 0; i < 28; i++) {
      const a = (i / 28) * Math.PI * 2;
      // The beads sit at radius 69, halfway across the rim that runs from 62 to 76.
      ctx.fill(circle(85 + Math.cos(a) * 69, 85 + Math.sin(a) * 69, 3));
    }
    // Signs are drawn around (0, 0), so the origin has to move to the coin's middle before `sign`
    // runs.
    ctx.translate(85, 85);
    ctx.fillStyle = ctx.strokeStyle = light(metal, 0.45);
    sign(ctx);
  });

const letter =
  (sign: string): ((ctx: Ctx) => void) =>
  (ctx) => {
    setFont(ctx, 86, 900);
    ctx.textAlign = 'center';
    ctx.textBaseline = 'middle';
    ctx.fillText(sign, 0, 5);
  };

const CROWN = 'M-38 24L-44 -20L-18 0L0 -34L18 0L44 -20L38 24z';
const shape =
  (path: string): ((ctx: Ctx) => void) =>
  (ctx) =>
    ctx.fill(new Path2D(path));

const closed = bigCoin(GOLD, '#d8202a', letter('?'));
/**
 * The position in this list is the value that `valueCoin` takes, so a new order would show wrong
 * coins.
 */
const FACES: readonly Part[] = [
  bigCoin('#e08a4a', '#8a4a1a', shape('M0 -36L10 -11L37 -11L15 5L24 32L0 16L-24 32L-15 5L-37 -11L-10 -11z')),
  bigCoin(
    '#d0d8ea',
    '#4a6a9a',
    shape('M0 36C-50 6 -44 -34 -18 -32C-6 -32 0 -22 0 -14C0 -22 6 -32 18 -32C44 -34 50 6 0 36z'),
  ),
  bigCoin(GOLD, '#b8701a', shape(CROWN)),
  bigCoin(
    '#5af0c0',
    '#0a7a6a',
    shape('M0 38C-8 20 -8 14 -14 8C-40 16 -44 -16 -20 -16C-26 -42 26 -42 20 -16C44 -16 40 16 14 8C8 14 8 20 0 38z'),
  ),
  bigCoin('#ff8ae0', '#8a1ab0', shape('M-26 -30H26L44 -8L0 38L-44 -8z')),
];

/** The coin that hides its value as it turns; `phase` runs from 0 to 1. */
export const hiddenCoin = (phase: number): Draw =>
  grid(200, 200, (ctx) => {
    // The coin is seen edge-on at phases 0.2, 0.6 and 1, and flat at 0, 0.4 and 0.8. The lower
    // bound of 0.08 below keeps a thin edge in view where the cosine reaches zero.
    const turn = Math.cos(phase * Math.PI * 2.5);
    closed(ctx, 100, 100 - Math.sin(phase * Math.PI) * 12, 0, Math.max(0.08, Math.abs(turn)), 1);
    // The flash starts here and grows to a radius of 95, with 47.5 at phase 0.65. Before 0.3 the
    // radius would be negative, which a canvas gradient refuses.
    if (phase < 0.3) return;
    const r = 95 * ((phase - 0.3) / 0.7);
    ctx.fillStyle = radial(ctx, 100, 100, 0, r, ['#ffffff', clear('#ffe05a', 0.8), clear('#ffb02a', 0)]);
    ctx.fill(circle(100, 100, r));
  })();

/**
 * Takes whole numbers from 0 to 4; anything else finds no face and throws.
 */
export const valueCoin = (value: number): Draw => grid(200, 200, (ctx) => FACES[value]!(ctx, 100, 100))();

const shellHalf = part([160, 96], [80, 90], { round: 22, shine: 0.75, carve: 4 }, (ctx) => {
  const fan =
    'M70 94C26 92 2 62 6 40C14 26 24 26 30 18C38 8 50 12 58 6C68 0 92 0 102 6C110 12 122 8 130 18C136 26 146 26 154 40C158 62 134 92 90 94z';
  filled(ctx, fan, radial(ctx, 80, 98, 0, 100, ['#fff0c8', '#ff9a5a', [0.7, '#ff5a7a'], '#ffc0d0']));
  clipped(ctx, fan, () => {
    ctx.strokeStyle = clear('#8a1a3a', 0.65);
    ctx.lineWidth = 3;
    // Nine ribs start from one point below the hinge and spread to the top, 21 apart there; the
    // clip cuts them off at the shell's edge.
    for (let i = -4; i <= 4; i++) ctx.stroke(new Path2D(`M80 104Q${80 + i * 10} 46 ${80 + i * 21} -8`));
  });
});

/** A shell that opens; `open` runs from 0 to 1. */
export const bonusShell = (open: number): Draw =>
  grid(180, 170, (ctx) => {
    if (open > 0) {
      ctx.fillStyle = radial(ctx, 90, 92, 0, 88, [
        clear('#fffbe0', open),
        [0.5, clear('#ffd88a', 0.5 * open)],
        clear('#ffd88a', 0),
      ]);
      ctx.fill(circle(90, 92, 88));
    }
    // The back half stretches upwards from its hinge, from 0.55 of its height when shut to 1.27
    // when open.
    shellHalf(ctx, 90, 122, 0, 1.04, 0.55 + open * 0.72);
    if (open > 0.15) filled(ctx, oval(90, 120, 74, 8 + open * 14), linear(ctx, 0, 96, 0, 140, ['#8a1a4a', '#ffa8c0']));
    // The negative height flips the same part, so it hangs down as the front half and covers the
    // hinge.
    shellHalf(ctx, 90, 116, 0, 1.06, -0.52);
  })();

const chestBody = part([220, 120], [110, 60], { round: 14, shine: 0.5, carve: 3 }, (ctx) => {
  const crate = new Path2D('M8 6H212L200 112H20z');
  filled(ctx, crate, linear(ctx, 0, 0, 0, 120, ['#c8702a', '#7a3a10']));
  // The clip ends the seams at the slanted sides; the gold bands come after it and may reach past
  // the crate.
  clipped(ctx, crate, () => {
    ctx.strokeStyle = '#4a1e06';
    ctx.lineWidth = 3;
    for (const y of [32, 60, 88]) ctx.stroke(new Path2D(`M0 ${y}H220`));
  });
  ctx.fillStyle = GOLD;
  ctx.fill(new Path2D('M4 2H216V18H4zM14 100H206L205 116H15zM22 6H44L48 112H30zM176 6H198L190 112H172z'));
  ctx.fill(rounded(90, 2, 40, 46, 9));
  ctx.fillStyle = '#3a1604';
  ctx.fill(circle(110, 20, 7));
  ctx.fill(new Path2D('M106 22H114L117 38H103z'));
});

const chestLid = part([224, 90], [112, 84], { round: 24, shine: 0.55, carve: 3 }, (ctx) => {
  const dome = new Path2D('M8 86C6 30 40 6 112 6C184 6 218 30 216 86z');
  filled(ctx, dome, linear(ctx, 0, 0, 0, 90, ['#d88a3a', '#8a4414']));
  clipped(ctx, dome, () => {
    ctx.strokeStyle = '#4a1e06';
    ctx.lineWidth = 3;
    for (const r of [26, 52]) ctx.stroke(oval(112, 90, 110 - r * 0.7, 84 - r));
    ctx.fillStyle = GOLD;
    ctx.fill(new Path2D('M24 0H48V90H24zM176 0H200V90H176z'));
    ctx.fillRect(0, 74, 224, 16);
  });
});

const heap = part([180, 60], [90, 50], { round: 6, shine: 0.95, metal: 0.75 }, (ctx) => {
  // A fixed seed gives the same heap each time.
  const random = chance(3);
  for (let i = 0; i < 34; i++) {
    const x = 90 + (random() - 0.5) * 150;
    // The heap is domed: a coin can lie up to 36 high in the middle, but only about 6 at the ends,
    // where x is 15 or 165.
    const y = 50 - (1 - ((x - 90) / 82) ** 2) * 36 * random();
    filled(ctx, oval(x, y, 13, 8, random() - 0.5), light(GOLD, random() * 0.25));
  }
  for (const [x, y, tone] of [
    [56, 26, '#ff2a4a'],
    [92, 14, '#2ad07a'],
    [126, 24, '#3a9aff'],
  ] as const)
    filled(ctx, polygon([x - 10, y], [x - 5, y - 9], [x + 5, y - 9], [x + 10, y], [x, y + 12]), tone);
});

/** A chest of treasure that opens; `open` runs from 0 to 1. */
export const bonusChest = (open: number): Draw =>
  grid(240, 220, (ctx) => {
    if (open > 0) {
      ctx.fillStyle = radial(ctx, 120, 100, 0, 118, [
        clear('#fffbe0', open),
        [0.5, clear('#ffc83a', 0.5 * open)],
        clear('#ffc83a', 0),
      ]);
      ctx.fill(circle(120, 100, 118));
      // The dark inside grows with the lid, its upper edge rising from 98 to 72.
      filled(ctx, `M22 106L26 ${98 - open * 26}H214L218 106z`, '#2a1004');
      chestLid(ctx, 120, 98 - open * 22, 0, 0.96, 1 - open * 0.1);
      filled(ctx, oval(120, 92, 90, 16 * open), clear('#1a0802', 0.55 * open));
      heap(ctx, 120, 112 - open * 8);
    } else chestLid(ctx, 120, 104, 0, 0.98, 1);
    // Painted last, so that the front wall hides the foot of the heap and the lower edge of the
    // lid.
    chestBody(ctx, 120, 156);
  })();

/** Treasure at the left, and room for the words to the right of the middle. */
export const winBanner: Draw = layers(placed(0, 8, 700, 184, ribbon('red')), placed(96, 0, 186, 170, bonusChest(1)));

/**
 * Points upwards, in shares of the frame: at 100 by 100 the tip is at (50, 8), the head spans 10
 * to 90 and the shaft 34 to 66. The arrow and its socket both use this path, so they match when
 * their frames are the same size.
 */
const arrow = (w: number, h: number): string =>
  `M${w / 2} ${h * 0.08}L${w * 0.9} ${h * 0.5}H${w * 0.66}V${h * 0.9}H${w * 0.34}V${h * 0.5}H${w * 0.1}z`;

export const goldArrow: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, [clear('#fff2a0', 0.8), clear('#ffb02a', 0)]);
  ctx.fill(circle(w / 2, h / 2, w / 2));
  relief({ ...METAL, round: 8 }, (own) => filled(own, arrow(w, h), GOLD))(ctx, w, h);
};

/** Where an arrow will lie. */
export const arrowSocket: Draw = (ctx, w, h) => {
  filled(ctx, arrow(w, h), 'rgba(6,12,50,0.6)');
  innerShadow(ctx, arrow(w, h), 'rgba(0,0,0,0.7)', 4, 2);
};

/** A slab of carved stone. */
export const slab = (color: string): Draw =>
  faded(1, (ctx, w, h) => {
    // The stone lies 5 pixels inside the gold, which leaves a rim of that width. The inner shadow
    // follows on the finished relief, along the same outline as the stone, so that the stone seems
    // sunk into the rim.
    relief({ round: 6, shine: 0.3, carve: 2 }, (own) => {
      filled(own, rounded(1, 1, w - 2, h - 2, 12), GOLD);
      filled(own, rounded(6, 6, w - 12, h - 12, 8), color);
    })(ctx, w, h);
    innerShadow(ctx, rounded(6, 6, w - 12, h - 12, 8), 'rgba(0,0,0,0.6)', 6, 2);
  });
