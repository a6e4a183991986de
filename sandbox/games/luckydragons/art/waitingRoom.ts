/*
 * Paints the pictures of the game's waiting room: the big banner, its buttons, the small reels,
 * and the dragons at the corners of the reels' window. Each picture is a frame of fixed size,
 * filled with drawings from the shared art kit that are placed by hand at coordinates inside that
 * frame. The drawings defined here take their measures from the width and height they are given,
 * apart from the reels, whose columns have a fixed width. Frames are keyed by picture name, in two
 * separate tables.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import { lifted, mirrored, placed, reused } from '../../../art/kit/combine.ts';
import { dragonFace } from '../../../art/kit/dragonFace.ts';
import { glow } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { filled, GOLD, linear, lined, radial, shadowed } from '../../../art/kit/paint.ts';
import { panel, rim, well } from '../../../art/kit/panels.ts';
import { relief } from '../../../art/kit/relief.ts';
import { wings } from '../../../art/kit/ribbons.ts';
import { circle, rect, rounded } from '../../../art/kit/shapes.ts';
import { lantern } from '../../../art/kit/treasure.ts';

/**
 * Made once and used twice in the banner, plain at the left and mirrored at the right, so a change
 * here shows in both corners.
 */
const dragon = lifted(dragonFace('gold'), 12, 6);

/** A glossy green ball in a golden ring. */
const disc: Draw = (ctx, w, h) => {
  // The radius stays 8 short of the edge, which leaves room for the shadow: in a frame of 164 it
  // is 82 - 8 = 74.
  const [x, y, r] = [w / 2, h / 2, w / 2 - 8];
  shadowed(ctx, 'rgba(0,0,0,0.6)', 8, 4, () => filled(ctx, circle(x, y, r), linear(ctx, 0, 0, 0, h, GOLD)));
  filled(ctx, circle(x, y, r * 0.88), '#0a3a12');
  filled(ctx, circle(x, y, r * 0.84), radial(ctx, x, y + r * 0.3, 0, r, ['#2f9e3a', '#177a2c', '#0a4a1c']));
  // The shine is clear at the ball's middle, so the ellipse, which ends just below it, shows no
  // lower edge.
  ctx.fillStyle = linear(ctx, 0, y - r * 0.8, 0, y, ['rgba(255,255,255,0.65)', 'rgba(255,255,255,0)']);
  ctx.beginPath();
  // An end angle of 7 is more than a full turn of about 6.28, so the ellipse closes.
  ctx.ellipse(x, y - r * 0.38, r * 0.62, r * 0.4, 0, 0, 7);
  ctx.fill();
};

/** The background of the banners' small reels. */
const reels: Draw = (ctx, w, h) => {
  // The app's first column starts here, and all are 101 wide.
  const left = 41.5;
  // The width must fit five columns: 588 - 2 * 41.5 = 505 = 5 * 101. Another frame width would put
  // the bars off the columns.
  const shape = rounded(left, 0, w - 2 * left, h, 12);
  filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#2a0a20', '#5a1440', '#2a0a20']));
  for (let line = 1; line < 5; line++) {
    const x = left + 101 * line;
    filled(ctx, rect(x - 2, 0, 4, h), linear(ctx, x - 2, 0, x + 2, 0, ['#7a3c04', '#fff3b0', '#7a3c04']));
  }
};

export const waitingRoomFrames: Frames = {
  bgBannerWaiting: frame(
    1280,
    558,
    placed(40, 30, 1200, 510, panel({ color: '#a3101f', radius: 60, rimWidth: 16, lattice: true })),
    placed(92, 78, 1101, 408, well('#2a0414', 0.75, 26)),
    placed(90, 76, 1105, 412, (ctx, w, h) => rim(ctx, 0, 0, w, h, 28, 6, GOLD)),
    placed(140, -20, 90, 118, reused(lantern())),
    placed(1050, -20, 90, 118, reused(lantern())),
    placed(-20, 420, 250, 134, coinPile(4)),
    placed(1050, 420, 250, 134, coinPile(7)),
    placed(0, 318, 140, 140, dragon),
    placed(1140, 318, 140, 140, mirrored(dragon)),
  ),
  btnPlayUp: frame(
    726,
    200,
    placed(140, -30, 400, 260, glow('yellow', 0.8)),
    placed(40, 14, 600, 180, relief({ round: 7, metal: 0.5 }, wings())),
  ),
  centerBtnStart: frame(164, 164, disc),
  TopBtnStart: frame(90, 60, lifted(glyph('crown', GOLD, '#6a2402'))),
  borderBtnBanner: frame(52, 52, (ctx, w, h) => {
    filled(ctx, circle(w / 2, h / 2, 20), 'rgba(0,0,0,0.55)');
    lined(ctx, circle(w / 2, h / 2, 20), linear(ctx, 0, 0, 0, h, GOLD), 6);
  }),
  btnBanner: frame(36, 36, (ctx, w, h) =>
    filled(ctx, circle(w / 2, h / 2, 13), radial(ctx, w / 2, h / 2, 0, 15, ['#fffbe0', '#ffd23f', '#e8940c'])),
  ),
  bgScroll: frame(564, 318, placed(43, 2, 478, 318, panel({ color: 'purple', radius: 24, rimWidth: 12 }))),
  scrollWaiting: frame(588, 310, reels),
};

/** Small dragons that hold the corners of the reels' window. */
const guard = placed(0, 0, 74, 74, lifted(dragonFace('gold'), 5, 2));
/**
 * Gives four places, x 6 and 738 with y 22 and 414. The lower right one ends at 812 and 488, just
 * the size of the frame. Only the right pair is mirrored, as x is 0 for the left.
 */
const corners = [0, 732].flatMap((x) => [22, 414].map((y) => placed(x + 6, y, 74, 74, x ? mirrored(guard) : guard)));
export const guardFrames: Frames = { iconRong: frame(812, 488, ...corners) };
