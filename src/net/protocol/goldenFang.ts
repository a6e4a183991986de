import { RequestKeys } from './RequestKeys.ts';
import type { Collected, GameState, SlotAnswers, SlotBody, SlotCommands, SlotWire } from './slots.ts';
import { amount, listOf, readSpin, readState, record, reelTexts, slotWire } from './slotWire.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    GoldenFang: SlotCommands & { GAME: string };
  }
}

const [REELS, ROWS] = [5, 3];

export interface GoldenFangAnswers extends SlotAnswers {
  /** During free spins the state has the lantern's count. */
  START_GAME: GameState & { collected?: Collected };
}

function readPlace(value: unknown): [reel: number, row: number] {
  const [reel = REELS, row = ROWS] = listOf(value, amount).map(Math.floor);
  if (reel >= REELS || row >= ROWS) throw new RangeError(`No cell at ${JSON.stringify(value)}`);
  return [reel, row];
}

function readCollected({ collected }: SlotBody): { collected?: Collected } {
  if (!collected) return {};
  const { n, at, tr } = record(collected);
  return { collected: { n: amount(n), at: listOf(at ?? [], readPlace), tr: tr ? reelTexts(tr) : [] } };
}

/** Zozava Rizo's commands and readers. A spin is `{ bm: level, ddc: symbol bet from 1 to 5 }`. */
export const goldenFangWire: SlotWire<GoldenFangAnswers> = {
  ...slotWire,
  readers: {
    ...slotWire.readers,
    START_GAME: (body) => ({ ...readState(body), ...readCollected(body) }),
    TURNING_RESULT: (body) => ({ ...readSpin(body), ...readCollected(body) }),
  },
};

RequestKeys.GoldenFang = { ...goldenFangWire.commands, GAME: RequestKeys.GAME };
