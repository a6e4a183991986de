/*
 * Holds the data for the line numbers, line pictures and group buttons on both sides of the reels.
 * Each side has its own x and a list of entries that runs from the top down.
 */
import { textures } from '../../../../net/resources/Atlases.ts';
import { CompoBetLine } from './CompoBetLine.ts';
import type { BetLinesLook } from './CompoBetLine.ts';
import { atlas } from '../atlases.ts';

const LIST_LEFT = [4, 2, 6, 12, 10, 8, 1, 9, 11, 14, 15, 3, 7, 5, 13];
const LIST_RIGHT = [18, 19, 22, 16, 20, 24, 27, 28, 29, 30, 26, 21, 17, 25, 23];
const LIST_BETLINE_LEFT = [5, 15, 25];
const LIST_BETLINE_RIGHT = [10, 20, 30];
/** The top of each line's picture, measured from the top of its number. */
const POSITION_LINE = [
  -3, -3, -3, -3, -342, -3, -166, -3, -158, -71, -34, -27, -210, -198, -90, -22, -155, -3, -3, -58, -256, -3, -340, -80,
  -312, -220, -110, -140, -165, -200,
];

export class BetLines extends CompoBetLine {
  protected get look(): BetLinesLook {
    return {
      lines: [
        { x: 255, y: 140, entries: LIST_LEFT },
        { x: 997, y: 140, entries: LIST_RIGHT },
      ],
      pictures: textures(atlas.line, 'line'),
      pictureTops: POSITION_LINE,
      groups: [
        { x: 250, y: 240, entries: LIST_BETLINE_LEFT },
        { x: 995, y: 240, entries: LIST_BETLINE_RIGHT },
      ],
      // A count of 5 gives Btn5LineUp and Btn5LineHover, so each count in the groups needs both
      // frames in the button atlas.
      groupPictures: (count) => ({ atlas: atlas.button, up: `Btn${count}LineUp`, hover: `Btn${count}LineHover` }),
    };
  }
}
