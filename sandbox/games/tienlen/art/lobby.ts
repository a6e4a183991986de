/*
 * Draws the lobby of the card game: round and wide buttons, the title and coin plates, the loading
 * spinner, and the rows of the table list with their seats. Small helpers fix the size of each
 * kind of button, so the atlas table at the end names just an icon or a color. Some drawings scale
 * with their frame, while others use fixed pixels and fit one frame size.
 */
import { frame, pictures, tile } from '../../../art/frames.ts';
import type { AtlasTable, Draw } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import { cardFan } from '../../../art/kit/cards.ts';
import { coin } from '../../../art/kit/coins.ts';
import { clear } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, placed, within } from '../../../art/kit/combine.ts';
import { chip } from '../../../art/kit/dice.ts';
import { glow } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { railedTable } from '../../../art/kit/halls.ts';
import { filled, linear } from '../../../art/kit/paint.ts';
import { hairline, panel, plate, well } from '../../../art/kit/panels.ts';
import { circle, rect, rounded } from '../../../art/kit/shapes.ts';
import { cup } from '../../../art/kit/treasure.ts';
import { band, listOf } from './pieces.ts';

const round = (icon: GlyphName, color: Color = 'purple') => frame(66, 66, roundButton(icon, color));
const action = (color: Color) => frame(270, 72, button({ color, round: 0.5 }));

const spinner =
  (phase: number): Draw =>
  (ctx, w, h) => {
    // The first dot leads at full strength, and each of the next eleven lies 30 degrees behind it,
    // fainter and smaller. The last has a twelfth of the strength and about half the radius, 0.046
    // of the width against 0.09.
    for (let i = 0; i < 12; i++) {
      // A phase of 1 is one whole turn, so the end of the film meets its beginning.
      const angle = (phase - i / 12) * 2 * Math.PI;
      ctx.fillStyle = clear('#ffd84a', 1 - i / 12);
      ctx.fill(circle(w / 2 + Math.cos(angle) * w * 0.36, h / 2 + Math.sin(angle) * h * 0.36, w * (0.09 - i * 0.004)));
    }
  };

/** Each table of the list looks like the one in the game, from above. */
const tableRow: Draw = layers(railedTable([16, 2, 1248, 64], 32, 7, '#128046'), placed(26, 19, 30, 30, chip('red')));

/** Four places. The app lays a bright bar over those that are taken. */
const seatBar: Draw = layers(
  well('black', 0.7, 20),
  ...[0, 1, 2, 3].map((seat) => placed(24 + 67.5 * seat, 5, 30, 30, glyph('user', ['#93a39a', '#6f8077']))),
);

/**
 * The last two digits of each color are its opacity, a little over half, so the seat's icon still
 * shows through the bar.
 */
const seatFill: Draw = (ctx, w, h) =>
  filled(ctx, rounded(0, 0, w, h, h / 2), linear(ctx, 0, 0, 0, h, ['#e4ff7a90', '#74f03488', '#35b02090']));

/** The rows of the list go down into the bar of buttons. */
const rowsFade: Draw = (ctx) =>
  filled(ctx, rect(0, 0, 1280, 36), linear(ctx, 0, 0, 0, 36, ['rgba(12,4,32,0)', 'rgba(12,4,32,0.95)']));

/**
 * Serves as both the left and the right half: two tiles of 640 make up the 1280 of the list's
 * rows. The gold edge takes the lowest two of the 42 pixels.
 */
const titleBar = tile(
  640,
  42,
  band('#6a2cc4', '#47188f', '#2c0d62'),
  placed(0, 40, 640, 2, band('#f2b62c', '#b9780c')),
);

/**
 * Rows, seats and the fade are drawn in fixed pixels, so their frames cannot be resized alone. The
 * last seat, for example, starts at 24 + 3 * 67.5 = 226.5 and ends at 256.5, inside the 280 of its
 * bar.
 */
export const lobbyAtlases: AtlasTable = {
  AtlasNewBoardDefault: {
    BtnBack: round('back'),
    BtnVolumnOn: round('speaker'),
    BtnVolumnOff: round('mute', 'grey'),
    BtnZoomOut: round('zoomIn'),
    BtnZoomIn: round('zoomOut'),
    BgGameName: frame(
      250,
      60,
      placed(0, 0, 250, 60, panel({ color: 'red', radius: 16, rimWidth: 3 })),
      placed(166, 6, 72, 50, cardFan('2♠ 2♦ 2♥', 0.22)),
    ),
    BgCoin: frame(390, 56, plate('night'), placed(5, 5, 46, 46, coin())),
    BtnBuy: frame(112, 54, button({ color: 'green', round: 0.5 })),
    BtnTopJackpot: frame(110, 62, glow('yellow', 0.7), within(0.3, 0, 0.4, 0.62, cup())),
    BtnPlayNow: action('green'),
    BtnNewTable: action('orange'),
    BtnSupport: action('blue'),
    effBG: frame(1280, 72, rowsFade, placed(0, 34, 1280, 4, hairline())),
    ...listOf('LoadingIcon', pictures(12, 72, 72, spinner)),
  },
  AtlasOmbrelTLKMBoard: {
    bgTopLeftContent: titleBar,
    bgTopRightContent: titleBar,
    lineItem: frame(2, 36, hairline()),
    bgItem: frame(1280, 70, tableRow),
    bgTotalUser: frame(280, 40, seatBar),
    totalUser: frame(40, 30, seatFill),
  },
};
