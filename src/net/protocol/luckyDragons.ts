import { RequestKeys } from './RequestKeys.ts';
import { coinPickMessages, slotWire } from './slots.ts';
import type { SlotCommands } from './slots.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    LuckyDragons: SlotCommands;
  }
}

/** Lucky Dragons' command numbers, keys and messages. Whatever its server does differently is replaced here. */
export const luckyDragonsWire = { ...slotWire, messages: coinPickMessages };

RequestKeys.LuckyDragons = luckyDragonsWire.commands;
