/*
 * Describes the pictures of the Doan So room as tables of frames, grouped by atlas. Small drawings
 * from the shared kit, from `table.ts` and from `machine.ts` are combined into frames of fixed
 * pixel sizes, and families of similar frames are generated from lists of colours. Those lists
 * yield one small table for each entry, which `merged` flattens into an atlas. Frame names are
 * built from list positions and object keys, so changing an order or a key changes what the app
 * finds under a name.
 */
import {
  CHIP_COLORS,
  LOSS_TEXT,
  menuFrames,
  MULTIPLIERS,
  numberFrames,
  tableChip,
} from '../../../art/atlases/betting.ts';
import { frame, numbered, series, tile } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frame, Frames } from '../../../art/frames.ts';
import { button, closeButton, roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, faded, layers, mirrored, placed } from '../../../art/kit/combine.ts';
import { glow, sparkle } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { panel, plate, well } from '../../../art/kit/panels.ts';
import { pressFrames } from '../../../art/kit/slotBar.ts';
import { GOLD_TEXT } from '../../../art/kit/text.ts';
import { ball, machine } from './machine.ts';
import { chosenKind, clockFace, clockHand, DEEP, JADE, kindFace, lit, pageArrow, roomFrom, speech } from './table.ts';

/**
 * Copies all tables into a fresh object, so none of the sources is changed. If two tables share a
 * frame name, the later one wins, and an empty list gives an empty table.
 */
const merged = (tables: Frames[]): Frames => Object.assign({}, ...tables) as Frames;
const box = (color: Color, radius = 12, rimWidth = 3): Draw => panel({ color, radius, rimWidth, shadow: 0 });

/** The title's plate, and below it the ground of the whole page. The rows are too close together for plaques. */
const resultPage = layers(
  panel({ color: DEEP, radius: 10, rimWidth: 2, shadow: 0 }),
  placed(0, 0, 220, 26, box(JADE, 6, 2)),
);

/** Under the rows that the app writes. */
const betSlip = placed(47, 50, 120, 120, faded(0.13, glyph('ticket', GOLD)));

/** A chip lands on the middle of its cell, so it lies low in its frame, and the number stays readable. */
const lowChip = (color: Color): Frame => tableChip(color, 24, 37, 21);
/**
 * The length of this list is also the number of `ball` frames, so another colour here adds another
 * frame.
 */
const DRUM_COLORS = ['#ff3b30', '#ffc61a', '#2fd158', '#2f8cff', '#c45bff', '#ff8a1f'];
/**
 * The position is the number in the frame name: green becomes `BTNPredictType0`, orange 1 and red
 * 2. Sorting this list differently would repaint the buttons.
 */
const KIND_COLORS: Color[] = ['green', 'orange', 'red'];
/**
 * The keys end the frame names, as in `BongChan` and `SaoChan`, and must stay as they are.
 */
const HISTORY_BALLS = { Chan: '#1fae45', Le: '#f08c12', Dau: '#1f8fe0', Cuoi: '#8a4ae0' };

/**
 * All looks of a button share one frame size, so it does not jump when its state changes. The
 * chosen look adds a glowing line: its box starts at x 13 with a margin of 12, which puts the line
 * at x 25, the left edge of the button itself.
 */
const kindButtons = KIND_COLORS.map((color, family) => ({
  ...pressFrames(`BTNPredictType${family}`, 173, 108, (press) => kindFace(color, press)),
  [`BTNPredictType${family}_Selected`]: frame(173, 108, chosenKind(color)),
}));

/**
 * `pageArrow` draws an arrow that points right, so First and Back are its mirror images. The bar
 * marks First and Final.
 */
const pageButtons = Object.entries({ Hover: '#ffe14a', Down: '#5d6b62' }).map(([look, color]) => ({
  [`First${look}`]: frame(14, 14, mirrored(pageArrow(color, true))),
  [`Back${look}`]: frame(14, 14, mirrored(pageArrow(color, false))),
  [`Next${look}`]: frame(14, 14, pageArrow(color, false)),
  [`Final${look}`]: frame(14, 14, pageArrow(color, true)),
}));

/**
 * The colour reaches only the ball. The star frames are the same picture under four names, a
 * sparkle painted over a glow.
 */
const historyBalls = Object.entries(HISTORY_BALLS).map(([name, color]) => ({
  // Clear of the line below it.
  [`Bong${name}`]: frame(48, 48, placed(2, 1, 44, 44, ball(color))),
  [`Sao${name}`]: frame(88, 88, glow('yellow', 0.9), sparkle('yellow', 8)),
}));

/** The four cells begin 7 pixels inside the grid, so their pictures have margins at the sides. */
const sideCell = (color: Color): Draw => placed(15, 3, 86, 90, box(color, 10, 2));
/**
 * The line matches the cell drawn by `sideCell`: 7 plus the margin of 8 gives x 15, and 102 less
 * twice 8 gives the width of 86. This frame is 10 pixels taller than the cell's, so its line lies
 * 5 pixels lower, at 8 instead of 3, and both coincide when the frames are centred on each other.
 */
const sideFrame = (color: string, fill?: string): Draw => placed(7, 0, 102, 106, lit(color, 8, 10, fill));

/**
 * These five frames belong elsewhere or under another name, so they are taken out before the rest
 * is spread into the popup atlas. The lookups below use `!`, so a name that `menuFrames` no longer
 * had would put undefined into the table without a type error.
 */
