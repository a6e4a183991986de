import { menuFrames, popupControls } from '../../../art/atlases/betting.ts';
import { frame } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import { faded, layers, placed } from '../../../art/kit/combine.ts';
import { glow, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { filled, GOLD, linear } from '../../../art/kit/paint.ts';
import { hairline, panel, plate, well } from '../../../art/kit/panels.ts';
import { lid, saucer } from '../../../art/kit/porcelain.ts';
import { circle, rect, rounded } from '../../../art/kit/shapes.ts';
import { buttonFrames, pressFrames } from '../../../art/kit/slotBar.ts';
import { bead, beadRow, clock } from './bowl.ts';
import { doorFrames } from './doors.ts';
import { hall, table } from './table.ts';

const LACQUER = '#7a1410';
const WOOD = '#4a120c';

const window = (titleHeight: number): Draw =>
  layers(panel({ color: WOOD, radius: 18, rimWidth: 5, shadow: 0 }), (ctx, w, h) =>
    placed(20, titleHeight, w - 40, 2, hairline())(ctx, w, h),
  );

/** The panel of past results: two counters over five columns and six rows of places. */
const resultTable: Draw = layers(
  // Without an edge at its top, where the counters' names stand.
  (ctx, w, h) =>
    filled(ctx, rounded(0, 0, w, h, 10), linear(ctx, 0, 0, 0, h, ['#2a0c0800', [0.1, '#2a0c08d0'], '#0c0302f0'])),
  placed(4, 60, 150, 2, hairline()),
  (ctx) => {
    filled(ctx, rect(78.5, 8, 1, 46), 'rgba(255,214,120,0.3)');
    ctx.fillStyle = 'rgba(255,214,120,0.07)';
    for (let place = 0; place < 30; place++) {
      ctx.fill(circle(20.5 + (place % 5) * 29.75, 83.5 + Math.floor(place / 5) * 42.75, 12));
    }
  },
);

/** The number is written 5 pixels above the middle of the picture, and the newest stands on a disc of 32. */
const resultPoint = (isRed: boolean): Draw => placed(2, 0, 28, 28, bead(isRed));

const emptySeat: Draw = layers(
  placed(4, 1, 72, 72, well('black', 0.45, 36)),
  placed(22, 18, 36, 36, faded(0.35, glyph('user', GOLD))),
);

const tableFrames: Frames = {
  ...doorFrames,
  BoardBG: frame(962, 512, table),
  BetInfoOnBoard: frame(150, 32, plate(WOOD)),
  bondo: frame(136, 34, beadRow([true, true, true, true])),
  bontrang: frame(136, 34, beadRow([false, false, false, false])),
  mottrang: frame(136, 34, beadRow([true, true, true, false])),
  batrang: frame(136, 34, beadRow([false, false, false, true])),

  DiaBody: frame(232, 228, saucer),
  DiaHead: frame(192, 192, lid),
  red_17x17_: frame(34, 34, bead(true)),
  white_17x17_: frame(34, 34, bead(false)),
  Clock: frame(172, 184, placed(30, 36, 112, 112, clock)),
  StarParticle: frame(110, 110, placed(25, 25, 60, 60, glow('yellow', 0.35)), sparkle('yellow')),
  FireworksElement: frame(56, 56, sparkle('white')),

  ResultTable: frame(160, 326, resultTable),
  RedPoint: frame(32, 38, resultPoint(true)),
  WhitePoint: frame(32, 38, resultPoint(false)),
  PositionAvatar: frame(80, 74, emptySeat),
  CoinGold: frame(22, 22, coin()),
  CoinGoldMatchInfo: frame(22, 22, coin()),
  CoinGoldUserInfo: frame(16, 16, coin()),

  ...pressFrames('BtnHistoryBet', 54, 54, (press) => roundButton('list', LACQUER, press)),
  ...buttonFrames({ up: 'UserOnline', hover: 'UserOnline_hover', down: 'UserOnline_down' }, 54, 38, (press) =>
    placed(8, 0, 38, 38, roundButton('friends', LACQUER, press)),
  ),
  ...pressFrames('btnShowChat', 58, 54, (press) => placed(4, 0, 54, 54, roundButton('chat', LACQUER, press))),
  ...pressFrames('btnHideChat', 58, 54, (press) => placed(4, 0, 54, 54, roundButton('arrowLeft', LACQUER, press))),
};

export const atlases: AtlasTable = {
  AtlasBackGround: { BackGround: frame(1280, 720, hall) },
  AtlasXocDiaNew: tableFrames,
  AtlasPopupXDV: {
    ...menuFrames(LACQUER),
    ...popupControls,
    bgUserOnline: frame(492, 520, window(70)),
    BGXocDiaPopupHistory: frame(
      941,
      520,
      window(70),
      placed(28, 118, 885, 378, well('black', 0.35, 10)),
      // On the ground of the list, which has few rows at first.
      faded(
        0.12,
        ...[true, false, true, false].map((isRed, index) => placed(306 + index * 84, 272, 76, 76, bead(isRed))),
      ),
    ),
    // The chat's button stands on the picture's last 26 pixels.
    BGChatBox: frame(
      236,
      545,
      placed(0, 0, 210, 545, panel({ color: WOOD, radius: 12, rimWidth: 3, opacity: 0.96, shadow: 0 })),
    ),
    IconEmotion: frame(28, 28, glyph('smile', GOLD)),
    Thumb: frame(6, 44, plate('gold')),
  },
};
