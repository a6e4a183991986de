import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { layers, lifted, stretched, within } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { gem } from '../../../art/kit/gems.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { relief } from '../../../art/kit/relief.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';

const CELL = 95;

/** A cast letter with a golden edge, in the colour of its winning line. It keeps clear of the window above and below. */
function letter(sign: string, color: string): Draw {
  const fill = [light(color, 0.55), color, dark(color, 0.25)];
  const look = { size: sign.length > 1 ? 42 : 49, weight: 900 } as const;
  const edge = text(sign, { ...look, fill: GOLD, stroke: '#f7c64a', strokeWidth: 0.17 });
  const face = text(sign, { ...look, fill, stroke: dark(color, 0.6), strokeWidth: 0.05 });
  return lifted(relief({ round: 5, shine: 0.7, metal: 0.25 }, layers(edge, face)), 4, 2);
}

const wild = stretched(
  0.9,
  0.9,
  within(0.04, 0.08, 0.92, 0.84, glow('orange', 0.8)),
  within(0.19, 0.19, 0.62, 0.62, gem('red')),
  within(0.04, 0.46, 0.92, 0.42, text('WILD', { ...GOLD_TEXT, size: 26 })),
);

export const slotSymbols: Frames = {
  itemWild: frame(CELL, CELL, wild),
  itemK: frame(CELL, CELL, letter('K', '#ec6f03')),
  itemQ: frame(CELL, CELL, letter('Q', '#ffb702')),
  itemJ: frame(CELL, CELL, letter('J', '#0cd2b8')),
  item9: frame(CELL, CELL, letter('9', '#e0308f')),
  item10: frame(CELL, CELL, letter('10', '#566be6')),
};
