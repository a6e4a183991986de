import { frame, series, tile } from '../frames.ts';
import type { AtlasTable, Ctx, Draw, Frame, Frames } from '../frames.ts';
import { closeButton, roundButton } from '../kit/buttons.ts';
import { colorOf, dark } from '../kit/color.ts';
import type { Color } from '../kit/color.ts';
import { placed } from '../kit/combine.ts';
import { chip } from '../kit/dice.ts';
import { glyph } from '../kit/glyphs.ts';
import type { GlyphName } from '../kit/glyphs.ts';
import { clipped, filled, GOLD, linear, lined, moved, radial } from '../kit/paint.ts';
import { hairline, panel, well } from '../kit/panels.ts';
import { circle, rect, rounded } from '../kit/shapes.ts';
import type { Path2D } from '../kit/shapes.ts';
import { pressFrames } from '../kit/slotBar.ts';
import { GOLD_TEXT, text } from '../kit/text.ts';
import type { TextLook } from '../kit/text.ts';

/** The minimum bets of the rooms' ranges, and the chips of a range in minimum bets. */
const MINIMUMS = [100, 1000, 10_000, 100_000];
export const MULTIPLIERS = [1, 5, 10, 50, 100];
export const CHIP_COLORS: Color[] = ['blue', 'green', 'red', 'purple', '#2a2438'];

/** A pair of chips that lie flat at this height, since many lie on the words of their field. */
export const tableChip = (color: Color, size = 28, height = size, top = 5): Frame =>
  frame(size, height, (ctx) => {
    for (const y of [top + 3, top]) moved(ctx, [0, y, 0, 1, 0.55], () => chip(color)(ctx, size, size));
  });

/** A chip to choose, with a light middle on which the app writes its value. */
function chipButton(color: Color, isLit: boolean): Draw {
  const middle: Draw = (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2 - 1, w * 0.285];
    ctx.fillStyle = radial(ctx, x, y, 0, r, isLit ? ['#fffbe0', '#ffd44a'] : ['#ffffff', '#e4dccb'], x, y - r / 2);
    ctx.fill(circle(x, y, r));
    if (!isLit) return;
    lined(ctx, circle(x, y, h / 2 - 2.5), '#ffe873', 3);
  };
  return placed(6, 0, 68, 66, chip(color), middle);
}

const chipButtons: Frames = Object.fromEntries(
  CHIP_COLORS.flatMap((color, index) => [
    [`Bet${index + 1}_Normal`, frame(78, 78, chipButton(color, false))],
    [`Bet${index + 1}_Hover`, frame(78, 78, chipButton(color, true))],
  ]),
);

/** A value has the colour that it has in the set, or else in the nearest range that offers it. */
function colorOfChip(minimum: number, value: number): Color {
  const sets = [minimum, ...MINIMUMS].map((least) => MULTIPLIERS.indexOf(value / least));
  return CHIP_COLORS[sets.find((index) => index >= 0) ?? 0]!;
}

/** Chips that look the same share a picture. */
const chipFrames = new Map(CHIP_COLORS.map((color) => [color, tableChip(color)]));
const chipOf = (minimum: number, value: number): Frame => chipFrames.get(colorOfChip(minimum, value))!;

/**
 * Players of all ranges sit at one table, so each set has every range's values. The pictures without a set are for
 * values below the minimum of whoever looks.
 */
const tableChips: Frames = Object.fromEntries(
  MINIMUMS.flatMap((least) => MULTIPLIERS.map((times) => least * times)).flatMap((value) => [
    [`Bet${value}x`, chipOf(MINIMUMS[0]!, value)],
    ...MINIMUMS.map((minimum) => [`Bet${minimum}_${value}x`, chipOf(minimum, value)] as const),
  ]),
);

export const LOSS_TEXT: TextLook = { fill: ['#ffffff', '#dfe6f5', '#8f9bbf'], stroke: '#1c2440', weight: 900 };

/** A plaque of wood and brass under each of the plates on which the app writes the seats' names. They are nearly black. */
export const nameFrames =
  (corners: readonly (readonly [x: number, y: number])[], width: number, height: number): Draw =>
  (ctx) => {
    const brass = panel({ color: '#b8752e', radius: 7, rimWidth: 4, shadow: 0 });
    for (const [x, y] of corners) placed(x - 5, y - 5, width + 10, height + 10, brass)(ctx, width, height);
  };

