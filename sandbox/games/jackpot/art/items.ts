import { tierNames } from '../../../../src/net/protocol/jackpot.ts';
import type { TierName } from '../../../../src/net/protocol/jackpot.ts';
import { frame, numbered } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import { dark } from '../../../art/kit/color.ts';
import { filtered, glowing, layers, lifted, mirrored, placed, square } from '../../../art/kit/combine.ts';
import { glow, rays, sparkle, sweep } from '../../../art/kit/effects.ts';
import { clipped, GOLD, SILVER } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { ribbon, wings } from '../../../art/kit/ribbons.ts';
import { circle } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { chest } from '../../../art/kit/treasure.ts';
import { TIER_LOOKS, tierCoin, tierGem } from './palette.ts';

/** The app spaces the coins by this size, so it has wide margins. */
const COIN_FRAME = 290;
export const COIN_SIZE = 136;

const trimmed = (picture: Frame): Frame => ({ ...picture, trim: true });

const goldCoin = lifted(coin(0, { stamp: 'help' }), 8, 6);

/** A gleam crosses the coin in the first third of the loop. */
function faceDown(phase: number): Draw {
  const gleam: Draw = (ctx, w, h) =>
    clipped(ctx, circle(w / 2, h / 2, w * 0.47), () =>
      placed((phase * 4.5 - 0.6) * w, 0, w * 0.6, h, sweep(0.8))(ctx, w, h),
    );
  return square(layers(goldCoin, gleam), COIN_SIZE / COIN_FRAME);
}

/** The thirty frames of the loop; those after the gleam are one picture. */
function coinFrames(): Frames {
  const frames = Object.entries(numbered('ItemCoin', 30, COIN_FRAME, COIN_FRAME, faceDown));
  const pictures = frames.slice(0, 12).map(([, picture]) => trimmed(picture));
  return Object.fromEntries(frames.map(([name], i) => [name, pictures[i] ?? pictures[0]!]));
}

/** Where the app puts the amount's middle and the first gem. */
const PLATES: Record<TierName, { amountX: number; gemX: number }> = {
  Grand: { amountX: 155, gemX: 97 },
  Major: { amountX: 155, gemX: 102 },
  Minor: { amountX: 155, gemX: 112 },
  Mini: { amountX: 150, gemX: 112 },
};
const GEM_SIZE = 28;

function plate(tier: TierName, isChosen: boolean): Frame {
  const { amountX, gemX } = PLATES[tier];
  const { color } = TIER_LOOKS[tier];
  const body = placed(
    18,
    10,
    266,
    103,
    panel({
      color: isChosen ? color : (dark(color, 0.45) as typeof color),
      radius: 22,
      rimWidth: 4,
      shadow: 0,
      rim: isChosen ? GOLD : SILVER,
    }),
  );
  const sockets = [0, 1, 2].map((i) => placed(gemX + 40 * i, 80, GEM_SIZE, GEM_SIZE - 1, well('black', 0.6)));
  return frame(
    300,
    115,
    isChosen ? glowing('#ffe27a', 9, body, 2) : body,
    // The lock of a closed jackpot lies on the gem.
    placed(42, 14, 108, 28, text(tier.toUpperCase(), GOLD_TEXT)),
    placed(152, 15, 26, 26, tierGem(tier)),
    placed(184, 14, 82, 28, text('JACKPOT', GOLD_TEXT)),
    placed(amountX - 92, 44, 184, 33, well('black', 0.7)),
    ...sockets,
  );
}

/** Each picture is twice as wide as the middle of the band in which the app writes the amount. */
const WIN_ART: Record<TierName, { width: number; amountFromBottom: number }> = {
  Grand: { width: 1175, amountFromBottom: 104 },
  Major: { width: 1095, amountFromBottom: 105 },
  Minor: { width: 1005, amountFromBottom: 100 },
  Mini: { width: 915, amountFromBottom: 90 },
};
const WIN_HEIGHT = 600;

function winArt(tier: TierName): Frame {
  const { width, amountFromBottom } = WIN_ART[tier];
  const { color } = TIER_LOOKS[tier];
  const centred = (y: number, w: number, h: number, draw: Draw, dx = 0): Draw =>
    placed((width - w) / 2 + dx, y, w, h, draw);
  const bandY = WIN_HEIGHT - amountFromBottom - 54;
  const art = frame(
    width,
    WIN_HEIGHT,
    centred(0, 720, 560, layers(glow(color, 1), rays('yellow', 20, 0.8))),
    centred(50, 620, 260, lifted(wings())),
    centred(30, 230, 230, lifted(tierCoin(tier), 12, 8)),
    centred(bandY - 80, 250, 130, coinPile(2), -230),
    centred(bandY - 80, 250, 130, mirrored(coinPile(5)), 230),
    centred(225, 700, 170, lifted(ribbon(color, `${tier.toUpperCase()} JACKPOT`), 10, 8)),
    centred(bandY, 600, 108, lifted(panel({ color: 'night', radius: 54, rimWidth: 7 }), 10, 6)),
    centred(40, 70, 70, sparkle(), 90),
  );
  return trimmed(art);
}

const boxGround = (color: `#${string}`, rim = GOLD): Frame =>
  frame(144, 144, panel({ color, radius: 30, rimWidth: 5, rim, shadow: 6 }));

const tierFrames = (tier: TierName): Frames => ({
  [`${tier}Jackpot_UP`]: plate(tier, false),
  [`${tier}Jackpot_HOVER`]: plate(tier, true),
  [`${tier}Gem`]: frame(GEM_SIZE, GEM_SIZE, tierGem(tier)),
  [`${tier}Win`]: winArt(tier),
  // The notice draws it larger than its own banner is high.
  ...numbered(`Item${tier}`, 1, 120, 117, () => square(tierCoin(tier), 0.56)),
});

export const itemFrames: Frames = Object.assign(
  {
    ...coinFrames(),
    BgItemBoxSelect: boxGround('#6a2bc0'),
    BgItemBox: boxGround('#241848', SILVER),
    ItemBox: frame(104, 104, filtered('saturate(0.8)', chest(false))),
  },
  ...tierNames.map(tierFrames),
);
