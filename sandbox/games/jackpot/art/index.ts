import { tierNames } from '../../../../src/net/protocol/jackpot.ts';
import { frame, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { button, closeButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import { layers, lifted, mirrored, placed, square, within } from '../../../art/kit/combine.ts';
import { glow, halo, rays, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { casinoHall } from '../../../art/kit/halls.ts';
import { GOLD, moved, radial, SILVER } from '../../../art/kit/paint.ts';
import { hairline, panel, plate, well } from '../../../art/kit/panels.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import type { SkeletonTable } from '../../../art/skeletons/Skeleton.ts';
import { COIN_SIZE, itemFrames } from './items.ts';
import { TIER_LOOKS, tierCoin } from './palette.ts';

/** The coin turns onto its edge in a growing flash. */
const flip = (_phase: number, index: number): Draw =>
  layers(
    square(glow('yellow', 0.3 + 0.16 * index), 0.7 + 0.07 * index),
    square(halo('yellow', 0.06), 0.62 + 0.09 * index),
    square(coin((index + 1) * 0.048, { stamp: 'help' }), COIN_SIZE / 220),
  );

const fountainCoins: Frames = Object.fromEntries(
  Array.from({ length: 28 }, (_, i) => [`CoinWin${String(i + 1).padStart(2, '0')}`, frame(44, 44, coin(i / 28))]),
);

/** The lists' panel reaches under its close button, and above it lies darkness for the title that the app writes there. */
const titleRoom = 180;
const closeRoom = 28;
const listPanel: Draw = layers(
  placed(closeRoom + 40, -70, 880, 360, (ctx, w, h) => {
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, ['#08020f', [0.55, 'rgba(8,2,15,0.95)'], 'rgba(8,2,15,0)']);
    moved(ctx, [0, h / 2, 0, 1, h / w], () => ctx.fillRect(0, -w / 2, w, w));
  }),
  placed(
    0,
    titleRoom,
    960 + 2 * closeRoom,
    470,
    panel({ color: '#2a1260', radius: 26, rimWidth: 7, lattice: true, shadow: 0 }),
  ),
);

const closeLooks: [string, Press][] = [
  ['UP', 'up'],
  ['HOVER', 'hover'],
  ['DOWN', 'down'],
];

const tierTags: Frames = Object.fromEntries(
  tierNames.map((tier) => [
    `Txt${tier}`,
    frame(
      140,
      48,
      placed(10, 7, 120, 34, plate(TIER_LOOKS[tier].color), within(0.1, 0.12, 0.8, 0.76, text(tier.toUpperCase()))),
    ),
  ]),
);

export const atlases: AtlasTable = {
  AtlasJackpotItems: itemFrames,
  AtlasJackpotBackground: {
    BGNotify: frame(560, 48, plate('night')),
    BGNotifyLose: frame(1000, 260, placed(0, 20, 1000, 200, lifted(ribbon('blue'), 14, 10))),
  },
  AtlasJackpotCoinEffect: { ...numbered('ItemCoinClick', 5, 220, 220, flip), ...fountainCoins },
  AtlasJackpotButton: {
    ...numbered('ArrowGuide', 8, 110, 110, (phase) =>
      layers(glow('yellow', 0.45 + 0.25 * Math.sin(2 * Math.PI * phase)), square(glyph('arrowDown', GOLD), 0.85)),
    ),
    ...Object.fromEntries(closeLooks.map(([name, press]) => [`btnClose_${name}`, frame(62, 62, closeButton(press))])),
  },
  AtlasJackpotGeneral: {
    ScrollBar: frame(18, 432, well('black', 0.55)),
    ScrollThumb: frame(16, 209, panel({ color: 'gold', radius: 8, rim: false, shadow: 0 })),
  },
  AtlasJackpotTopUser: {
    Background: reaching({ up: titleRoom, sides: closeRoom }, 960, 470, listPanel),
    BGOfRow: frame(816, 48, placed(0, 45, 816, 3, hairline())),
    // The app's letters are red with a white edge on the first, and dark on the second.
    BtnTopJackpot_Active: frame(270, 48, button({ color: 'yellow', round: 0.25 })),
    BtnTopJackpot_InActive: frame(
      270,
      48,
      panel({ color: '#8577a6', radius: 14, rim: SILVER, rimWidth: 2, shadow: 1 }),
    ),
    ...tierTags,
  },
};

const coinPicture = (draw: Draw) => frame(COIN_SIZE, COIN_SIZE, draw);

/** The light turns once in `seconds`, and the coin beats twice. */
const pulse = (seconds: number, size: number, light: number) =>
  ({
    light: {
      even: true,
      turn: { 0: 0, [seconds]: 90 },
      fade: { 0: light, [seconds]: light },
    },
    coin: { scale: { 0: 1, [seconds / 4]: size, [seconds / 2]: 1, [seconds * 0.75]: size, [seconds]: 1 } },
    spark: {
      fade: { 0: 0, [seconds / 4]: light, [seconds / 2]: 0, [seconds]: 0 },
    },
  }) as const;

export const skeletons: SkeletonTable = {
  AtlasItemResultBones: {
    bones: {
      light: { picture: frame(250, 250, glow('yellow', 0.7), rays('yellow', 16, 0.9)), additive: true },
      coin: { picture: coinPicture(tierCoin('Mini')) },
      spark: { picture: frame(64, 64, sparkle()), x: -24, y: -26, additive: true },
    },
    skins: Object.fromEntries(tierNames.map((tier) => [`Item${tier}`, { coin: coinPicture(tierCoin(tier)) }])),
    animations: { strong: pulse(2, 1.08, 1), weak: pulse(3, 1.04, 0.5), idle: pulse(4, 1.01, 0.15) },
  },
};

/** A bed of velvet for each coin. */
const beds = [275, 513, 751, 989].flatMap((x) =>
  [190, 360, 530].map((y) => placed(x - 102, y - 68, 204, 136, well('#3a1c8a', 0.55, 26))),
);

/** A treasury: the coins lie on a gold-rimmed board between heaps of gold. */
export const pictures: Frames = {
  BGJackpot: frame(
    1280,
    720,
    casinoHall('violet', 'yellow'),
    placed(
      142,
      92,
      982,
      530,
      lifted(panel({ color: '#1c0a48', radius: 40, rimWidth: 6, opacity: 0.8, lattice: true }), 20, 8),
    ),
    placed(333, 120, 600, 480, glow('purple', 0.45)),
    ...beds,
    placed(-90, 500, 330, 220, coinPile(3)),
    placed(1070, 500, 330, 220, mirrored(coinPile(7))),
    placed(382, 31, 556, 46, well('black', 0.7, 23)),
    // Under the draw's key and digest.
    placed(-12, 36, 330, 42, well('black', 0.7, 10)),
    placed(4, 136, 142, 156, panel({ color: 'red', radius: 22, rimWidth: 5, lattice: true })),
    placed(20, 142, 110, 100, lifted(glyph('ticket', GOLD))),
    placed(23, 240, 104, 34, text('JACKPOT', GOLD_TEXT)),
  ),
};
