/*
 * Composes the main stage from its backdrop, the temple with reels and jackpots, and the panels
 * and pillars around them. `backdrop` and `temple` work in coordinates of the 1280 by 720 stage
 * and are exported so that other pictures can rebuild the same scene. The two tables at the end
 * cut frames from these parts or fill them with simpler panels; normal play and free spins share
 * the geometry and differ in their colours and land.
 */
import { frame, large, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import { clear } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, mirrored, placed, reused } from '../../../art/kit/combine.ts';
import { glow, sparkle } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { land } from '../../../art/kit/lands.ts';
import type { LandName } from '../../../art/kit/lands.ts';
import { chance } from '../../../art/kit/noise.ts';
import { roof } from '../../../art/kit/pagoda.ts';
import { filled, GOLD, linear } from '../../../art/kit/paint.ts';
import { hairline, panel, plate, well } from '../../../art/kit/panels.ts';
import { cabinet, shelf } from '../../../art/kit/reelCabinet.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { ingot } from '../../../art/kit/treasure.ts';
import { JADE, LACQUER, lacquerPanel, lettering, pillar } from './ornaments.ts';

/**
 * The land goes first because the shelf is laid over its lower part.
 */
export const backdrop = (place: LandName, bar: Color): Draw => layers(land(place), shelf(bar));

/** The hollow for a jackpot's amount; `x` is its middle, and `top` the top of the name above it. */
const jackpotPlate = (color: Color, x: number, top: number, width: number, height: number): Draw =>
  layers(
    placed(x - width / 2, top + 8, width, height - 8, panel({ color, radius: 14, rimWidth: 3, shadow: 2 })),
    placed(x - width / 2 + 9, top + height * 0.4, width - 18, height * 0.6 - 8, well('black', 0.85, 9)),
  );

/**
 * `x` is the middle, as for `jackpotPlate`, and the tab begins 2 px above `top`. GRAND at size 20
 * thus covers x 458 to 574 and y 6 to 36.
 */
const nameTab = (name: string, color: Color, x: number, top: number, width: number, size: number): Draw =>
  placed(x - width / 2, top - 2, width, size * 1.5, plate(color), lettering(name, size));

/**
 * Each plate precedes its tabs, which lie over its upper edge. The first plate spans x 452 to 822,
 * and its hollow runs from about y 42 to 86, below the tabs. The ingot fills the gap between the
 * two words. When a plate moves, its tabs and jewel have to be moved by hand, since they carry
 * their own coordinates.
 */
const jackpots = layers(
  jackpotPlate('red', 637, 8, 370, 86),
  nameTab('GRAND', 'red', 516, 8, 116, 20),
  nameTab('JACKPOT', 'red', 758, 8, 116, 18),
  placed(615, 0, 44, 44, reused(ingot)),
  jackpotPlate('purple', 632, 91, 304, 62),
  nameTab('MAJOR', 'purple', 527, 92, 90, 15),
  nameTab('JACKPOT', 'purple', 737, 92, 90, 14),
  placed(621, 90, 22, 22, gem('green', 'round')),
  jackpotPlate('blue', 376, 98, 200, 54),
  nameTab('MINOR', 'blue', 376, 98, 96, 15),
  jackpotPlate('green', 897, 97, 200, 54),
  nameTab('MINI', 'green', 897, 97, 96, 15),
);

/** The temple that holds the reels and the jackpots, in stage coordinates. */
export const temple = (lacquer: Color, inside: Color, tiles: Color): Draw =>
  layers(
    placed(380, 14, 520, 70, roof(tiles)),
    placed(170, 62, 940, 76, roof(tiles)),
    placed(
      238,
      122,
      804,
      470,
      cabinet({ lacquer, inside, borders: [51, 188, 328, 469, 611, 753], top: 32, height: 398 }),
    ),
    ...[200, 540].flatMap((y) => [267, 1013].map((x) => placed(x - 12, y - 12, 24, 24, gem('green', 'round')))),
    jackpots,
  );

/**
 * The offset cuts the window from (131, 3) to (1149, 599) out of the stage. The wide roof, from x
 * 170 to 1110, and the cabinet, which ends at y 592, both fit inside it.
 */
const reelFrame = (lacquer: Color, inside: Color, tiles: Color) =>
  frame(1018, 596, placed(-131, -3, 1280, 720, temple(lacquer, inside, tiles)));

