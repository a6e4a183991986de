/*
 * Paints the pictures of this dice game and groups them into named atlases. A frame pairs a pixel
 * size with a Draw function, which gets the canvas context and that width and height. Small
 * painters such as the popup window and the empty list are combined into larger frames, then
 * collected by purpose into button and popup tables. The exported table joins these with the board
 * pictures and the room scenery. The frame names are keys by which pictures are looked up, so
 * renaming one breaks its users.
 */
import { FACES } from '../../../../src/rules/betting/taixiu.ts';
import { menuFrames, popupControls } from '../../../art/atlases/betting.ts';
import { frame, large, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import { faded, layers, placed } from '../../../art/kit/combine.ts';
import { dieFace } from '../../../art/kit/dice.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { clipped, filled, GOLD, linear, lined } from '../../../art/kit/paint.ts';
import { panel, plate, well } from '../../../art/kit/panels.ts';
import { rect, rounded } from '../../../art/kit/shapes.ts';
import { buttonFrames, pressFrames } from '../../../art/kit/slotBar.ts';
import { boardFrames, combinationFrames, ivoryDie } from './board.ts';
import { cup, dial, hand, table, tray } from './room.ts';

/**
 * Shared by the round and rectangular buttons and the menu frames; the darker tone below fills the
 * popup windows and the chat box.
 */
const TEAL = '#12707a';
const NIGHT = '#0c2a44';

/** The app writes the title at the very top, so it has a band of its own there. */
const window =
  (titleHeight: number): Draw =>
  (ctx, w, h) => {
    // The panel comes first, because the title band is painted over it. The clip is inset by 5
    // pixels with a radius of 14, which keeps the band off the 4-pixel rim and its rounded
    // corners.
    panel({ color: NIGHT, radius: 18, rimWidth: 4, shadow: 0 })(ctx, w, h);
    clipped(ctx, rounded(5, 5, w - 10, h - 10, 14), () => {
      // Some letters reach below it, so it fades out.
      const height = titleHeight + 10;
      // The last colour ends in 00, so it is fully transparent. For a title height of 52 the band
      // is 62 pixels high, and the fade runs from about pixel 43 down to 62.
      filled(ctx, rect(0, 0, w, height), linear(ctx, 0, 0, 0, height, ['#1b8a94', [0.7, '#11637a'], '#0c4a5800']));
    });
  };

/** Dice on the ground of a list, which has few rows at first. */
const emptyList = (size: number): Draw =>
  faded(0.07, layers(...[2, 5, 6].map((face, index) => placed(index * size * 1.2, 0, size, size, dieFace(face)))));

/**
 * A plain fill without rim or shadow. The colour may carry its own alpha, which the scroll track
 * and the divider lines use.
 */
const solid =
  (color: string, radius = 0): Draw =>
  (ctx, w, h) =>
    filled(ctx, rounded(0, 0, w, h, radius), color);

/**
 * A stroke spreads to both sides of its path. With a width of 2.5 it reaches 1.25 pixels outwards,
 * so the inset of 2 keeps it from being cut off at the frame's edge.
 */
const newestBorder: Draw = (ctx, w, h) => {
  lined(ctx, rounded(2, 2, w - 4, h - 4, 9), '#ffd44a', 2.5);
};

/** The app writes each face's count to the right of its die, and the title so high that it would touch a wider rim. */
const statistics = layers(
  panel({ color: '#147482', radius: 10, rimWidth: 2, shadow: 0 }),
  placed(12, 56, 576, 232, well('black', 0.6, 10)),
  placed(164, 126, 272, 80, emptyList(80)),
  placed(598, 126, 358, 124, well('black', 0.6, 10)),
  ...FACES.map((face, index) => placed([610, 721, 828][index % 3]!, index < 3 ? 134 : 195, 40, 40, dieFace(face))),
);

/**
 * The three names of a button don't follow one pattern, so they are spelled out; the history
 * button's pressed frame, for one, ends in CLICK. The painter is called with the press state and
 * picks the look from it. The friends glyph is 26 pixels high in a frame of 20, hence its offset
 * of -3, and it is gold only while the button is up.
 */
const buttons: Frames = {
  ...buttonFrames({ up: 'BtnBet', hover: 'BtnBetHover', down: 'BtnBetDown' }, 156, 58, (press) =>
    button({ color: 'orange', press }),
  ),
  ...buttonFrames({ up: 'BTN_Undo_UP', hover: 'BTN_Undo_HOVER', down: 'BTN_Undo_DOWN' }, 156, 58, (press) =>
    button({ color: TEAL, press, icon: 'arrowLeft' }),
  ),
  ...buttonFrames(
    { up: 'BTN_HistoryBet_UP', hover: 'BTN_HistoryBet_HOVER', down: 'BTN_HistoryBet_CLICK' },
    80,
    64,
    (press) => button({ color: TEAL, press, icon: 'chart' }),
  ),
  ...buttonFrames({ up: 'UserOnline', hover: 'UserOnline_hover', down: 'UserOnline_down' }, 64, 20, (press) =>
    placed(19, -3, 26, 26, glyph('friends', press === 'up' ? GOLD : undefined)),
  ),
  ...pressFrames('btnShowChat', 46, 46, (press) => roundButton('chat', TEAL, press)),
  ...pressFrames('btnHideChat', 46, 46, (press) => roundButton('arrowLeft', TEAL, press)),
};

/**
 * The shared menu and popup frames are spread first, so a frame of the same name further down
 * would replace them. The die pictures are numbered from index 0, hence the 1 added for the face.
 * The first item's divider is fully transparent, yet it keeps the size of the other one. In the
 * history window the three faint dice fill their box exactly: two steps of 144 plus one die of 120
 * make 408.
 */
const popups: Frames = {
  ...menuFrames(TEAL),
  ...popupControls,
  ...numbered('xingau', 6, 40, 40, (_, index) => dieFace(index + 1)),
  scrollBG: frame(12, 120, well('black', 0.6, 6)),
  scrollThumb: frame(12, 70, solid('#e8b54a', 6)),
  scrollHBG: frame(560, 10, solid('#00000090', 5)),
  scrollHThumb: frame(100, 10, solid('#e8b54a', 5)),

  bgUserOnline: frame(540, 651, window(52)),
  bgNickXuUserOnline: frame(520, 44, placed(10, 6, 500, 36, well('black', 0.4, 8))),
  bgThongKe: frame(970, 302, statistics),
  lineItemThongKe: frame(1, 160, solid('#ffffff30')),
  lineFirstItemThongKe: frame(1, 160, solid('#ffffff00')),
  borderItemThongKe: frame(54, 139, newestBorder),
  BGTaiXiuPopupHistory: frame(
    1033,
    649,
    window(76),
    placed(20, 118, 993, 512, well('black', 0.35, 10)),
    placed(312, 320, 408, 120, emptyList(120)),
  ),
  ...pressFrames('IconMD5', 36, 36, (press) => roundButton('lock', TEAL, press)),

  // The chat's button stands on the picture's last 26 pixels.
  BGChatBox: frame(236, 545, placed(0, 0, 210, 545, panel({ color: NIGHT, radius: 12, rimWidth: 3, shadow: 0 }))),
  IconEmotion: frame(28, 28, glyph('smile', GOLD)),
  Thumb: frame(6, 44, plate('gold')),
};

/**
 * The one-pixel line at 106 divides the plate into a left and a right part, stopping short of the
 * top and bottom rims.
 */
const myInfo = layers(
  panel({ color: '#2a0d09', radius: 14, rimWidth: 2, shadow: 0 }),
  placed(106, 4, 1, 66, solid('#b28600')),
);

/**
 * The outer keys are atlas names and the inner ones frame names. Both the game's config and its
 * module take their pictures from this table.
 */
export const atlases: AtlasTable = {
  AtlasBackGround: { BackGround: frame(1280, 720, table) },
  AtlasCompoBetGroup: boardFrames,
  AtlasCompoBetMoreGroup: combinationFrames,
  // The shaker enlarges the dice, so they are painted with twice the pixels.
  Dices: large(
    2,
    numbered('Dice', 6, 44, 44, (_, index) => ivoryDie(index + 1)),
    false,
  ),
  AtlasBoxDice: { HopLac: frame(260, 264, cup), Foot: frame(400, 270, tray) },
  AtlasTimeBet: { ClockBG: frame(128, 100, dial), ClockBGItem: frame(14, 43, hand) },
  AtlasButtonTaiXiu: buttons,
  AtlasInfoUser: { Gold: frame(24, 24, coin()), GoldUser: frame(300, 75, myInfo) },
  AtlasTaiXiuPopup: popups,
};
