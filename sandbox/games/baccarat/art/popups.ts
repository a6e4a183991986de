/*
 * Paints the frames and single pictures of the game's popups: general dialog, bet rates, quick
 * tips, online users and user info. Most of the work is stacking shared kit painters in one frame,
 * where a later painter covers an earlier one. The small painters at the top add what the kit
 * calls do not give here: the bubble's tail, the title band and the stacks of chips.
 */
import { frame, tile } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frame, Frames } from '../../../art/frames.ts';
import { button, closeButton } from '../../../art/kit/buttons.ts';
import { SUITS, suitMark } from '../../../art/kit/cards.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { chip } from '../../../art/kit/dice.ts';
import { glow } from '../../../art/kit/effects.ts';
import { clipped, filled, linear, moved, radial } from '../../../art/kit/paint.ts';
import { hairline, panel } from '../../../art/kit/panels.ts';
import { Path2D, polygon, rect, rounded } from '../../../art/kit/shapes.ts';
import { DARK_PLATE, goldRing, plate } from './controls.ts';
import { CHIP_COLORS } from './table.ts';

/** Of the curtains behind the table. */
const WINE = ['#6b1530', '#230611'];

/** Of the bubble, whose lower edge it opens. */
const tail: Draw = (ctx, w, h) => {
  // The colour is the second one of BgTextQuickTips, so that the tail runs on from the bubble.
  // Only the two slanting sides get a golden line below; the top stays open where the two meet.
  filled(ctx, polygon([0, 0], [w - 8, 0], [w - 1, h - 2]), '#5e0f1b');
  Object.assign(ctx, { strokeStyle: '#f2c14e', lineWidth: 2.5, lineJoin: 'round' });
  ctx.stroke(new Path2D(`M1 2L${w - 2} ${h - 3}L${w - 8} 2`));
};

/**
 * Fully transparent, for a plate laid over the title band: its border shows on top, and its fill
 * does not hide the band.
 */
const CLEAR = ['#0000', '#0000'];

const titleBand =
  (height: number): Draw =>
  (ctx, w, h) =>
    clipped(ctx, rounded(0, 0, w, h, 14), () => {
      // The clip follows the whole popup, so the band gets round corners at the top and a straight
      // lower edge.
      filled(ctx, rect(0, 0, w, height), linear(ctx, 0, 0, 0, height, ['#a82a4c', '#6b1530']));
    });

/** A stack of chips of one level, standing on (x, y). */
const stack = (level: number, count: number, x: number, y: number): Draw =>
  layers(
    ...Array.from(
      { length: count },
      (_, i): Draw =>
        (ctx) =>
          moved(ctx, [x - 34, y - 20 - i * 6, 0, 1, 0.6], () => chip(CHIP_COLORS[level])(ctx, 68, 68)),
    ),
  );

/**
 * The glow lies behind the stacks, and a stack named later stands in front. Ten chips on y 94
 * start the topmost at 94 - 20 - 9 * 6 = 20, within the height of 150.
 */
const rateIcon = (...stacks: Draw[]): Frame => frame(160, 150, glow('yellow', 0.5), ...stacks);
const columnTitles = tile(435, 50, plate(['#3a3140', '#1b1620'], 0, 0));

export const popupAtlases: AtlasTable = {
  AtlasBaccaratPopupGeneral: { BgPopup: frame(420, 440, plate(WINE, 14, 0), titleBand(56), plate(CLEAR, 14, 4)) },
  AtlasBaccaratRate: {
    BgItemBetRare: frame(
      190,
      350,
      panel({ color: '#0d6e39', radius: 16 }),
      placed(18, 176, 154, 88, plate(DARK_PLATE, 10, 0)),
    ),
    IconBetRareSmall: rateIcon(stack(0, 4, 80, 96)),
    IconBetRareNormal: rateIcon(stack(1, 8, 104, 96), stack(0, 4, 58, 110)),
    IconBetRareBig: rateIcon(stack(4, 10, 108, 94), stack(3, 8, 50, 96), stack(2, 5, 80, 120)),
  },
  AtlasBaccaratQuickTips: {
    BtnBack: frame(210, 68, button({ color: 'blue' })),
    BtnNext: frame(210, 68, button({ color: 'green' })),
    BtnClose: frame(60, 60, closeButton()),
    BgTextQuickTips: frame(120, 64, plate(['#8f1428', '#5e0f1b'], 20, 2.5)),
    ArrowQuickTips: frame(34, 28, tail),
  },
  AtlasBaccaratUserOnline: { BGTitleLeft: columnTitles, BGTitleRight: columnTitles },
  AtlasBaccaratUserInfo: {
    // The app shows it at twice its size, with nothing on its lowest quarter.
    OverlayBackground: frame(
      320,
      258,
      (ctx, w, h) =>
        filled(ctx, rect(0, 0, w, h), radial(ctx, w / 2, 36, 10, 200, ['rgba(200,70,90,0.45)', 'rgba(120,25,45,0)'])),
      ...[30, 210].map((x) => placed(x, 231, 80, 1, hairline())),
      ...SUITS.map((suit, index) => placed(118 + index * 22, 222, 18, 18, suitMark(suit, '#b98a3a'))),
    ),
    BorderAvatar: frame(126, 126, goldRing(6)),
    BGInfo: frame(60, 60, plate(['#1d1822', '#1d1822'], 4, 1)),
    BGInfoLeft: tile(172, 170, plate(['#3a3140', '#221c28'], 0, 0)),
    LineInfo: tile(2, 174, plate(['#c9962e', '#7a5516'], 0, 0)),
  },
};

/**
 * Loaded as single textures, not from an atlas, so these names must match the Textures list in
 * config.ts.
 */
export const popupPictures: Frames = {
  BGPopup: frame(560, 320, plate(WINE, 18, 4)),
  BtnAccept: frame(150, 54, button({ color: 'green' })),
  BtnCancel: frame(150, 54, button({ color: 'red' })),
};
