import { RequestKeys } from './RequestKeys.ts';
import { SlotCommand } from './slots.ts';
import type { FreeSpinRecord, SlotAnswers, SlotCommands, SlotWire, SpinAnswer } from './slots.ts';
import { amount, listOf, readSpin, reelTexts, slotWire, withAmounts } from './slotWire.ts';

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

export interface IndianSpin extends SpinAnswer {
  /** The number of bonus symbols in the cells that count. */
  bnl: number;
}

/** What the board game has won so far. */
export interface WalkTotals {
  wcoin: number;
  fs: number;
  /** The game is over. */
  ied: boolean;
  /** After the end: the run of free spins that follows or continues. */
  ifs?: FreeSpinRecord | undefined;
}

/** The board game as it stands: at its start, and again after a lost connection. */
export interface WalkStart {
  /** The amount that the symbols multiply. */
  micoin: number;
  /** One text for each column: its five symbols from the top, 0 for an empty cell. */
  rd: string[];
  /** The token's cell, both from 0, and the totals. */
  ing: WalkTotals & { column: number; row: number };
}

export interface WalkPick extends WalkTotals {
  /** The picked card, from 0. */
  itx: number;
  /** The arrows of all three cards. */
  rd: number[];
  /** The symbol that the token has collected, or 0. */
  iid: number;
}

export interface IndianAnswers extends SlotAnswers {
  TURNING_RESULT: IndianSpin;
  START_MINI_GAME: WalkStart;
  CHOOSE_BONUS_ITEMS_INDEX: WalkPick;
}

function readTotals<Totals extends WalkTotals>(body: unknown, ...keys: (keyof Totals & string)[]): Totals {
  const totals = withAmounts<Totals>(body, 'wcoin', 'fs', ...keys);
  if (totals.ifs) withAmounts<FreeSpinRecord>(totals.ifs, 'left');
  return { ...totals, ied: Boolean(totals.ied) };
}

const { BONUS_LINES, IndianSlot: keys } = IndianWireKeys;

/** Indian's command numbers, keys and readers. They must match its game server. */
export const indianWire: SlotWire<IndianAnswers> = {
  commands: { ...SlotCommand },
  keys: { ...slotWire.keys, ITEM_INDEX: keys.ITEM_INDEX },
  readers: {
    ...slotWire.readers,
    TURNING_RESULT: (body) => ({ ...readSpin(body), bnl: amount(body[BONUS_LINES] ?? 0) }),
    START_MINI_GAME: (body) => ({
      micoin: amount(body[keys.MINI_GAME_COIN]),
      rd: reelTexts(body[keys.RESULT_DATA]),
      ing: readTotals<WalkStart['ing']>(body[keys.MINI_GAME_INFO], 'column', 'row'),
    }),
    CHOOSE_BONUS_ITEMS_INDEX: (body) => ({
      ...readTotals<WalkPick>(body, keys.ITEM_INDEX, keys.MINI_GAME_ITEM_ID),
      rd: listOf(body[keys.RESULT_DATA], amount),
    }),
  },
};

RequestKeys.IndianSlot = indianWire.commands;
