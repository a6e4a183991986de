import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { inset, placed, scaled } from '../../../art/kit/combine.ts';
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

const payColumn = ([id, amounts]: [string, number[]], index: number): Draw =>
  placed(
    index * 96,
    0,
    92,
    142,
    well('black', 0.45, 12),
    placed(16, 6, 60, 60, icon(Number(id))),
    ...[5, 4, 3].flatMap((count, row) => [
      placed(6, 70 + row * 22, 24, 22, lettering(`${count}×`, 15, '#ffffff')),
      placed(32, 70 + row * 22, 54, 22, lettering(String(amounts[count - 1]), 18)),
    ]),
  );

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
  itemBoy: frame(120, 160, placed(0, 35, 120, 120, icon(4))),
  itemGirl: frame(120, 160, placed(0, 35, 120, 120, icon(5))),
  itemHoa: frame(120, 140, placed(0, 15, 120, 120, icon(6))),
  itemQuat: frame(120, 140, placed(0, 15, 120, 120, icon(7))),
  listTraThuong: frame(956, 142, ...Object.entries(pays).map(payColumn)),
  ListLine: frame(620, 334, ...lines.map(lineChart)),
  GameScreen: screenshot(400, 228, gameView),
  BonusScreen: screenshot(380, 216, gardenView),
};
