/*
 * Draws the bonus game played with coins on a board of fifteen places: the coins and their
 * opening, the doors, the falling light, the meter, the popup and the guide. The hidden coin's
 * look and the five animal faces are defined once, so the guide shows the same coins as the board.
 * `placed` takes pixels of the surrounding picture, `within` takes fractions of it. The pictures
 * are exported in several tables because the atlases pack them at different resolutions.
 */
import { frame, numbered, series, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { beast } from '../../../art/kit/beasts.ts';
import type { BeastName } from '../../../art/kit/beasts.ts';
import { roundButton } from '../../../art/kit/buttons.ts';
import { coin, coinPile } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, lifted, placed, reused, within } from '../../../art/kit/combine.ts';
import { dragonFace } from '../../../art/kit/dragonFace.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { sunburst } from '../../../art/kit/halls.ts';
import { fallingLight, openingCoin, templeDoors } from '../../../art/kit/hiddenCoins.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { panel, plate, well } from '../../../art/kit/panels.ts';
import { hero } from '../../../art/kit/people/heroes.ts';
import { phoenix } from '../../../art/kit/phoenix.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { chest } from '../../../art/kit/treasure.ts';

// The coins

const coinSize = 136;
const mystery = { face: ['#ff9a8a', '#d81f36', '#7a0418'], stamp: 'help' } as const;

/**
 * An empty round button serves as the coin, and the figure fills a window of 62 percent inside it.
 * On a coin of 136 pixels that is about 84 pixels, beginning 26 from the left and 23 from the top.
 */
const face = (figure: Draw, color: Color): Draw =>
  reused(roundButton(undefined, color), within(0.19, 0.17, 0.62, 0.62, lifted(figure)));

const animal = (name: BeastName, color: Color): Draw => face(beast(name), color);
/**
 * The order matters: the `ItemsCoin` pictures are numbered along this list, and the guide takes
 * `faces[1]`, the tiger, for its three equal coins.
 */
const faces = [
  face(phoenix, 'purple'),
  animal('tiger', 'green'),
  animal('lion', 'blue'),
  animal('elephant', 'teal'),
  animal('panda', 'pink'),
];

/** The app sets them side by side in little room, so they are squeezed instead of made smaller. */
const FIGURE = { width: 13, squeeze: 0.75, look: { ...GOLD_TEXT, weight: 700, size: 21, strokeWidth: 0.14 } } as const;
const figure = (word: string) =>
  frame(FIGURE.width, 28, (ctx, w, h) => {
    // The width handed to `text` is divided by the same factor, so the squeezed word still has the
    // whole frame: 13 / 0.75 is about 17.3 units, which come out 13 pixels wide. Without the
    // division the drawing area would cover only 9.75 pixels.
    ctx.scale(FIGURE.squeeze, 1);
    text(word, FIGURE.look)(ctx, w / FIGURE.squeeze, h);
  });

/**
 * `figure` returns a finished frame, while `series` makes its own frames of the same size, so only
 * the `draw` of each digit is passed on.
 */
export const bonusGameFrames: Frames = {
  CoinNormal: frame(coinSize, coinSize, coin(0, mystery)),
  ...numbered('ItemsCoin', faces.length, coinSize, coinSize, (_, index) => faces[index]!),
  BGExplosive: frame(200, 56, plate('night')),
  TextRate_x: figure('x'),
  ...series('TextRate_', 10, FIGURE.width, 28, (_, digit) => figure(String(digit)).draw),
};

export const doorFrames: Frames = templeDoors('#a3101f', 'red', dragonFace('gold'));
export const coinOpenFrames: Frames = numbered('CoinOpen', 10, coinSize, coinSize, openingCoin(mystery));
export const fountainFrames: Frames = numbered('AnimationCoinFly', 10, 150, 500, fallingLight);

// The board

/** The centres at which the app places the coins. */
const places = Array.from({ length: 15 }, (_, i) => [215 + 150 * (i % 5), 136 + 200 * Math.floor(i / 5)] as const);

/**
 * The tray rows repeat the heights computed in `places`, so both must change together. Place 7,
 * for example, is column 2 of row 1, with its centre at 515, 336. Its well is 140 pixels wide,
 * which leaves 2 pixels around a coin of 136.
 */
