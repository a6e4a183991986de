/** The board's corner on the stage. */
export const BOARD = { x: 225, y: 124 } as const;
/** A number's box, and the distance from one box to the next. */
export const BOX = { width: 79, height: 40 } as const;
export const PITCH = { x: 82, y: 43 } as const;
/** Numbers in a row, and rows. */
export const LINE = 10;
