/*
 * Supplies the reward and level-up pictures as a plain map of frames, to be spread into an atlas
 * table. Several are halves of a wider drawing: the ribbon is drawn 620 wide in a frame of 310,
 * once at 0 for the left half and once at -310 for the right, so both calls must keep the same
 * size to meet in the middle.
 */
import { frame, tile } from '../frames.ts';
import type { Draw, Frames } from '../frames.ts';
import { shield, starBadge } from '../kit/badges.ts';
import { coin, coinPile } from '../kit/coins.ts';
import { clear } from '../kit/color.ts';
import { faded, layers, placed, square, within } from '../kit/combine.ts';
import { glow, rays, sparkle } from '../kit/effects.ts';
import { gem } from '../kit/gems.ts';
import { GOLD, linear } from '../kit/paint.ts';
import { plate, rim } from '../kit/panels.ts';
import { ribbon, signs, wings } from '../kit/ribbons.ts';
import { fortuneWheel } from '../kit/treasure.ts';

/** The right half of a band of dark glass between two golden lines; it fades out towards the side. */
const band: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, ['rgba(46,14,96,0.92)', [0.55, 'rgba(30,8,70,0.75)'], 'rgba(20,4,50,0)']);
  ctx.fillRect(0, 0, w, h);
  // One gold gradient serves both lines, and it reaches zero at the same side as the glass.
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, [clear('#ffe27a', 1), [0.5, clear('#f2a91c', 0.8)], clear('#f2a91c', 0)]);
  ctx.fillRect(0, 0, w, 3);
  ctx.fillRect(0, h - 3, w, 3);
};

/** A window with a golden edge and a jewel on each corner. */
const itemEdge: Draw = (ctx, w, h) => {
  rim(ctx, 9, 9, w - 18, h - 18, 20, 6, GOLD);
  // The gems come after the rim and cover its corners; each offset is the far edge less the gem's
  // 26 pixels.
  for (const [x, y] of [
    [0, 0],
    [w - 26, 0],
    [0, h - 26],
    [w - 26, h - 26],
  ] as const) {
    placed(x, y, 26, 26, gem('purple', 'round'))(ctx, w, h);
  }
};

const itemLight: Draw = faded(0.5, rays('yellow', 14, 0.6));

/** Light that falls from above. */
const spot: Draw = (ctx, w, h) => {
  // The narrow cone lies over the wide one and brightens the middle. At a width of 420 the wide
  // one spreads from 147–273 at the top to 0–420 at the bottom.
  for (const [wide, strength] of [
    [0.5, 0.35],
    [0.28, 0.45],
  ] as const) {
    // Fades out at both ends and is strongest at 0.7 of the height, so the cone has no hard upper
    // or lower edge.
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, [
      clear('#fff6c8', 0),
      [0.7, clear('#ffe27a', strength)],
      clear('#ffe27a', 0),
    ]);
    ctx.beginPath();
    ctx.moveTo(w * (0.5 - wide * 0.3), 0);
    ctx.lineTo(w * (0.5 + wide * 0.3), 0);
    ctx.lineTo(w * (0.5 + wide), h);
    ctx.lineTo(w * (0.5 - wide), h);
    ctx.fill();
  }
};

/**
 * Drawn 640 wide around a centre at 320, while its tile is only 320 wide: the cut runs through the
 * middle of the shield, where the mirrored half joins.
 */
const emblem: Draw = layers(placed(0, -20, 640, 260, wings()), placed(205, 0, 230, 240, shield('purple')));

/** Rewards and level-ups that fill the screen. */
export const rewardFrames: Frames = {
  rewardXU: frame(
    120,
    120,
    square(layers(within(0, 0.4, 1, 0.6, coinPile(3)), within(0.22, 0.02, 0.56, 0.56, coin()))),
  ),
  rewardVongQuay: frame(120, 120, fortuneWheel()),
  overlayItemReward: frame(150, 150, itemEdge),
  cricleItemReward: frame(196, 196, itemLight),
  bgTextReward: frame(150, 38, plate('purple')),
  bgGetReward: frame(290, 230, band),
  rewardLineTop: frame(420, 180, spot),
  rewardLeft: frame(310, 130, placed(0, 0, 620, 130, ribbon('red'))),
  rewardRight: frame(310, 130, placed(-310, 0, 620, 130, ribbon('red'))),
  rewardTitle: frame(360, 80, glow('yellow', 0.55), placed(30, 8, 300, 58, signs('star', 'gift', 'star'))),
  levelUpTitle: frame(320, 80, glow('yellow', 0.55), placed(20, 12, 280, 56, signs('arrowUp', 'crown', 'arrowUp'))),
  bannerLevelUp: frame(520, 196, placed(0, 84, 520, 112, ribbon('red'))),
  // The app lays its mirrored picture beside it.
  bgLevelUp: tile(320, 240, emblem),
  rewardStar: frame(28, 28, starBadge()),
  itemParcticle: frame(36, 36, sparkle('yellow'), within(0.2, 0.2, 0.6, 0.6, starBadge())),
};
