import { RequestKeys } from './RequestKeys.ts';
import type { CoinPickAnswers, SlotCommands, SlotWire } from './slots.ts';
import { coinPickWire } from './slotWire.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    LuckyDragons: SlotCommands;
  }
}

/**
 * Lucky Dragons' command numbers, keys and readers. They must match its game server:
 * whatever that server does differently is replaced here, for this game alone.
 */
export const luckyDragonsWire: SlotWire<CoinPickAnswers> = {
  commands: { ...coinPickWire.commands },
  keys: { TOOL_RESULT: 'tr', ITEM_INDEX: 'itx' },
  readers: { ...coinPickWire.readers },
};

RequestKeys.LuckyDragons = luckyDragonsWire.commands;
