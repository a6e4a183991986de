/*
 * Draws the pictures of the bonus game in which a token walks over a board of five by five cells.
 * The whole backdrop is composed once in stage coordinates and then cut into four tiles. Cards,
 * token and counters are separate frames, and the list of arrows sets both the names of the card
 * frames and the marks on the card's back.
 */
import { frame, tile } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { coin } from '../../../art/kit/coins.ts';
import { glowing, layers, placed, scaled, within } from '../../../art/kit/combine.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { filled, GOLD, linear, radial } from '../../../art/kit/paint.ts';
import { panel, rim, well } from '../../../art/kit/panels.ts';
import { beadBand, feather, inked, totemPole } from '../../../art/kit/prairie.ts';
import { circle, oval } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { NIGHT, prairie, WOOD } from './scene.ts';

/**
 * Centres of the cells on the stage. Each well is 108 wide and starts 54 before its centre, so the
 * first one reaches from 349 to 457.
 */
const COLUMN_XS = [403, 515, 630, 743, 863];
const ROW_YS = [79, 190, 303, 415, 533];
/** The cards stand close to the stage's lower edge, so they are shown smaller than they are drawn. */
const CARD = [86, 98] as const;
/**
 * Both sides shrink by nearly the same factor, 80 / 86 and 91 / 98 or about 0.93, so the drawing
 * is not distorted.
 */
const card = (draw: Draw): Frame => frame(80, 91, scaled(...CARD, draw));

/**
 * The order matters twice. It numbers the frames, so 'arrowLeft' becomes arrowMove0001, and it
 * matches the list of positions on the card's back, left, right, top and bottom.
 */
export const ARROWS: GlyphName[] = ['arrowLeft', 'arrowRight', 'arrowUp', 'arrowDown'];

/** The moonlit rise on which the totem pole stands. */
const ground: Draw = (ctx, w, h) => {
  filled(ctx, `M0 ${h}V640Q${w / 2} 600 ${w} 572V${h}z`, linear(ctx, 0, 560, 0, h, ['#35608a', '#16284e', '#0a1230']));
  // The shadow under the totem pole. It belongs to the ground, which is painted before the pole.
  filled(ctx, oval(1112, 624, 130, 16), radial(ctx, 1112, 624, 0, 130, ['rgba(0,4,20,0.7)', 'rgba(0,4,20,0)']));
};

const backdrop: Draw = layers(
  prairie(NIGHT),
  ground,
  placed(968, 130, 300, 500, totemPole),
  placed(470, 590, 332, 128, panel({ color: '#3a1608', radius: 20, rimWidth: 4 })),
  placed(330, 4, 606, 606, panel({ color: WOOD, radius: 24, rimWidth: 8, lattice: true })),
  ...COLUMN_XS.flatMap((x, column) =>
    ROW_YS.map((y, row) =>
      placed(x - 54, y - 54, 108, 108, well((column + row) % 2 ? '#3a1608' : '#c9884a', 0.75, 12)),
    ),
  ),
);

/**
 * Shifts the full backdrop so that the stage point (x, y) falls on the tile's corner. The four
 * tiles therefore meet without a seam as long as all use the same 1280 by 720 drawing.
 */
const quarter = (x: number, y: number) => tile(640, 360, placed(-x, -y, 1280, 720, backdrop));

export const arrowCard = (arrow: GlyphName): Draw =>
  layers(
    panel({ color: '#0b7a74', radius: 10, rimWidth: 3, shadow: 1 }),
    within(0.12, 0.14, 0.76, 0.7, glyph(arrow, ['#ffffff', '#ffe27a'])),
  );

/** It asks in which of four directions the token will go. */
const cardBack: Draw = layers(
  panel({ color: '#d8351f', radius: 10, rimWidth: 4, shadow: 1 }),
  ...[
    [8, 39],
    [58, 39],
    [33, 10],
    [33, 66],
  ].map(([x, y], index) => placed(x!, y!, 20, 20, glyph(ARROWS[index]!, ['#ffd9a0', '#ff9a5a']))),
  placed(18, 20, 50, 56, text('?', GOLD_TEXT)),
);

/** A feathered shield. */
const token: Draw = glowing('#fff3a0', 8, (ctx) => {
  // The upright feather comes last and lies over the two slanted ones. The discs then cover the
  // lower ends of all three.
  for (const angle of [-0.5, 0.5, 0]) feather(ctx, 70, 74, 62, angle);
  inked(ctx, circle(70, 84, 34), '#ffd23f', 2.5);
  inked(ctx, circle(70, 84, 26), '#d8351f', 2);
  // The star's box has its middle at (70, 84), the centre of both discs. The size of the whole
  // frame is passed by hand, since this drawing takes only the context.
  placed(50, 64, 40, 40, glyph('star', GOLD))(ctx, 140, 140);
});

export const bonusGameFrames: Frames = {
  BgLeftTop: quarter(0, 0),
  BgLeftBottom: quarter(0, 360),
  BgRightTop: quarter(640, 0),
  BgRightBottom: quarter(640, 360),
  itemBonusHide: card(cardBack),
  ...Object.fromEntries(ARROWS.map((arrow, index) => [`arrowMove000${index + 1}`, card(arrowCard(arrow))])),
  borderCard: frame(
    98,
    107,
    glowing('#fff3a0', 6, (ctx) => rim(ctx, 7, 7, 84, 93, 12, 5, GOLD)),
  ),
  playerCard: frame(140, 140, token),
  itemResult: frame(
    222,
    92,
    panel({ color: WOOD, radius: 16, rimWidth: 4, shadow: 1 }),
    placed(16, 10, 190, 9, beadBand),
  ),
  CoinWin: frame(110, 110, coin()),
  BgTichLuy: frame(
    262,
    48,
    placed(0, 4, 262, 44, panel({ color: WOOD, radius: 20, rimWidth: 3, shadow: 0 })),
    placed(22, 13, 72, 26, well('#0b5a56', 0.9, 13)),
    placed(122, 12, 126, 28, well('black', 0.6, 14)),
    placed(100, 11, 30, 30, coin()),
  ),
};
