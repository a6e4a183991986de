/*
 * Builds the pictures of the help pages out of the game's own data and art. The pay cards read
 * `pays`, the charts read `lines`, and the two screenshots are the real stage and garden drawn in
 * small, so a change to the rules or the scenery shows up here without further work. The line
 * charts also take their colours from the same function as the lines on the reels.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { inset, layers, placed, scaled } from '../../../art/kit/combine.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { rim, well } from '../../../art/kit/panels.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { lines } from '../lines.ts';
import { pays } from '../pays.ts';
import { gardenView } from './garden.ts';
import { JADE, LACQUER, lettering } from './ornaments.ts';
import { lineColor } from './paylines.ts';
import { backdrop, temple } from './scene.ts';
import { symbol } from './symbols.ts';

/** Without the free room around the symbol. */
const icon = (id: number): Draw => inset(-10, symbol(id));

/** What 5, 4 and 3 of a symbol pay, in a column. */
const payLines = (amounts: number[], x: number, y: number, size: number): Draw[] =>
  [5, 4, 3].flatMap((count, row) => {
    // At size 18 the rows are 26.1 px apart and 23.4 high, so they never touch.
    const top = y + row * size * 1.45;
    return [
      placed(x, top, size * 1.7, size * 1.3, lettering(`${count}×`, size * 0.85, '#ffffff')),
      placed(x + size * 1.7, top, size * 3, size * 1.3, lettering(String(amounts[count - 1]), size * 1.15)),
    ];
  });

/** A symbol on a plate, with its pays below it. */
const payCard = ([id, amounts]: [string, number[]]): Draw =>
  layers(well('black', 0.45, 12), placed(21, 1, 66, 66, icon(Number(id))), ...payLines(amounts, 10, 67, 18));

/** The same for the treasures of the first page, with the pays beside the symbol. */
const treasure = ([id, amounts]: [string, number[]]): Draw =>
  layers(well('black', 0.45, 16), placed(4, 29, 98, 98, icon(Number(id))), ...payLines(amounts, 102, 29, 22));

/**
 * Skips the first entry and takes the next four. Number-like keys are listed in ascending order,
 * so the symbol numbers decide which is which, not their order in the source.
 */
const [, boy, girl, flower, fan] = Object.entries(pays).map(treasure);

/**
 * Six charts to a row: index 7 lands at (104, 68). Thirty of them fill 620 by 334 exactly, the
 * size of the box in `ListLine`.
 */
const lineChart = (rows: number[], index: number): Draw =>
  placed(
    (index % 6) * 104,
    Math.floor(index / 6) * 68,
    100,
    62,
    well('black', 0.45, 8),
    placed(1, 0, 26, 62, lettering(String(index + 1), 16)),
    (ctx) => {
      for (let cell = 0; cell < 15; cell++) {
        const [reel, row] = [cell % 5, Math.floor(cell / 5)];
        // `rows` counts from 1 and `row` from 0. Cell 7 is reel 2, row 1, and lights up when
        // `rows[2]` is 2.
        ctx.fillStyle = rows[reel] === row + 1 ? lineColor(index + 1) : 'rgba(255,255,255,0.12)';
        ctx.fill(rounded(27 + reel * 14, 8 + row * 16, 12, 14, 3));
      }
    },
  );

/**
 * Listed reel by reel, three symbols from top to bottom: the first reel shows 9, 4 and 11.
 */
const SAMPLE_BOARD = [9, 4, 11, 2, 4, 6, 10, 1, 5, 7, 12, 3, 8, 11, 9];

/**
 * Symbols are 164 wide and 141 apart, which puts the first reel's middle at 356. The arrows are
 * centred between neighbouring reels, the first at 427, and come last to lie over the symbols.
 */
const game = layers(
  backdrop('dusk', '#6a0e1c'),
  temple(LACQUER, '#0a3a4a', JADE),
  ...SAMPLE_BOARD.map((id, cell) =>
    placed(274 + Math.floor(cell / 3) * 141, 129 + (cell % 3) * 142, 164, 164, symbol(id)),
  ),
  // The reels move on to the right.
  ...[427, 568, 709, 850].map((x) => placed(x - 55, 298, 110, 110, glyph('arrowRight', GOLD, '#3a0808'))),
);
/** The reels, which fill the picture. */
const gameView = scaled(800, 457, placed(-240, -118, 1280, 720, game));

/**
 * The view is inset by 3 px and the rim painted after it, so the gold covers its edge.
 */
const screenshot = (w: number, h: number, view: Draw) =>
  frame(w, h, inset(3, view), (ctx) => rim(ctx, 0, 0, w, h, 8, 5, GOLD));

export const tutorialFrames: Frames = {
  // The app leaves wide gaps between the treasures, and puts the first two 20 px higher.
  itemBoy: reaching({ up: -8, down: 4, sides: 42 }, 125, 160, boy!),
  itemGirl: reaching({ up: -8, down: 4, sides: 42 }, 125, 160, girl!),
  itemHoa: reaching({ up: 12, down: 4, sides: 42 }, 125, 140, flower!),
  itemQuat: reaching({ up: 12, down: 4, sides: 42 }, 125, 140, fan!),
  listTraThuong: reaching(
    { up: 8, down: -2, sides: 50 },
    1000,
    140,
    ...Object.entries(pays).map((pay, index) => placed(index * 110, 0, 108, 146, payCard(pay))),
  ),
  ListLine: frame(700, 334, placed(40, 0, 620, 334, ...lines.map(lineChart))),
  GameScreen: screenshot(420, 240, gameView),
  BonusScreen: screenshot(400, 228, gardenView),
};