/** Golden light and coins along the left edge, for free spins. */
const sideLight: Draw = (ctx, w, h) => {
  // The last two stops share one colour and differ only in opacity, so the light fades out without
  // changing hue and leaves no edge on the right.
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, [clear('#ffd23a', 0.6), clear('#ff8a1f', 0.2), clear('#ff8a1f', 0)]);
  ctx.fillRect(0, 0, w, h);
  // A fixed start gives the same scatter whenever the picture is painted.
  const random = chance(8);
  for (let index = 0; index < 22; index++) {
    // The margins hold the scatter to the left and upper part: in a picture of 240 by 600 the
    // corners stay below x 130 and y 300.
    const [x, y, size] = [random() * (w - 110), random() * (h - 300), 18 + random() * 22];
    // Odd items are coins and draw one more random number, so swapping the kinds would also move
    // everything that follows.
    placed(x, y, size, size, index % 2 ? coin(random()) : sparkle('yellow'))(ctx, w, h);
  }
};

/**
 * The gradient runs across the narrow side, which makes the bar look round.
 */
const thumb: Draw = (ctx, w, h) => filled(ctx, rounded(0.5, 0.5, w - 1, h - 1, w / 2), linear(ctx, 0, 0, w, 0, GOLD));

/**
 * In the tutorial background the panel and the roof are both centred on about x 637, the middle of
 * the 1275 px picture; a new width has to shift both.
 */
export const bgFrames: Frames = {
  ThanTaiSlotBackground: tile(1280, 720, backdrop('dusk', '#6a0e1c')),
  ThanTaiSlotBackgroundFree: tile(1280, 720, backdrop('volcano', '#0c5a40')),
  // As wide as puts the middle of the pages, which begin at its left, into its own.
  BackgroundTutorial: frame(
    1275,
    660,
    placed(12, 36, 1251, 624, lacquerPanel(34, 8)),
    placed(377, 0, 520, 62, roof(JADE)),
  ),
  BackGroundLine: frame(140, 33, panel({ color: '#5a0c18', radius: 6, rimWidth: 2, shadow: 0 })),
  BGTooltip: frame(240, 60, panel({ color: 'night', radius: 14, rimWidth: 2 })),
};

/**
 * Both reel frames come from `reelFrame`, so switching to free spins changes colours without
 * moving a reel. The right light is the left one mirrored, coins included. The pillars are pushed
 * 30 px towards the left and the right, and the coin pile follows its pillar in order to stand
 * before the foot.
 */
export const backgroundFrames: Frames = large(0.75, {
  BgScroll: reelFrame(LACQUER, '#0a3a4a', JADE),
  BgScrollFree: reelFrame('#c8860a', '#4a1020', '#c8372a'),
  CotTrai: frame(215, 312, placed(-30, 0, 215, 312, pillar)),
  CotPhai: frame(215, 320, placed(30, 8, 215, 312, pillar), placed(0, 236, 130, 84, reused(coinPile(3)))),
  BackGroundLeft: frame(240, 600, sideLight),
  BackGroundRight: frame(240, 600, mirrored(sideLight)),
  BackgroundFreeSprin: frame(
    860,
    440,
    placed(30, 30, 800, 390, lacquerPanel(40, 9)),
    placed(170, 0, 520, 62, roof(JADE)),
    placed(130, 110, 600, 220, glow('orange', 0.6)),
    placed(10, 330, 140, 105, coinPile(2)),
    placed(735, 320, 120, 120, reused(ingot)),
  ),
  bgEffectCoinWin: frame(560, 116, panel({ color: LACQUER, radius: 50, rimWidth: 8 })),
  NormalWin_en: frame(560, 140, ribbon('green', 'NICE WIN')),
  BigWin_en: frame(640, 160, ribbon('red', 'BIG WIN')),
  // The margins keep the group buttons free, and stay on the stage when the chat is closed.
  BackGroundNotify: frame(
    260,
    350,
    placed(14, 12, 236, 330, panel({ color: '#3a0a14', radius: 16, rimWidth: 3, shadow: 2, opacity: 0.88 })),
    placed(30, 39, 200, 2, hairline()),
  ),
  BackgroundThumb: frame(8, 240, well('black', 0.55, 4)),
  Thumb: frame(8, 24, thumb),
});
