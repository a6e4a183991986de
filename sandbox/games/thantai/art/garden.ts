/*
 * Paints the bonus game's stage, its moving parts and the waiting room before it. `garden` is the
 * whole 1280 by 720 scene without fruit, and the left and right backgrounds are two halves of it.
 * `PLACES` feeds both the tree, which grows its foliage around those points, and the small view,
 * which hangs peaches on them, so moving a point moves both together. `gardenView` is the finished
 * scene in small and serves the waiting room as well as other modules.
 */
import { frame, numbered, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button } from '../../../art/kit/buttons.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { faded, layers, lifted, mirrored, placed, scaled, stretched, turned } from '../../../art/kit/combine.ts';
import { glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { sunburst } from '../../../art/kit/halls.ts';
import { land } from '../../../art/kit/lands.ts';
import { roof } from '../../../art/kit/pagoda.ts';
import { clipped, filled, GOLD, linear, radial, shadowed } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { shelf } from '../../../art/kit/reelCabinet.ts';
import { Path2D, rect, rounded } from '../../../art/kit/shapes.ts';
import { ingot } from '../../../art/kit/treasure.ts';
import { branch, JADE, lacquerPanel } from './ornaments.ts';
import { peach, peachTree } from './peachTree.ts';

/** The centres at which the app places the peaches. */
const PLACES = [
  [321, 452],
  [510, 439],
  [697, 384],
  [872, 455],
  [1057, 415],
  [321, 279],
  [527, 263],
  [722, 214],
  [903, 289],
  [1115, 263],
  [390, 124],
  [579, 72],
  [801, 73],
  [1010, 119],
] as const;

/**
 * Layers are painted in this order, each over the ones before. The coordinates are those of the
 * 1280 by 720 stage, so the scene has to be placed at that size. The panel runs from x 410 to 936,
 * between a pile that ends at 400 and one that starts at 950.
 */
const garden = layers(
  land('meadow'),
  peachTree(PLACES),
  shelf('#6a0e1c', 596),
  // Under the stake, its rate and the win.
  placed(410, 618, 526, 101, panel({ color: '#3a0610', radius: 22, rimWidth: 4 })),
  placed(250, 634, 150, 84, coinPile(2)),
  placed(950, 610, 310, 108, coinPile(6)),
);

/** The four steps of the stage column, on a post; their borders are those of the lit band. */
const steps = (color: Color): Draw =>
  layers(
    (ctx, w, h) => filled(ctx, rect(0, 0, w, h), '#4a0a16'),
    ...[25, 190, 355, 520].map((y) =>
      placed(0, y, 236, 164, panel({ color, lattice: true, radius: 14, rimWidth: 5, shadow: 0 })),
    ),
  );

/**
 * The outline follows the frame's size. At 50 by 54 the tip is at (25, 4), the head ends at about
 * y 28, and the shaft runs from x 16 to 34 down to y 49.
 */
const arrow =
  (isFound: boolean): Draw =>
  (ctx, w, h) => {
    const shape = new Path2D(`M${w / 2} 4L${w - 4} ${h * 0.52}H${w * 0.68}V${h - 5}H${w * 0.32}V${h * 0.52}H4z`);
    ctx.fillStyle = isFound ? linear(ctx, 0, 0, 0, h, GOLD) : 'rgba(20,0,20,0.45)';
    shadowed(ctx, 'rgba(0,0,0,0.6)', 3, 2, () => ctx.fill(shape));
    // The outline comes after the fill, which would otherwise cover the inner half of its 2 px.
    ctx.strokeStyle = isFound ? '#7a2a06' : '#e0b060';
    ctx.lineWidth = 2;
    ctx.lineJoin = 'round';
    ctx.stroke(shape);
  };

/** The peach fills with light and dissolves. */
const bursting = (phase: number): Draw =>
  layers(
    faded(1 - phase ** 3, placed(15, 12, 130, 130, peach)),
    turned(phase, rays('yellow', 12, Math.sin(phase * Math.PI))),
    faded(Math.sin(phase * Math.PI), stretched(0.4 + phase, 0.4 + phase, sparkle('white', 8))),
  );

/** The whole peach game, for pictures that show it in small. */
export const gardenView = scaled(
  1280,
  720,
  garden,
  placed(0, 0, 236, 720, steps('#b01a28')),
  ...PLACES.map(([x, y]) => placed(x - 65, y - 65, 130, 130, peach)),
);

/**
 * A glow and a darkened edge in one gradient. At 640 by 360 its centre is (320, 101) and its
 * radius 384. The lower corners lie about 412 away, beyond the last stop, and so take the dark
 * outer colour in full.
 */
const goldenLight: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, w / 2, h * 0.28, 0, w * 0.6, [
    'rgba(255,240,170,0.9)',
    'rgba(255,140,30,0.1)',
    'rgba(60,0,10,0.6)',
  ]);
  ctx.fillRect(0, 0, w, h);
};

