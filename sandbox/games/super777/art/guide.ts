import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { colorOf } from '../../../art/kit/color.ts';
import { layers, placed, scaled } from '../../../art/kit/combine.ts';
import { gem } from '../../../art/kit/gems.ts';
import { linear } from '../../../art/kit/paint.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { titlePlate } from '../../../art/kit/ribbons.ts';
import { rounded } from '../../../art/kit/shapes.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { lines, pays } from '../tuning.ts';
import { LINE_COLORS } from './cabinet.ts';
import { parchment, shape, woodPanel } from './pirate.ts';
import { figures } from './symbols.ts';
import { map, mark } from './treasure.ts';

/** The pay table's corner on its page, and the centres of its rows and columns there. The app writes "any" into gaps. */
const CORNER = { x: 70, y: 90 };
const ROWS = [140, 213, 286, 359, 432, 500];
const COLUMNS = { left: [100, 200, 300, 410], right: [580, 720, 855, 960] };
const GAP = 0;
/** The first column reaches beyond the picture's corner. */
const MARGIN = 20;

type PayRow = [first: number, second: number, third: number, pay: number];
const three = (symbol: number): PayRow => [symbol, symbol, symbol, pays.three[symbol]!];
const LEFT: PayRow[] = [three(1), three(4), three(5), three(3), [GAP, 1, GAP, pays.ship], [GAP, GAP, 3, pays.cherry]];
const RIGHT: PayRow[] = [
  [GAP, 1, 1, pays.pair],
  three(6),
  three(7),
  three(8),
  [GAP, GAP, GAP, pays.mixedBars],
  [GAP, 3, 3, pays.pair],
];

/** A row's plate fades out at its ends, because the app's words reach over the picture's edge. */
const plate = (left: number, width: number, y: number): Draw =>
  placed(left - CORNER.x + MARGIN, y - CORNER.y - 32, width, 64, (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, ['rgba(0,0,0,0)', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0)']);
    ctx.fillRect(0, 0, w, h);
  });
const cell = (x: number, y: number, draw: Draw): Draw =>
  placed(x - CORNER.x - 45 + MARGIN, y - CORNER.y - 33, 90, 66, draw);

const payRows = (rows: PayRow[], columns: number[]): Draw[] =>
  rows.flatMap((row, index) =>
    row.flatMap((value, column) => {
      if (value === GAP) return [];
      const draw = column === 3 ? text(`x${value}`, { ...GOLD_TEXT, size: 34 }) : scaled(180, 132, figures[value]!);
      return [cell(columns[column]!, ROWS[index]!, draw)];
    }),
  );

const lineDiagram =
  (rows: number[], index: number): Draw =>
  (ctx) => {
    for (const reel of [0, 1, 2]) {
      for (const row of [1, 2, 3]) {
        const color = rows[reel] === row ? colorOf(LINE_COLORS[index]!) : '#f3e2b6';
        shape(ctx, rounded(reel * 42, row * 30, 38, 26, 5), [color], 0, 1);
      }
    }
    placed(0, 0, 122, 28, text(String(index + 1), { ...GOLD_TEXT, size: 24 }))(ctx, 122, 28);
  };

const mapInPlay = layers(
  woodPanel(20, 10),
  map,
  ...[
    [346, -11],
    [160, 36],
    [814, 41],
    [150, 248],
    [548, 195],
    [372, 365],
    [837, 426],
    [981, 323],
  ].map(([x, y]) => placed(x!, y!, 150, 170, mark(0))),
  placed(380, 240, 110, 110, gem('red')),
  placed(820, 240, 110, 110, gem('green')),
);

const TIERS = [
  ['red', 'GRAND'],
  ['purple', 'MAJOR'],
  ['blue', 'MINOR'],
  ['green', 'MINI'],
] as const;

export const guideFrames: Frames = {
  Rating: reaching(
    { sides: MARGIN },
    960,
    450,
    ...ROWS.flatMap((y) => [plate(55, 415, y), plate(530, 485, y)]),
    ...payRows(LEFT, COLUMNS.left),
    ...payRows(RIGHT, COLUMNS.right),
  ),
  BonusScreen: frame(500, 264, scaled(1280, 660, mapInPlay)),
  LineGuide: frame(
    460,
    270,
    ...lines.map((rows, index) =>
      placed(10 + (index % 3) * 150 + (index > 2 ? 75 : 0), index > 2 ? 135 : 0, 130, 130, lineDiagram(rows, index)),
    ),
  ),
  JackpotWin: frame(
    470,
    290,
    placed(0, 0, 470, 140, parchment),
    ...[0, 1, 2].map((reel) => placed(5 + reel * 150, 10, 160, 118, figures[100]!)),
    ...TIERS.map(([color, name], index) =>
      placed(15 + (index % 2) * 230, 152 + Math.floor(index / 2) * 68, 210, 62, titlePlate(color, name)),
    ),
  ),
};
