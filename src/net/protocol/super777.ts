import { amount, below, joined, list, maybe, must, only, record, some, unlessZero } from './json.ts';
import type { Read } from './json.ts';
import { RequestKeys } from './RequestKeys.ts';
import { betFields, slotMessages, slotWire, spinFields, stateFields } from './slots.ts';
import type { SlotCommands } from './slots.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    Super777: SlotCommands;
  }
}

/** Keys that must match the game server's. */
export const Super777Keys = { TOOL_RESULT: 'tr', ITEM_INDEX: 'itx', ITEM_CHOOSE_ID: 'iid' };

const TREASURE_SPOTS = 12;

const reel = must(only(joined, (three) => /^\d+,\d+,\d+$/.test(three)));

const pick = record({
  /** The opened spot. */
  itx: must(below(TREASURE_SPOTS)),
  /** The gem that lay there, which is named by its multiplier. */
  iid: must(amount),
  /** Only the last pick has a win, and the gem of every spot. */
  wcoin: amount,
  rd: list(amount),
});

const messages = {
  ...slotMessages,
  START_GAME: record({
    ...stateFields,
    /** The multipliers of the red, violet, green and pink gem. */
    rtw: maybe(list(amount)),
    /** The bet that has won the bonus game, while that is due. */
    bet: unlessZero(betFields, 'bm'),
  }),
  TURNING_RESULT: record({
    ...spinFields,
    tr: must(only(list(reel), ({ length }) => length === 3)),
  }),
  /** The treasure game as it stands: at its start, and again after a lost connection. */
  START_MINI_GAME: record({
    /** The stake that the gems multiply. Without it the stake of the spin counts. */
    micoin: amount,
    /** The gems' multipliers, as in the state. They may be left out where they haven't changed. */
    rtw: list(amount),
    picks: some(pick),
  }),
  CHOOSE_BONUS_ITEMS_INDEX: pick,
};

export type Super777Answers = Read<typeof messages>;
export type Super777State = Super777Answers['START_GAME'];
export type TreasureRound = Super777Answers['START_MINI_GAME'];
export type GemPick = Read<typeof pick>;

/** Vedez 777's command numbers, keys and messages. Whatever its server does differently is replaced here. */
export const super777Wire = { ...slotWire, keys: Super777Keys, messages };

RequestKeys.Super777 = super777Wire.commands;
