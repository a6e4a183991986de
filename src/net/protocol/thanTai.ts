import { RequestKeys } from './RequestKeys.ts';
import { SlotCommand } from './slots.ts';
import type { BonusPick, SlotAnswers, SlotBody, SlotCommands, SlotWire } from './slots.ts';
import { amount, listOf, slotWire, withAmounts } from './slotWire.ts';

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

/** The end of the peach game: a rate has been found twice in one stage. */
export interface PeachEnd {
  wcoin: number;
  /** The key whose digest came with the start. */
  ek: string;
}

interface PeachProgress {
  /** Arrows found in the whole game. */
  arrows: number;
  /** The values of all peaches of a stage that is over. */
  rd?: number[];
  end?: PeachEnd;
}

/** The peach game as it stands: at its start, and again when a lost connection is back. */
export interface PeachRound extends PeachProgress {
  /** The amount that the rate multiplies. */
  micoin: number;
  /** The picks of the current stage, in their order. */
  picks: BonusPick[];
  md5r: string;
}

export interface PeachPickAnswer extends BonusPick, PeachProgress {}

export interface ThanTaiAnswers extends SlotAnswers {
  START_MINI_GAME: PeachRound;
  CHOOSE_BONUS_ITEMS_INDEX: PeachPickAnswer;
}

function readPick(body: unknown): BonusPick {
  const pick = withAmounts<BonusPick>(body, 'itx', 'iid');
  if (!Number.isInteger(pick.itx) || pick.itx >= PEACH_COUNT) throw new RangeError(`There is no peach ${pick.itx}`);
  return pick;
}

function readProgress({ arrows, rd, end }: SlotBody): PeachProgress {
  return {
    arrows: amount(arrows),
    ...(rd !== undefined && { rd: listOf(rd, amount).slice(0, PEACH_COUNT) }),
    ...(end !== undefined && { end: withAmounts<PeachEnd>(end, 'wcoin') }),
  };
}

/**
 * Than Tai's command numbers, keys and readers. They must match its game server:
 * whatever that server does differently is replaced here, for this game alone.
 */
export const thanTaiWire: SlotWire<ThanTaiAnswers> = {
  commands: { ...SlotCommand },
  keys: { ...slotWire.keys, ITEM_INDEX: ThanTaiWireKeys.ITEM_INDEX },
  readers: {
    ...slotWire.readers,
    START_MINI_GAME: (body) => ({
      ...readProgress(body),
      micoin: amount(body['micoin']),
      picks: listOf(body['picks'] ?? [], readPick),
      md5r: typeof body['md5r'] === 'string' ? body['md5r'] : '',
    }),
    CHOOSE_BONUS_ITEMS_INDEX: (body) => ({ ...readPick(body), ...readProgress(body) }),
  },
};

RequestKeys.ThanTaiSlot = thanTaiWire.commands;