/**
 * Both halves paint the same full stage, the right one moved 640 px to the left, so they meet
 * without a seam only while they share one `garden` and one size. In the burst, phase 0.5 shows
 * the peach still at 0.875 opacity while the sparkle is at its strongest.
 */
export const bonusGameFrames: Frames = {
  BGBonusLeft: tile(640, 720, placed(0, 0, 1280, 720, garden)),
  BGBonusRight: tile(640, 720, placed(-640, 0, 1280, 720, garden)),
  BgTangNormal: frame(236, 720, steps('#0f5a40')),
  BgTangUp: frame(236, 720, steps('#d0202c')),
  ArrowNormal: frame(50, 54, arrow(false)),
  ArrowUp: frame(50, 54, arrow(true)),
  ...numbered('TraiDaoRun', 12, 160, 160, bursting),
  BGStartBonus: tile(
    640,
    360,
    sunburst('red', 'orange', 28),
    goldenLight,
    ...[
      [-40, 250],
      [420, 250],
      [80, 275],
      [320, 275],
      [200, 255],
    ].map(([x, y], seed) => placed(x!, y!, 250, 130, coinPile(seed + 1))),
    placed(0, 0, 190, 170, branch),
    placed(450, 0, 190, 170, mirrored(branch)),
  ),
  BGExplosive: frame(164, 56, panel({ color: 'red', radius: 16, rimWidth: 3 })),
};

/** The app darkens the part that it covers by half. There it is painted twice as bright, so that no edge shows. */
const bannerWell: Draw = (ctx, w, h) => {
  filled(ctx, rounded(0, 0, w, h, 80), '#1e070e');
  // The lighter colour is exactly double the base, 1e to 3c, 07 to 0e and 0e to 1c, so halving it
  // gives the base again; change the two together. The clip keeps the shifted shape inside the
  // well, and the base stays visible in a strip of about 60 px at the left.
  clipped(ctx, rounded(2, 2, 1200, 408, 80), () => filled(ctx, rounded(62, -4, 1200, 408, 80), '#3c0e1c'));
};

/**
 * The emblem is symmetric about x 640: the coins have their centres at 544 and 736, and the ingot,
 * painted last, lies over the glow between them. On the play button the peach comes after the
 * button because it overlaps its left end.
 */
export const waitingRoomFrames: Frames = {
  bgBannerWaiting: frame(
    1280,
    558,
    placed(14, 62, 1252, 466, lacquerPanel(96, 9)),
    placed(38, 89, 1204, 408, bannerWell),
    placed(300, 0, 680, 82, roof(JADE)),
    placed(500, -10, 280, 110, glow('yellow', 0.6)),
    ...[-96, 96].map((dx) => placed(640 + dx - 29, 20, 58, 58, lifted(coin(0, { stamp: 'star' }), 4, 2))),
    placed(578, -10, 124, 124, lifted(ingot, 6, 4)),
  ),
  bgScroll: frame(590, 340, panel({ color: '#0a3a4a', radius: 16, rimWidth: 4 })),
  bgBonusFake: frame(590, 340, gardenView),
  // The word stands to the right of the middle and below it, beside the peach.
  btnPlayUp: frame(
    380,
    160,
    placed(60, 67, 310, 93, button({ color: 'green', round: 0.5 })),
    placed(0, 40, 120, 120, glow('yellow', 0.8)),
    placed(6, 48, 108, 108, peach),
  ),
  sakuraLeft: frame(300, 300, branch),
  sakuraRight: frame(300, 300, mirrored(branch)),
};
