import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { layers, placed, scaled } from '../../../art/kit/combine.ts';
import { well } from '../../../art/kit/panels.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { pays } from '../tuning.ts';
import { padlock, tube } from './bonus.ts';
import { diamond, figures } from './symbols.ts';

/** A symbol is drawn at its size on the reels, and scaled. */
const small = (id: number): Draw => scaled(136, 136, figures[id]!);

const payCard = (id: number): Draw =>
  layers(
    well(),
    placed(10, 10, 76, 76, small(id)),
    ...[5, 4, 3].map((reels, line) =>
      placed(
        10,
        98 + line * 30,
        78,
        26,
        text(`${reels}:  ${pays[id]![reels - 1]}`, { fill: ['#ffffff'], size: 19, align: 'left' }),
      ),
    ),
  );

const paysPicture = layers(
  placed(0, 0, 896, 76, well()),
  placed(42, 0, 56, 50, diamond),
  placed(30, 34, 80, 30, text('WILD', GOLD_TEXT)),
  ...Object.keys(pays).map((id, index) => placed(index * 100, 112, 96, 196, payCard(Number(id)))),
);

const CELL = 100;

/** `rows` are texts of symbols; "H" is a heart. */
const reels = (...rows: string[]): Draw =>
  layers(
    well(),
    ...rows.flatMap((symbols, row) =>
      symbols
        .split(' ')
        .map((id, reel) => placed(14 + reel * CELL, 14 + row * CELL, 92, 92, small(id === 'H' ? 12 : Number(id)))),
    ),
  );

/** The middle of a page lies 20 px left of the panel's. */
const centred = (...draws: Draw[]) => frame(560, 320, placed(40, 0, 520, 320, layers(...draws)));

const locked = centred(
  reels('8 4 10 6 9', '5 H H H 11', '9 7 3 8 4'),
  tube('M110 110H410V210H110z'),
  placed(92, 92, 36, 36, padlock),
);
const scattered = centred(reels('H 4 10 H 9', '5 8 H 6 11', '9 7 3 8 H'));

export const guideFrames: Frames = {
  PageOne: frame(936, 310, placed(40, 0, 896, 310, paysPicture)),
  GroupLock: locked,
  GroupLock_en: locked,
  GroupLockNoWin: scattered,
  GroupLockNoWin_en: scattered,
};
