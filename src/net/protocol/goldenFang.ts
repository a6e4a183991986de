import { amount, below, must, record, some, tuple, unlessZero } from './json.ts';
import type { Read } from './json.ts';
import { RequestKeys } from './RequestKeys.ts';
import { reels, slotMessages, slotWire, spinFields, stateFields } from './slots.ts';
import type { SlotCommands } from './slots.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    GoldenFang: SlotCommands & { GAME: string };
  }
}

const [REELS, ROWS] = [5, 3];

/** Wilds that free spins collect. All of them come back in a last spin. During free spins the state has their count. */
const collected = unlessZero({
  /** Wilds collected so far. */
  n: amount,
  /** The last spin: where they land, as reel and row from 0, and what lay on the reels before. */
  at: some(tuple(must(below(REELS)), must(below(ROWS)))),
  tr: reels,
});
export type Collected = NonNullable<Read<typeof collected>>;

const messages = {
  ...slotMessages,
  START_GAME: record({ ...stateFields, collected }),
  TURNING_RESULT: record({ ...spinFields, collected }),
};
export type GoldenFangAnswers = Read<typeof messages>;

/** Zozava Rizo's commands and messages. A spin is `{ bm: level, ddc: symbol bet from 1 to 5 }`. */
export const goldenFangWire = { ...slotWire, messages };

RequestKeys.GoldenFang = { ...goldenFangWire.commands, GAME: RequestKeys.GAME };