const { IconMenu_Up, IconMenu_Hover, IconMenu_Down, IconChangeAvatar, IconSupport, ...menu } = menuFrames(JADE);

/**
 * The three background tiles are cut from one drawing of 640 by 720 pixels, two of 320 by 360
 * above and one of 640 by 360 below. Their offsets must agree with their sizes, or the seams would
 * show. Chip names carry a hundred times the multiplier, so a multiplier of 5 gives `Bet100_500x`,
 * and `CHIP_COLORS` needs a colour at each position of `MULTIPLIERS`. The speech bubbles differ in
 * their tips: at x 80 the tip is in the middle of the bottom edge, at x 47 it is on the top edge.
 */
export const atlases: AtlasTable = {
  AtlasBackGround: {
    BackGroundTopLeft: tile(320, 360, roomFrom(0, 0)),
    BackGroundTopRight: tile(320, 360, roomFrom(320, 0)),
    BackGroundBot: tile(640, 360, roomFrom(0, 360)),
  },
  AtlasBetBetting: {
    ...merged(MULTIPLIERS.map((times, i) => ({ [`Bet100_${100 * times}x`]: lowChip(CHIP_COLORS[i]!) }))),
    BetDefault: lowChip('orange'),
  },
  AtlasDoanSoBoard: {
    BetInfoOnBoard: frame(150, 32, plate(DEEP)),
    CoinGold: frame(22, 22, coin()),
    CoinGoldUserInfo: frame(16, 16, coin()),
    BGBetInfo: frame(215, 220, box(DEEP, 10, 2), betSlip),
    BGResult: frame(220, 412, resultPage),
    BGBetHover: frame(160, 64, speech(80, 9, false)),
    BGPredictHover: frame(282, 108, speech(47, 30, true)),
    BGClock: frame(104, 84, clockFace),
    Clock: frame(64, 64, clockHand),
    StarParticle: frame(60, 60, sparkle('yellow')),
    FireworksElement: frame(56, 56, sparkle('white')),
    BGChatBox: frame(226, 545, placed(0, 0, 214, 545, box(DEEP))),
    IconEmotion: frame(28, 28, glyph('smile', GOLD)),
    ThumbChat: frame(6, 44, plate('gold')),
  },
  AtlasDoanSoButton: {
    ...merged([...kindButtons, ...pageButtons]),
    IconMenu_Up: IconMenu_Up!,
    IconMenu_Hover: IconMenu_Hover!,
    IconMenu_Down: IconMenu_Down!,
    BGBetSelected: frame(85, 46, lit('#ffe14a', 4, 3, '#ffe14a30')),
    BGBetMore0_Up: frame(116, 96, sideCell('#1c1b26')),
    BGBetMore1_Up: frame(116, 96, sideCell('#8e1424')),
    BGMoreBetHover: frame(116, 106, sideFrame('#0cff00')),
    BGMoreBetSelected: frame(116, 106, sideFrame('#ffe14a', '#ffe14a28')),
    BGMoreBetItemWin: frame(116, 106, sideFrame('#fff6c0', '#ffb81a70')),
    ...pressFrames('BTNReBet', 150, 56, (press) => button({ color: 'blue', press })),
    BtnReBetDisable: frame(150, 56, disabled(button({ color: 'blue' }))),
    ...pressFrames('BtnHistoryBet', 60, 60, (press) => roundButton('list', JADE, press)),
    ...pressFrames('UserOnline', 38, 38, (press) => roundButton('friends', JADE, press)),
    ...pressFrames('btnShowChat', 52, 48, (press) => placed(4, 0, 48, 48, roundButton('chat', JADE, press))),
    ...pressFrames('btnHideChat', 52, 48, (press) => placed(4, 0, 48, 48, roundButton('arrowLeft', JADE, press))),
    btnClose_Up: frame(60, 62, placed(3, 6, 54, 56, closeButton())),
  },
  AtlasDoanSoEffect: {
    LotteryResult: frame(262, 276, machine),
    ...series('ball', DRUM_COLORS.length, 27, 27, (_, index) => ball(DRUM_COLORS[index]!, true)),
    ballNormal: frame(40, 40, ball('#2b62d9')),
    ballSpecial: frame(48, 48, ball('#8a3ae0')),
    Start: frame(84, 84, sparkle('yellow')),
    // The app leaves more room for the plus than in other rooms.
    ...numberFrames('NumberPlus', '+', GOLD_TEXT, 45),
    ...numberFrames('NumberMinus', '-', LOSS_TEXT),
    ...numbered('DoanSoCoin', 8, 48, 48, (phase) => coin(phase)),
  },
  AtlasDoanSoPopup: {
    ...menu,
    ...merged(historyBalls),
    iconAvatar: IconChangeAvatar!,
    IconTotarial: IconSupport!,
    BGPopupHistory: frame(1028, 643, box('#0a4a30', 20, 5), placed(25, 72, 965, 550, well('black', 0.4, 10))),
    // The list reaches from 132 to 637.
    bgPopUserOnline: frame(
      400,
      672,
      box('#0a4a30', 20, 5),
      placed(14, 73, 372, 50, well('black', 0.4, 10)),
      placed(12, 130, 376, 510, well('black', 0.35, 12)),
    ),
    scrollBGPopup: frame(20, 505, placed(6, 18, 8, 476, well('black', 0.7, 4))),
    ThumbPopup: frame(14, 67, plate('gold')),
  },
};