const board: Draw = layers(
  placed(102, 12, 826, 648, panel({ color: '#8a1030', radius: 46, rimWidth: 12, lattice: true })),
  // A tray for each row.
  ...[136, 336, 536].map((y) => placed(136, y - 79, 758, 158, well('black', 0.42, 79))),
  ...places.map(([x, y]) => placed(x - 70, y - 70, 140, 140, well('black', 0.7, 70))),
);

/**
 * The tops are listed singly because the gaps between them differ, from 83 to 90 pixels.
 */
const prizes: Draw = layers(
  placed(1030, 34, 244, 470, panel({ color: '#2a1468', radius: 30, rimWidth: 9, lattice: true })),
  ...[60, 146, 236, 321, 404].map((y) => placed(1051, y, 202, 78, well('black', 0.42, 16))),
);

/**
 * The number's coin is painted last and sits half above the panel's upper edge: it begins at 150,
 * is 80 high, and the panel starts at 190. Panels at 70, 470 and 870 leave gaps of 60 pixels, in
 * which the guide's arrows of 50 fit.
 */
const step = (x: number, number: string, picture: Draw): Draw =>
  layers(
    placed(x, 190, 340, 340, panel({ color: 'purple', radius: 40, rimWidth: 10 })),
    placed(x + 30, 220, 280, 280, picture),
    placed(x + 130, 150, 80, 80, coin(0, { stamp: 'star' }), within(0.2, 0.16, 0.6, 0.6, text(number, GOLD_TEXT))),
  );

const finger = glyph('target', ['#ffffff', '#ffe9a0']);

/**
 * The star coin comes last because it overlaps the right-hand well, which starts at 124 while the
 * coin reaches to 145.
 */
export const meterFrames: Frames = {
  BGBonusGame: frame(
    262,
    56,
    // The rules button begins over the last pixels of this picture.
    placed(0, 0, 250, 56, panel({ color: 'purple', radius: 22, rimWidth: 4 })),
    placed(9, 12, 94, 32, well('black', 0.7, 10)),
    placed(124, 12, 118, 32, well('black', 0.6, 14)),
    placed(105, 8, 40, 40, coin(0, { stamp: 'star' })),
  ),
};

/**
 * Within each picture the parts are painted from back to front. The left heap of coins lies partly
 * under the board, whose panel reaches down to 660, and in the popup the hero stands between two
 * heaps, one behind him and one at his feet.
 */
export const bonusSceneFrames: Frames = {
  BackgroundBounsGame: tile(
    1280,
    720,
    sunburst('#5a0a3a', '#7a1448', 28),
    placed(-200, 260, 1680, 700, glow('orange', 0.5)),
    placed(-60, 590, 420, 170, coinPile(2)),
    placed(930, 590, 420, 170, coinPile(6)),
    board,
    prizes,
  ),
  BgPopup: frame(
    860,
    480,
    placed(0, 0, 860, 480, glow('yellow', 0.5)),
    placed(60, 60, 760, 396, panel({ color: 'red', radius: 60, rimWidth: 13, lattice: true })),
    placed(305, 333, 450, 74, plate('night')),
    placed(40, 330, 300, 140, coinPile(5)),
    placed(40, 60, 310, 310, hero('wealth')),
    placed(30, 370, 330, 110, coinPile(9)),
  ),
  BgTutorial: tile(
    1280,
    720,
    sunburst('#1a0a4a', '#2a1468', 28),
    step(70, '1', layers(coin(0, mystery), within(0.45, 0.45, 0.5, 0.5, finger))),
    step(
      470,
      '2',
      layers(
        within(0, 0, 0.56, 0.56, faces[1]!),
        within(0.44, 0, 0.56, 0.56, faces[1]!),
        within(0.22, 0.42, 0.56, 0.56, faces[1]!),
      ),
    ),
    step(870, '3', layers(rays('yellow', 16), chest())),
    placed(415, 330, 50, 60, glyph('arrowRight', GOLD)),
    placed(815, 330, 50, 60, glyph('arrowRight', GOLD)),
  ),
};
