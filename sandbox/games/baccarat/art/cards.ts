import { frame } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { cardBack, COURT_HALVES, suitMark } from '../../../art/kit/cards.ts';
import type { Suit } from '../../../art/kit/cards.ts';
import { dark } from '../../../art/kit/color.ts';
import { glowing, placed } from '../../../art/kit/combine.ts';
import { chip } from '../../../art/kit/dice.ts';
import { filled, linear, lined, shadowed } from '../../../art/kit/paint.ts';
import { circle, rounded } from '../../../art/kit/shapes.ts';
import { CHIP_COLORS } from './table.ts';

const SUITS: Record<string, Suit> = { Bich: 'spade', Chuon: 'club', Ro: 'diamond', Co: 'heart' };

const blankCard: Draw = (ctx, w, h) => {
  const shape = rounded(1.5, 1.5, w - 3, h - 3, 9);
  filled(ctx, shape, linear(ctx, 0, 0, w, h, ['#ffffff', '#f1eff6']));
  lined(ctx, shape, '#77708a', 1.5);
};

const COURTS = Object.entries(COURT_HALVES).map(([rank, figure]) => [rank, frame(72, 92, figure)] as const);

const suitFrames: Frames = {};
for (const [name, suit] of Object.entries(SUITS)) {
  // With room below, since the points are written over the lower part of the cards.
  suitFrames[name] = frame(62, 92, placed(0, 0, 62, 62, suitMark(suit)));
  for (const [rank, figure] of COURTS) suitFrames[rank + name] = figure;
}

/** A chip with some thickness, and a white field around `faceY` for the value that the app writes on it. */
const valueChip =
  (color: `#${string}`, size: number, faceY: number): Draw =>
  (ctx, w) => {
    shadowed(ctx, 'rgba(0,0,0,0.55)', 2, 1, () =>
      filled(ctx, circle(w / 2, faceY + 4, size / 2 - 2.5), dark(color, 0.45)),
    );
    placed((w - size) / 2, faceY + 1 - size / 2, size, size, chip(color))(ctx, size, size);
    ctx.fillStyle = linear(ctx, 0, faceY - size / 3, 0, faceY + size / 3, ['#ffffff', '#efe6cf']);
    ctx.fill(circle(w / 2, faceY, size / 2 - 9));
  };

const tableChips: Frames = {};
const selectorChips: Frames = { BetDisable: frame(78, 78, valueChip('#6b6f7d', 66, 33)) };
CHIP_COLORS.forEach((color, level) => {
  const button = valueChip(color, 66, 33);
  tableChips[`Chip000${level + 1}`] = frame(54, 62, valueChip(color, 52, 26));
  selectorChips[`Bet${level + 1}_Normal`] = frame(78, 78, button);
  selectorChips[`Bet${level + 1}_Hover`] = frame(78, 78, glowing('#ffe680', 6, button, 2));
});

export const cardAtlases: AtlasTable = {
  AtlasBaccaratCard: { BGCard: frame(120, 160, blankCard), CardUp: frame(120, 160, cardBack('red')), ...suitFrames },
  AtlasBaccaratChip: tableChips,
  AtlasBet: selectorChips,
};
