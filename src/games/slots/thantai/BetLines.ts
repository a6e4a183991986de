/*
 * Lays out the buttons of thirty bet lines in two columns, 1 to 15 on the left and 16 to 30 on the
 * right, with three group buttons in each column.
 */
import { CompoBetLine } from '../framework/lines/CompoBetLine.ts';
import type { BetLinesLook } from '../framework/lines/CompoBetLine.ts';
import { atlas } from './atlases.ts';

export class BetLines extends CompoBetLine {
  protected readonly look: BetLinesLook = {
    lines: [
      { x: 237, y: 140, entries: [4, 2, 6, 12, 10, 8, 1, 9, 11, 14, 15, 3, 7, 5, 13] },
      { x: 1019, y: 140, entries: [18, 19, 22, 16, 20, 24, 27, 28, 29, 30, 26, 21, 17, 25, 23] },
    ],
    groups: [
      { x: 226, y: 240, entries: [5, 15, 25] },
      { x: 1008, y: 240, entries: [10, 20, 30] },
    ],
    // A count of 10 gives the frames Btn10LineUp and Btn10LineHover.
    groupPictures: (count) => ({
      atlas: atlas.button,
      up: `Btn${count}LineUp`,
      hover: `Btn${count}LineHover`,
    }),
  };
}
