import { frame, tile } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frame } from '../../../art/frames.ts';
import { button, checkBox, roundButton } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import { clear } from '../../../art/kit/color.ts';
import { placed } from '../../../art/kit/combine.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { filled, GOLD, innerShadow, linear, lined, shadowed } from '../../../art/kit/paint.ts';
import { rim } from '../../../art/kit/panels.ts';
import { circle, rect, rounded } from '../../../art/kit/shapes.ts';
import { text } from '../../../art/kit/text.ts';

export const WINE = '#5a1230';
const PLAYER_BLUE = '#1d5fdb';
const BANKER_RED = '#dd2233';

/** A flat plate, with a golden edge unless its width is 0. */
export const plate =
  (colors: string[], radius: number, edge = 1.5): Draw =>
  (ctx, w, h) => {
    filled(ctx, rounded(0, 0, w, h, radius), linear(ctx, 0, 0, 0, h, colors));
    if (edge > 0) rim(ctx, 0, 0, w, h, radius, edge, GOLD);
  };

export const DARK_PLATE = ['rgba(52,14,34,0.94)', 'rgba(16,4,12,0.94)'];

export const goldRing =
  (width: number): Draw =>
  (ctx, w, h) =>
    lined(ctx, circle(w / 2, h / 2, (w - width) / 2), linear(ctx, 0, 0, 0, h, GOLD), width);

const barButton = (icon: GlyphName): Frame => frame(57, 57, roundButton(icon, WINE));

/** A frame of light around the winner's cards. The app stretches it beyond the outer one. */
const winStrip: Draw = (ctx, w, h) => {
  const shape = rounded(25, 8, w - 33, h - 16, 12);
  innerShadow(ctx, shape, '#ffd54a', 14);
  ctx.strokeStyle = '#fff3b0';
  ctx.lineWidth = 3;
  shadowed(ctx, '#ffc400', 8, 0, () => ctx.stroke(shape));
};

/** The left half of the banner, fading out to its end. */
const bannerHalf: Draw = (ctx, w, h) => {
  const fading = (color: string, opacity: number) =>
    linear(ctx, 0, 0, w, 0, [clear(color, 0), [0.45, clear(color, opacity)], clear(color, opacity)]);
  filled(ctx, rect(0, 0, w, h), fading('#3d0718', 0.93));
  ctx.fillStyle = fading('#ffd873', 1);
  for (const y of [0, h - 2.5]) ctx.fillRect(0, y, w, 2.5);
};

const ask = (color: string): Frame =>
  frame(166, 34, plate(['#3a2550', '#2b1a3b'], 8, 0), placed(0, 0, 80, 34, plate([color, color], 8, 0)));

const sideIcon = (color: string, letter: string): Frame =>
  frame(38, 38, plate([color, color], 19, 2), text(letter, { size: 24, weight: 900 }));

export const controlAtlases: AtlasTable = {
  AtlasBaccaratProfile: {
    BgProfile: frame(156, 107, placed(0, 34, 156, 72, plate(DARK_PLATE, 12, 2))),
    BgOtherProfile: frame(124, 50, plate(DARK_PLATE, 10)),
    // Small and low in its picture: the points stand on it too, over the cards.
    BgNickName: frame(140, 24, placed(45, 5, 50, 17, plate(['#341022', '#14050c'], 8, 0))),
    BgChangeCoin: frame(220, 46, plate(['#8f1428', '#450814'], 23, 2), placed(180, 7, 32, 32, coin())),
    FrameAvatar: frame(60, 60, goldRing(4)),
    // It follows the amount without a gap.
    IconCoin: frame(28, 28, placed(3, 2, 24, 24, coin())),
    BtnBack: barButton('back'),
    BtnHistory: barButton('chart'),
    BtnUserOnline: barButton('friends'),
    BtnSoundOn: barButton('speaker'),
    BtnSoundOff: barButton('mute'),
    BtnZoomIn: barButton('zoomIn'),
    BtnZoomOut: barButton('zoomOut'),
    BtnCheck: frame(20, 20, checkBox(true)),
    BtnUncheck: frame(20, 20, checkBox(false)),
  },
  AtlasBaccaratCommon: {
    BtnBuy: frame(
      108,
      50,
      button({ color: 'yellow' }),
      placed(65, 10, 28, 28, glyph('cart', ['#810000', '#4d0000'], '#ffe9a0')),
    ),
    BGTooltip: frame(140, 44, plate(DARK_PLATE, 4)),
    highlineWin: frame(230, 112, winStrip),
  },
  AtlasBaccaratEffect: { BgStatusGame: tile(360, 70, bannerHalf) },
  AtlasBaccaratRoadMap: {
    AskPlayer: ask(PLAYER_BLUE),
    AskBanker: ask(BANKER_RED),
    BtnExpansion: frame(40, 40, roundButton('zoomIn', WINE)),
    BtnHistory: frame(58, 58, roundButton('cards', WINE)),
    BgHistory: frame(291, 172, plate(['#4a1430', '#1c0b26'], 10, 2)),
    BgCardHistory: frame(128, 108, plate(['#fbf7ec', '#d9d0ba'], 8, 0)),
    IconPlayerWin: sideIcon(PLAYER_BLUE, 'P'),
    IconBankerWin: sideIcon(BANKER_RED, 'B'),
    BtnRefresh: frame(40, 40, roundButton('refresh', WINE)),
    BtnNextBack: frame(40, 40, roundButton('arrowLeft', WINE)),
  },
};
