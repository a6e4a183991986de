/** The line ids beside the reels, from the top. */
export const LIST_LEFT = [20, 8, 2, 14, 17, 7, 1, 11, 22, 15, 9, 3, 21];
export const LIST_RIGHT = [18, 4, 12, 24, 6, 23, 16, 10, 19, 13, 5, 25];

export const ITEM_HEIGHT = 24;
export const SPACE_LEFT_Y = 3;
export const SPACE_RIGHT_Y = 5;

/** From the top of a line's circle to the top of its picture, for lines 1 to 25. */
export const POSITION_LINE = [
  -2, -2, -2, -2, -261, -69, -2, -2, -228, -163, -149, -10, -81, -43, -63, -135, -2, -2, -196, -2, -285, -181, -105,
  -53, -286,
];
