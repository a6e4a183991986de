import { amount, below, list, maybe, must, record, some, text, unlessZero } from './json.ts';
import type { Read } from './json.ts';
import { RequestKeys } from './RequestKeys.ts';
import { pickFields, slotMessages, slotWire } from './slots.ts';
import type { SlotCommands } from './slots.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    ThanTaiSlot: SlotCommands;
  }
}

/** The keys of the requests. */
export const ThanTaiWireKeys = { BETMONEY: 'bm', DONGDATCUOC: 'ddc', IS_AUTO_SPIN: 'ias', ITEM_INDEX: 'itx' } as const;

export const PEACH_COUNT = 14;
/** The value of a peach that hides an arrow; any other value is a rate. */
export const ARROW = 0;
/** The number of arrows that lifts the player to the next stage. */
export const ARROWS_PER_STAGE = 2;

const pick = { ...pickFields, itx: must(below(PEACH_COUNT)) };

/** The fields that come when a stage or the whole game is over. */
const ends = {
  /** The values of all peaches of a stage that is over. */
  rd: maybe(list(amount)),
  /** A rate has been found twice in one stage. `ek` is the key whose digest came with the start. */
  end: unlessZero({ wcoin: amount, ek: text }),
};

const messages = {
  ...slotMessages,
  /** The peach game as it stands: at its start, and again when a lost connection is back. */
  START_MINI_GAME: record({
    ...ends,
    /** Arrows found in the whole game. */
    arrows: maybe(amount),
    /** The amount that the rate multiplies. Without it the stake counts. */
    micoin: amount,
    /** The picks of the current stage, in their order. */
    picks: some(record(pick)),
    md5r: text,
  }),
  CHOOSE_BONUS_ITEMS_INDEX: record({ ...pick, ...ends }),
};

export type ThanTaiAnswers = Read<typeof messages>;
export type PeachRound = ThanTaiAnswers['START_MINI_GAME'];
export type PeachPickAnswer = ThanTaiAnswers['CHOOSE_BONUS_ITEMS_INDEX'];
export type PeachEnd = NonNullable<PeachRound['end']>;

/** Than Tai's command numbers, keys and messages. Whatever its server does differently is replaced here. */
export const thanTaiWire = { ...slotWire, messages };

RequestKeys.ThanTaiSlot = thanTaiWire.commands;
