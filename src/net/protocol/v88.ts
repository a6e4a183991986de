import { RequestKeys } from './RequestKeys.ts';
import type { CoinPickAnswers, SlotCommands, SlotWire } from './slots.ts';
import { amount, coinPickWire, listOf, record } from './slotWire.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    Vovarodu88: SlotCommands & { GAME: string };
  }
}

/** The state of the hourly gold event. It comes on joining, at each change and after each win. */
export interface GoldHourState {
  /** The event is running. */
  act: boolean;
  /** The player's rank, the player's gold, and the gold of all players. */
  rnk: string;
  wcoin: number;
  tot: number;
}

/** One line of the event's top list. */
export interface GoldRank {
  nina: string;
  rnk: string;
  wcoin: number;
}

export interface V88Answers extends CoinPickAnswers {
  HOUR_GOLD: GoldHourState;
  HOUR_GOLD_LIST: { l: GoldRank[] };
}

const textOf = (value: unknown): string => (typeof value === 'string' || typeof value === 'number' ? `${value}` : '');

function readRank(value: unknown): GoldRank {
  const { nina, rnk, wcoin } = record(value);
  return { nina: textOf(nina), rnk: textOf(rnk), wcoin: amount(wcoin) };
}

/** V88's commands, keys and readers. A spin is `{ bm: base bet, ddc: bet item from 1 to 5, ias: false }`. */
export const v88Wire: SlotWire<V88Answers> = {
  commands: { ...coinPickWire.commands },
  keys: { TOOL_RESULT: 'tr', ITEM_INDEX: 'itx' },
  readers: {
    ...coinPickWire.readers,
    HOUR_GOLD: ({ act, rnk, wcoin = 0, tot = 0 }) => ({
      act: Boolean(act),
      rnk: textOf(rnk),
      wcoin: amount(wcoin),
      tot: amount(tot),
    }),
    HOUR_GOLD_LIST: ({ l }) => ({ l: listOf(l, readRank) }),
  },
};

RequestKeys.Vovarodu88 = { ...v88Wire.commands, GAME: RequestKeys.GAME };
