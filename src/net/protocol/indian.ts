import { START_CELL } from '../../rules/slots/boardWalk.ts';
import { amount, flag, list, must, otherwise, record } from './json.ts';
import type { Read } from './json.ts';
import { RequestKeys } from './RequestKeys.ts';
import { freeSpins, reels, slotMessages, slotWire, spinFields } from './slots.ts';
import type { SlotCommands } from './slots.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    IndianSlot: SlotCommands;
  }
}

export const IndianWireKeys = {
  MINIGAMEIDX: 'giidx',
  COINWIN: 'c',
  BONUS_LINES: 'bnl',
  IndianSlot: {
    MINI_GAME_COIN: 'micoin',
    MINI_GAME_POINT: 'migp',
    MINI_GAME_MAX_POINT: 'migpmx',
    MINI_GAME_LEVEL: 'milvl',
    ITEM_INDEX: 'itx',
    MINI_GAME_ITEM_ID: 'iid',
    WIN_COIN: 'wcoin',
    RESULT_DATA: 'rd',
    IS_ENDED: 'ied',
    RATE_WIN: 'rtw',
    FREE_SPIN: 'fs',
    MINI_GAME_INFO: 'ing',
  },
} as const;
const { BONUS_LINES, IndianSlot: Key } = IndianWireKeys;

/** What the board game has won so far. */
const totals = {
  [Key.WIN_COIN]: amount,
  [Key.FREE_SPIN]: amount,
  /** The game is over. */
  [Key.IS_ENDED]: flag,
  /** With the end: all free spins that are left now. Without this record the app adds `FREE_SPIN` to those before. */
  ifs: freeSpins,
};
export type WalkTotals = Read<typeof totals>;

const messages = {
  ...slotMessages,
  /** `BONUS_LINES` is the number of bonus symbols in the cells that count. */
  TURNING_RESULT: record({ ...spinFields, [BONUS_LINES]: amount }),
  /** The board game as it stands: at its start, and again after a lost connection. */
  START_MINI_GAME: record({
    /** The amount that the symbols multiply. Without it the amount of the bonus meter counts. */
    [Key.MINI_GAME_COIN]: amount,
    /** One text for each column: its five symbols from the top, 0 for an empty cell. */
    [Key.RESULT_DATA]: must(reels),
    /** The token's cell, both from 0, and the totals. */
    [Key.MINI_GAME_INFO]: record({
      ...totals,
      column: otherwise(amount, START_CELL.column),
      row: otherwise(amount, START_CELL.row),
    }),
  }),
  CHOOSE_BONUS_ITEMS_INDEX: record({
    ...totals,
    /** The picked card, from 0. */
    [Key.ITEM_INDEX]: must(amount),
    /** The arrows of all three cards: 1 left, 2 right, 3 up, 4 down. One off the board ends the game. */
    [Key.RESULT_DATA]: must(list(amount)),
    /** The symbol that the token has collected, or 0. */
    [Key.MINI_GAME_ITEM_ID]: amount,
  }),
};

export type IndianAnswers = Read<typeof messages>;
export type IndianSpin = IndianAnswers['TURNING_RESULT'];
export type WalkStart = IndianAnswers['START_MINI_GAME'];
export type WalkPick = IndianAnswers['CHOOSE_BONUS_ITEMS_INDEX'];

/** Indian's command numbers, keys and messages. They must match its game server. */
export const indianWire = { ...slotWire, messages };

RequestKeys.IndianSlot = indianWire.commands;
