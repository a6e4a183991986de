import { frame } from '../../../art/frames.ts';
import type { AtlasTable, Draw } from '../../../art/frames.ts';
import { medal } from '../../../art/kit/badges.ts';
import { button, closeButton, radioButton, roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import { clear } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { faded, layers, placed, square, stretched, within } from '../../../art/kit/combine.ts';
import { rays } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { filled, gloss, GOLD, linear, lined, radial, SILVER } from '../../../art/kit/paint.ts';
import { hairline, panel, plate } from '../../../art/kit/panels.ts';
import { ribbon, signs } from '../../../art/kit/ribbons.ts';
import { circle, polygon, rounded } from '../../../art/kit/shapes.ts';
import { text } from '../../../art/kit/text.ts';
import { moodFace } from '../../../art/kit/thrown.ts';
import { cup } from '../../../art/kit/treasure.ts';
import { band, listOf, WHITE_TEXT } from './pieces.ts';

const box = (color: Color, radius: number): Draw => panel({ color, radius, rimWidth: 3, shadow: 1 });

/** Its tail points down to the right, to the seat. */
const speechBubble: Draw = (ctx, w, h) => {
  const shape = rounded(2, 2, w - 4, h - 16, 18);
  const tail = polygon([w - 58, h - 16], [w - 14, h - 1], [w - 30, h - 16]);
  ctx.fillStyle = '#2c1260';
  ctx.strokeStyle = '#ffd24a';
  ctx.lineWidth = 3;
  for (const path of [shape, tail]) ctx.stroke(path);
  for (const path of [shape, tail]) ctx.fill(path);
};

const emptySeat: Draw = (ctx, w, h) => {
  const disc = circle(w / 2, h / 2, w / 2 - 3);
  filled(ctx, disc, 'rgba(20,6,48,0.82)');
  lined(ctx, disc, linear(ctx, 0, 0, 0, h, GOLD), 3);
  within(0.3, 0.16, 0.4, 0.4, glyph('plus', GOLD))(ctx, w, h);
};

const historyBox = layers(
  panel({ color: 'violet', radius: 16, rimWidth: 4, shadow: 1 }),
  placed(20, 44, 580, 2, hairline()),
  ...[0, 2].map((row) => placed(12, 58 + 54 * row, 596, 52, band('rgba(0,0,0,0.22)'))),
);

const radioDot: Draw = (ctx, w, h) => {
  ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, ['#f4ffd0', '#7ddc2c', '#2f9a14'], w * 0.4, h * 0.35);
  ctx.fill(circle(w / 2, h / 2, w / 2));
};

const medals = (count: number, size: number) =>
  Array.from({ length: count }, (_, i) => frame(size, size, medal(i + 1)));

/** Shades the coloured band that the app draws under a round's name. */
const roundHead: Draw = (ctx, w, h) => gloss(ctx, rounded(0, 0, w, h, 13), w, h);

/** A tournament's rounds need no word, which would be in one language only. */
const ROUNDS = ['1', '2', '3'].map((number) =>
  layers(within(0.2, 0, 0.3, 1, glyph('trophy', GOLD)), within(0.5, 0, 0.3, 1, text(number, WHITE_TEXT))),
);
/** The rows of the lobby's list shine through the app's own shade. */
const shade: Draw = (ctx, w, h) => {
  const night = (strength: number) => clear('#0a0420', strength);
  ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, [night(0.92), [0.6, night(0.8)], night(0)]);
  ctx.fill(circle(w / 2, h / 2, w / 2));
};
const beforeShade = (...draws: Draw[]) =>
  frame(760, 560, stretched(1, 560 / 760, shade), placed(190, 90, 380, 380, ...draws));

const LEVEL_COLORS: Color[] = ['purple', 'blue', 'teal', 'green', 'red'];

export const popupAtlases: AtlasTable = {
  AtlasPopupStyleOmbrel: {
    bgNotify: frame(140, 140, panel({ color: 'violet', radius: 20, rimWidth: 4, shadow: 1 })),
    bgEmotionChat: frame(226, 74, speechBubble),
    BtnBack: frame(66, 66, roundButton('back', 'purple')),
    BtnInvite: frame(86, 86, emptySeat),
    BtnHistory: frame(66, 66, roundButton('list', 'purple')),
    BgHistory: frame(620, 286, historyBox),
    BtnCloseHistory: frame(40, 84, button({ color: 'purple', round: 0.15 }), square(glyph('arrowLeft'), 0.7)),
    HDIconCoin: frame(40, 40, coin()),
    countdownClock: frame(40, 40, glyph('clock', GOLD)),
    ct_panel: frame(255, 58, box('purple', 14)),
    ct_bg_solo: frame(160, 60, box('purple', 14)),
    ct_icon_dropdown: frame(34, 34, glyph('arrowDown', GOLD)),
    ct_radio_bg: frame(38, 38, radioButton(false)),
    ct_radio_checked: frame(20, 20, radioDot),
  },
  AtlasPopupCreateTable: { Gold: frame(34, 34, coin()) },
  AtlasCompoPubAvatar: { noimage: frame(100, 100, band('#5a4a8a', '#2c2250'), square(glyph('user'), 0.7)) },
  AtlasCompoUserWait: listOf(
    'Level',
    LEVEL_COLORS.map((color) => frame(56, 26, plate(color))),
  ),
  AtlasTopJackpot: listOf('Top', medals(3, 44)),
  AtlasTournament: {
    BoxBg: frame(408, 84, panel({ color: 'violet', radius: 24, rimWidth: 5, shadow: 1 })),
    // Its centre lies above the popup, nearly at the edge of the stage, so the button is in its lower part.
    BtnClose: frame(60, 110, placed(0, 50, 60, 60, closeButton())),
    BtnRank: frame(260, 76, button({ color: 'orange', round: 0.5 })),
    StatusPlay: frame(36, 36, roundButton('play', 'green')),
    StatusWait: frame(36, 36, roundButton('clock', 'orange')),
    TextWin: frame(640, 140, ribbon('red'), placed(170, 18, 300, 66, signs('star', 'trophy', 'star'))),
    LoseSeeYou: frame(640, 140, ribbon('#4a5a8a'), placed(170, 18, 300, 66, signs('cards', 'clock', 'cards'))),
    EmoWin: beforeShade(
      rays('yellow', 18),
      placed(70, 70, 240, 260, cup()),
      placed(215, 15, 130, 130, roundButton(undefined, 'red')),
    ),
    EmoLose: beforeShade(
      rays('sky', 18, 0.5),
      placed(55, 55, 270, 270, plate('#2a3a78', SILVER)),
      placed(84, 84, 212, 212, moodFace(3)),
    ),
    ...listOf(
      'Round',
      ROUNDS.map((round) => frame(376, 42, roundHead, placed(118, 2, 140, 38, round))),
    ),
    ...listOf('Rank', medals(4, 36)),
    ...listOf(
      'LabelBoard',
      ROUNDS.map((round) => frame(300, 110, faded(0.3, placed(0, 5, 300, 100, round)))),
    ),
  },
};
