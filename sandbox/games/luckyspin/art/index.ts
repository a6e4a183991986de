/*
 * Paints the pictures of the lucky wheel page, grouped by the atlas in which the app looks for
 * them. Small builders at the top make what comes in variants, such as buttons at rest and under
 * the pointer, or prizes on a ribbon, and the table below gives each picture its name and size.
 * Most drawings fill whatever box they get, so one drawing can serve frames of several sizes. The
 * frames of the wheel itself come from a file of their own and are spread into the items atlas.
 */
import { frame, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, lifted, placed, within } from '../../../art/kit/combine.ts';
import { bubble, confetti, glow, rays, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { casinoHall } from '../../../art/kit/halls.ts';
import { filled, GOLD, linear } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { avatar } from '../../../art/kit/people/avatars.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { circle, rect } from '../../../art/kit/shapes.ts';
import { chest, fortuneWheel, giftBox, moneyBag } from '../../../art/kit/treasure.ts';
import { wheelFrames } from './wheel.ts';

/**
 * Returns both states under the two names given, ready to be spread into an atlas. Names are
 * passed in full, because the resting state ends in `Normal`, `Up` or nothing.
 */
function iconButton(up: string, hover: string, icon: GlyphName, color: Color): Frames {
  return { [up]: frame(72, 72, roundButton(icon, color)), [hover]: frame(72, 72, roundButton(icon, color, 'hover')) };
}

/** The app writes the price from x 74 in the upper half, and the turns in the lower one. */
const pack = (press: 'up' | 'hover'): Draw =>
  layers(
    panel({ color: press === 'up' ? '#1f9a3a' : '#3cc45a', radius: 18, rimWidth: 3, shadow: 0 }),
    placed(8, 7, 198, 35, well('black', 0.45)),
    placed(34, 9, 31, 31, coin()),
  );

/**
 * A full disc rather than a ring: 104 wide in a frame of 126, it is 4 wider than the `avatar`
 * picture of 100, so a thin gold edge is left when that lies centred on it.
 */
const avatarRing: Draw = (ctx, w, h) => filled(ctx, circle(w / 2, h / 2, 52), linear(ctx, 0, 0, 0, h, GOLD));

/** A band that fades out at both ends. */
const loseBand: Draw = (ctx, w, h) => {
  // Adding 00 to a colour of six hex digits makes it fully clear, so `color` must have that form;
  // a name or a short form would give an invalid colour. The band is solid from 8% to 92% of the
  // width, about 58 to 666 in a frame of 724.
  const band = (color: string) => linear(ctx, 0, 0, w, 0, [`${color}00`, [0.08, color], [0.92, color], `${color}00`]);
  filled(ctx, rect(0, 0, w, h), band('#140a33'));
  ctx.fillStyle = band('#ffcf33');
  // Two lines, 3 high, along the upper and lower edge: in a height of 84 they start at 0 and 81.
  // Both use the fading gold set just before.
  for (const y of [0, h - 3]) ctx.fillRect(0, y, w, 3);
};

/** Dark, as the app's letters have bright edges. */
const RIBBON = '#34106e';

/** On its ribbon the app writes the prize, in red. */
const prize = (draw: Draw): Draw =>
  layers(within(0.15, 0, 0.7, 0.68, lifted(draw, 10, 6)), placed(0, 152, 300, 104, ribbon('yellow')));
/**
 * The place in this list picks the picture of each `WinItemCoin` frame, and its length sets their
 * number, so another heap brings another frame. `prize` gives a heap the upper 68% of a frame 280
 * high, down to about 190, while the ribbon starts at 152, so the two overlap.
 */
const heaps = [coinPile(2), moneyBag(), chest()];

/**
 * Shared by both scroll bars, at 12 by 70 and at 16 by 209.
 */
const thumb = panel({ color: 'gold', radius: 6, rim: false, shadow: 0 });

/**
 * The outer keys are atlas names and the inner ones picture names. Within an atlas a later entry
 * replaces an earlier one of the same name, so nothing after `wheelFrames` may reuse its names.
 * The `BubbleFly` frames shrink towards their middle: with each index the inset grows by 0.05 on
 * every side and the size falls by 0.1, so index 3 is drawn at 0.7 of the frame with 0.15 free all
 * round.
 */
export const atlases: AtlasTable = {
  AtlasLuckySpinBackground: {
    BGLuckySprin: frame(
      1280,
      720,
      casinoHall('blue', 'sky'),
      placed(140, -90, 1000, 1000, glow('sky', 0.55), rays('white', 24, 0.3)),
    ),
  },
  AtlasLuckySpinItems: {
    ...wheelFrames,
    Gold: frame(28, 28, coin()),
    Ticket: frame(84, 84, lifted(giftBox('pink'), 3, 2)),
    ...numbered('BubbleFly', 4, 48, 48, (_, index) =>
      within(0.05 * index, 0.05 * index, 1 - 0.1 * index, 1 - 0.1 * index, bubble()),
    ),

    ...iconButton('BtnShowDepositInfo', 'BtnShowDepositInfoHover', 'gift', 'red'),
    ...iconButton('BtnHistoryNormal', 'BtnHistoryHover', 'clock', 'violet'),
    ...iconButton('BtnRankNormal', 'BtnRankHover', 'trophy', 'violet'),
    ...iconButton('BtnHomeUp', 'BtnHomeHover', 'home', 'violet'),
    BtnGeneral: reaching({ up: 6, down: 6, sides: 22 }, 140, 50, button({ color: 'green', round: 0.5 })),

    BGBuyTurn: frame(
      260,
      460,
      panel({ color: 'night', radius: 24, rimWidth: 5, opacity: 0.9, shadow: 0 }),
      placed(68, 16, 52, 52, glyph('cart', GOLD)),
      placed(136, 12, 58, 58, fortuneWheel()),
    ),
    BtnBuyTurnNormal: frame(214, 90, pack('up')),
    BtnBuyTurnHover: frame(214, 90, pack('hover')),
    scrollBG: frame(18, 360, well('black', 0.5)),
    scrollThumb: frame(12, 70, thumb),

    BGUserInfo: frame(
      270,
      230,
      placed(24, 104, 222, 118, panel({ color: 'night', radius: 22, rimWidth: 4, opacity: 0.9, shadow: 0 })),
    ),
    BGAvatar: frame(126, 126, avatarRing),
    avatar: frame(100, 100, avatar(19)),
  },
  AtlasLuckySpinItemsWin: {
    BGWinItem: frame(
      700,
      520,
      placed(90, 0, 520, 520, glow('yellow', 0.9), rays('yellow', 20, 0.6)),
      placed(20, 359, 660, 96, ribbon(RIBBON)),
    ),
    // It turns above the ribbon, whose word must stay clear.
    LightEffect: frame(400, 400, rays('yellow', 16, 0.2)),
    Start: frame(30, 30, sparkle()),
    ...numbered('WinItemCoin', heaps.length, 300, 280, (_, index) => prize(heaps[index]!)),
    ...numbered('WinItemGiftCode', 1, 300, 280, () => prize(giftBox('pink'))),
  },
  AtlasLuckySpinEffect: {
    EffectLose: frame(724, 84, loseBand),
    Confetti: frame(24, 24, confetti('white', 0.1)),
  },
  AtlasLuckySpinPopupItems: {
    // The tabs and the list reach to the edges of its box.
    bgPopupTopLuckySpin: reaching(
      { up: 12, down: 12 },
      800,
      520,
      panel({ color: '#380650', radius: 10, rimWidth: 4, shadow: 0 }),
    ),
    TopWinActive: frame(270, 56, button({ color: '#b815c7', round: 0.2 })),
    TopWinDisable: frame(270, 56, button({ color: '#3a2458', round: 0.2, rim: false })),
    // Nine of them fill the list.
    itemsRow: frame(734, 45, well('black', 0.4, 8)),
    ScrollBar: frame(18, 445, well('black', 0.5)),
    ScrollThump: frame(16, 209, thumb),
  },
};
