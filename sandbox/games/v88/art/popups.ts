import { frame, tile } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button, closeButton } from '../../../art/kit/buttons.ts';
import { faded, layers, placed } from '../../../art/kit/combine.ts';
import { glow, rays } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import { sunburst } from '../../../art/kit/halls.ts';
import { clipped, filled, GOLD, linear } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { titlePlate } from '../../../art/kit/ribbons.ts';
import { rect, rounded } from '../../../art/kit/shapes.ts';
import { buttonFrames } from '../../../art/kit/slotBar.ts';
import { BONUS_POINTS, BONUS_RATES, ITEM_RATES } from '../rules.ts';
import { closedCoin, coinFace } from './bonusGame.ts';
import { bowl, DARK_LACQUER, goldText, LACQUER } from './figures.ts';
import { cellOf } from './symbols.ts';

/** The same from left to right, since the top list stretches one half over the whole stage. */
const scroll: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#1c0308', [0.1, '#3a0612'], [0.5, '#5a0a1a'], [0.9, '#3a0612'], '#1c0308']);
  ctx.fillRect(0, 0, w, h);
  for (const y of [76, 642]) filled(ctx, rect(0, y, w, 5), linear(ctx, 0, y, 0, y + 5, GOLD));
};

const box = panel({ color: DARK_LACQUER, radius: 20, rimWidth: 4 });
const arrow = glyph('arrowRight', GOLD);

/** The box lies around the symbol and the text that the app puts on the picture. */
const symbolPanel = (x: number, width: number, title: string) =>
  frame(380, 190, placed(x, 0, width, 190, box), placed(x + width / 2 - 110, 8, 220, 46, titlePlate(LACQUER, title)));

/** A treasure over the bet item that bears its picture. */
const treasure = (symbol: number, item: number) =>
  frame(
    140,
    196,
    box,
    placed(12, 10, 116, 126, cellOf(symbol)),
    placed(24, 138, 92, 44, goldText(`x${ITEM_RATES[item]}`)),
  );

const row = (x: number, y: number, size: number, symbols: number[]): Draw =>
  layers(...symbols.map((symbol, index) => placed(x + index * (size + 4), y, size, size * 1.08, cellOf(symbol))));

export const popupFrames: Frames = {
  BgLeft: tile(640, 720, scroll),
  BgRight: tile(640, 720, scroll),
  ...buttonFrames(
    { up: 'Vovarodu88BtnClosePopup', hover: 'Vovarodu88BtnClosePopuphover', down: 'Vovarodu88BtnClosePopupactive' },
    82,
    76,
    (press) => placed(8, 5, 66, 66, closeButton(press)),
  ),
  // The app writes its word beside the arrow.
  ...buttonFrames({ up: 'BtnExitTutorialEnable', down: 'BtnExitTutorialDisable' }, 240, 64, (press) =>
    layers(button({ color: 'red', press, round: 0.5 }), placed(16, 9, 44, 44, glyph('back'))),
  ),
  substituteWild: symbolPanel(0, 334, 'WILD'),
  scatterTutorial: symbolPanel(70, 310, 'GONG'),
  hoaVan: frame(230, 190, placed(20, 0, 190, 190, rays('yellow', 16, 0.7)), placed(30, -10, 170, 170, bowl(3))),
  itemPhung: treasure(20, 4),
  itemThuyen: treasure(19, 3),
  itemRua: treasure(18, 2),
  itemTien: treasure(17, 1),
  itemXu: treasure(16, 0),
  winStack: frame(
    680,
    92,
    box,
    row(24, 10, 66, [17, 1, 17, 17, 17]),
    placed(390, 26, 40, 40, arrow),
    placed(444, 20, 216, 52, goldText('243 WAYS')),
  ),
};

/** The guide's pages have no sentences, since they serve all languages. */
const page = (title: string, ...content: Draw[]) =>
  frame(
    1280,
    720,
    placed(
      80,
      80,
      1120,
      560,
      (ctx, w, h) =>
        clipped(ctx, rounded(4, 4, w - 8, h - 8, 28), () =>
          layers(sunburst('#4a0612', '#5a0818', 32), glow('orange', 0.3))(ctx, w, h),
        ),
      panel({ color: DARK_LACQUER, opacity: 0.4, radius: 30, rimWidth: 8 }),
    ),
    placed(430, 96, 420, 72, titlePlate(LACQUER, title)),
    ...content,
  );

const WAYS_EXAMPLE = [
  [19, 6, 8],
  [9, 1, 19],
  [10, 19, 7],
  [19, 11, 6],
  [8, 9, 10],
];
/** The ships on each reel, which are multiplied with each other. */
const SHIPS = [1, 2, 1, 1];
const isShip = (symbol: number): boolean => symbol === 19 || symbol === 1;

const waysCells = WAYS_EXAMPLE.flatMap((symbols, reel) =>
  symbols.map((symbol, line) =>
    placed(150 + 128 * reel, 190 + 114 * line, 104, 112, faded(isShip(symbol) ? 1 : 0.35, cellOf(symbol))),
  ),
);

const awards = (
  [
    [[2, 1, 2], 5],
    [[2, 2, 1, 2], 10],
    [[2, 1, 2, 2, 1], 50],
  ] as [number[], number][]
).map(([symbols, spins], line) =>
  layers(
    row(180, 190 + 142 * line, 120, symbols),
    placed(840, 225 + 142 * line, 60, 60, arrow),
    placed(930, 205 + 142 * line, 170, 100, goldText(String(spins))),
  ),
);

const prizes = BONUS_RATES.map((rate, kind) =>
  layers(
    ...[0, 1, 2].map((index) => placed(770 + 84 * index, 186 + 86 * kind, 80, 80, coinFace(kind))),
    placed(1030, 200 + 86 * kind, 120, 52, goldText(`x${rate}`)),
  ),
);

export const guidePages: Frames = {
  'vovarodu88/guide/ways': page(
    '243 WAYS',
    placed(130, 180, 658, 358, well('black', 0.6, 16)),
    ...waysCells,
    // Each reel's ships are counted below it.
    ...SHIPS.map((count, reel) => placed(172 + 128 * reel, 552, 60, 56, goldText(String(count)))),
    ...SHIPS.slice(1).map((_, reel) => placed(246 + 128 * reel, 562, 40, 40, goldText('x'))),
    placed(690, 556, 50, 50, arrow),
    placed(820, 200, 330, 300, glow('yellow', 0.7), rays('yellow', 18, 0.8)),
    placed(900, 240, 170, 184, cellOf(19)),
    placed(800, 540, 370, 80, goldText('2 WAYS')),
  ),
  'vovarodu88/guide/freeSpins': page('FREE SPINS', ...awards),
  'vovarodu88/guide/bonusGame': page(
    'BONUS GAME',
    row(130, 220, 120, [2]),
    placed(260, 250, 130, 70, goldText(`x${BONUS_POINTS}`)),
    placed(140, 340, 250, 250, bowl(3)),
    placed(410, 370, 56, 56, arrow),
    placed(490, 310, 180, 180, closedCoin),
    placed(694, 370, 56, 56, arrow),
    ...prizes,
  ),
};
