/** Action codes of a cascade's steps, and the colours and kinds of candies. */
export const CandyConstants = {
  MAX_LINE_CAN_BET: 5,
  MIN_LINE_CAN_BET: 1,

  /** A match in one straight line. */
  ACTION_AN_LINE: 1,
  /** A match of a row part and a column part that cross. */
  ACTION_AN_GIAO_NHAU: 2,
  ACTION_MOVE_DOWN: 3,
  ACTION_FILL_UP: 4,
  // Two special candies that go off together. "SOC" is a striped candy.
  ACTION_NO_2SOC: 5,
  ACTION_NO_SOC_BLOCK: 6,
  ACTION_NO_2BLOCK: 7,
  ACTION_NO_BOMB_SOC: 8,
  ACTION_NO_BOMB_BLOCK: 9,
  ACTION_NO_2BOMB: 10,

  COLOR_YELLOW: 1,
  COLOR_BLUE: 2,
  COLOR_PURPLE: 3,
  COLOR_GREEN: 4,
  COLOR_RED: 5,
  COLOR_ORANGE: 6,

  TYPE_NORMAL: 0,
  /** A striped candy that clears its row. */
  TYPE_SOC_NGANG: 1,
  /** A striped candy that clears its column. */
  TYPE_SOC_DOC: 2,
  TYPE_BLOCK: 3,
  TYPE_COLOR_BOMB: 4,
} as const;

/** Rows, and also columns, of the board. */
export const BOARD_SIZE = 9;

/** The colours are numbered from 1. */
export const COLOR_COUNT = 6;

/** Colour of a colour bomb that a line match makes. */
export const NO_COLOR = 0;
