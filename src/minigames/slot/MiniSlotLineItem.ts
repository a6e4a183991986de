/*
 * Draws a line of the slot as a grid of three by three cells with one marked cell for each reel.
 * The empty grid is the same for all lines and is described once in `BG_ITEM`; marks and number
 * are added for each item. Grid and marks both take their places from `markAt`, so they stay
 * aligned.
 */
import { Container, Sprite } from 'pixi.js';
import { drawnTexture } from '../../ui/drawnTexture.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { label, YELLOW } from '../shared/looks.ts';

const SIZE = { width: 90, height: 63 };
const MARK = { width: 20, height: 12, radius: 2 };

/** One line in the picker: a small grid with its cells marked, and its number beside it. */
export class MiniSlotLineItem extends Container {
  static readonly COL_WIDTH = 25;
  static readonly ROW_HEIGHT = 16;
  static readonly PADDING = 10;

  static readonly BG_ITEM = drawnTexture(SIZE.width, SIZE.height, (context) => {
    Object.assign(context, { fillStyle: '#1a042d', strokeStyle: '#543170', lineWidth: 2 });
    context.fillRect(0, 0, SIZE.width, SIZE.height);
    // The inset of 1 is half the line width, which keeps the whole border inside the texture.
    context.strokeRect(1, 1, SIZE.width - 2, SIZE.height - 2);
    context.lineWidth = 1;
    // Cells are counted row by row: cell 5 is reel 2 in row 1.
    for (let cell = 0; cell < 9; cell++) context.roundRect(...markAt(cell % 3, Math.floor(cell / 3)));
    context.stroke();
  });

  constructor(
    readonly listIndex: readonly number[],
    readonly id: number,
  ) {
    super({ label: `miniSlotLine${id}` });
    this.interactButtonMode = true;
    const marks = new Graphics();
    // The position in the list is the reel and the value is the row, so [0, 1, 2] marks the
    // diagonal from the top left.
    listIndex.forEach((row, reel) => marks.roundRect(...markAt(reel, row)).fill(YELLOW));
    const number = label(String(id), { fontSize: 20 }, -17, SIZE.height / 2);
    this.addChild(new Sprite(MiniSlotLineItem.BG_ITEM()), marks, number);
  }
}

function markAt(reel: number, row: number): [x: number, y: number, width: number, height: number, radius: number] {
  const { PADDING, COL_WIDTH, ROW_HEIGHT } = MiniSlotLineItem;
  // Reel 2 in row 1 gives x = 10 + 2 * 25 = 60 and y = 10 + 16 = 26.
  return [PADDING + reel * COL_WIDTH, PADDING + row * ROW_HEIGHT, MARK.width, MARK.height, MARK.radius];
}
