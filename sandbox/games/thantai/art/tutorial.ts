import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { inset, layers, placed, scaled } from '../../../art/kit/combine.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { rim, well } from '../../../art/kit/panels.ts';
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

/** A symbol on a plate, with what 5, 4 and 3 of it pay. */
const payCard =
  ([id, amounts]: [string, number[]]): Draw =>
  (ctx, w, h) =>
    layers(
      well('black', 0.45, 12),
      placed(w / 2 - 32, 4, 64, 64, icon(Number(id))),
      ...[5, 4, 3].flatMap((count, row) => [
        placed(w / 2 - 46, 66 + row * 23, 28, 23, lettering(`${count}×`, 17, '#ffffff')),
        placed(w / 2 - 18, 66 + row * 23, 62, 23, lettering(String(amounts[count - 1]), 21)),
      ]),
    )(ctx, w, h);

const payCards = Object.entries(pays).map(payCard);
/** The treasures, which the first page shows. */
const [, boy, girl, flower, fan] = payCards;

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
        ctx.fillStyle = rows[reel] === row + 1 ? lineColor(index + 1) : 'rgba(255,255,255,0.12)';
        ctx.fill(rounded(27 + reel * 14, 8 + row * 16, 12, 14, 3));
      }
    },
  );

const SAMPLE_BOARD = [9, 4, 11, 2, 4, 6, 10, 1, 5, 7, 12, 3, 8, 11, 9];

const gameView = scaled(
  1280,
  720,
  backdrop('dusk', '#6a0e1c'),
  temple(LACQUER, '#0a3a4a', JADE),
  ...SAMPLE_BOARD.map((id, cell) =>
    placed(274 + Math.floor(cell / 3) * 141, 129 + (cell % 3) * 142, 164, 164, symbol(id)),
  ),
);

const screenshot = (w: number, h: number, view: Draw) =>
  frame(w, h, inset(3, view), (ctx) => rim(ctx, 0, 0, w, h, 8, 5, GOLD));

export const tutorialFrames: Frames = {
  // The app puts the first two 20 px higher.
  itemBoy: frame(125, 160, placed(0, 20, 125, 140, boy!)),
  itemGirl: frame(125, 160, placed(0, 20, 125, 140, girl!)),
  itemHoa: frame(125, 140, flower!),
  itemQuat: frame(125, 140, fan!),
  listTraThuong: frame(1000, 140, ...payCards.map((card, index) => placed(index * 100, 0, 98, 140, card))),
  ListLine: frame(700, 334, placed(40, 0, 620, 334, ...lines.map(lineChart))),
  GameScreen: screenshot(420, 240, gameView),
  BonusScreen: screenshot(400, 228, gardenView),
};