/** A field that has won: golden light from its edge, so that the words in its middle stay on the cloth. */
export function lightUp(ctx: Ctx, field: Path2D, reach: number): void {
  clipped(ctx, field, () => {
    for (let width = 2 * reach; width > 0; width -= 2) lined(ctx, field, 'rgba(255,196,46,0.12)', width);
  });
  lined(ctx, field, '#fffbe0', 3.5);
}

/** The ten digits, the separator and the sign. The app lets neighbours overlap, so each has a margin on both sides. */
export function numberFrames(name: string, sign: string, look: TextLook, plusSize = 30): Frames {
  const glyphs = [...Array.from({ length: 10 }, (_, digit) => String(digit)), '.', sign];
  const widths: Record<string, number> = { '1': 38, '.': 22, '-': 26, '+': plusSize * 0.8 };
  const frames = glyphs.map((character, index) => {
    const size = character === '+' ? plusSize : 44;
    return series(name, 1, widths[character] ?? 38, 56, () => text(character, { ...look, size }), index);
  });
  return Object.assign({}, ...frames) as Frames;
}

const MENU_ICONS: Record<string, GlyphName> = {
  IconLeaveGame: 'exit',
  IconVolume: 'speaker',
  IconVolumeOff: 'mute',
  IconHistory: 'clock',
  IconSupport: 'help',
  IconStatistics: 'chart',
  IconSetting: 'gear',
  IconZoomOut: 'zoomIn',
  IconZoomIn: 'zoomOut',
  IconChangeAvatar: 'camera',
  IconHome: 'home',
};

/** The menu of a betting room in the room's colour. */
export function menuFrames(color: Color): Frames {
  // The three pieces are cut from one plain panel, so that they join without a seam.
  const piece =
    (top: number): Draw =>
    (ctx, w, h) => {
      clipped(ctx, rect(0, 0, w, h), () => {
        Object.assign(ctx, { fillStyle: dark(colorOf(color), 0.55), strokeStyle: '#e8b54a', lineWidth: 3 });
        const shape = rounded(1.5, 1.5 - top, w - 3, 57, 12);
        ctx.fill(shape);
        ctx.stroke(shape);
      });
    };
  return {
    ...pressFrames('IconMenu', 64, 64, (press) => roundButton('menu', color, press)),
    ...Object.fromEntries(Object.entries(MENU_ICONS).map(([name, icon]) => [name, frame(44, 44, glyph(icon, GOLD))])),
    PieceOfTop: tile(330, 14, piece(0)),
    PieceOfMid: tile(330, 8, piece(26)),
    PieceOfBot: tile(330, 14, piece(46)),
    LineItem: frame(290, 2, hairline()),
    overlay: frame(320, 66, (ctx, w, h) =>
      filled(ctx, rect(0, 0, w, h), linear(ctx, 0, 0, w, 0, ['#ffd44a00', '#ffd44a38', '#ffd44a00'])),
    ),
  };
}

/** The close button and the scroll bar of a room's popups. */
export const popupControls: Frames = {
  btnClose: frame(60, 62, closeButton()),
  scrollBG: frame(9, 120, well('black', 0.6, 4)),
  scrollThumb: frame(9, 221, (ctx, w, h) => filled(ctx, rounded(0, 0, w, h, w / 2), linear(ctx, 0, 0, w, 0, GOLD))),
};

/** What all betting rooms share. */
export const betting: AtlasTable = {
  AtlasBet: { ...chipButtons, BetDisable: frame(78, 78, chipButton('grey', false)) },
  AtlasBetBetting: { ...tableChips, BetDefault: tableChip('orange') },
  AtlasNumber: { ...numberFrames('NumberPlus', '+', GOLD_TEXT), ...numberFrames('NumberMinus', '-', LOSS_TEXT) },
  AtlasConsecutiveWin: {
    bg: frame(250, 130, panel({ color: '#8a1420', radius: 18, rimWidth: 4 })),
    bgWin: frame(190, 42, well('black', 0.55, 21)),
  },
  AtlasMD5: {
    MD5Background: frame(300, 46, panel({ color: '#2a0d09', radius: 10, rimWidth: 1.5, shadow: 0 })),
    // The picture begins 12 pixels beyond the left edge of the screen.
    MD5Button: frame(44, 30, placed(13, 0, 30, 30, roundButton('help', 'blue'))),
  },
};
