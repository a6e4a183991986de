import { amount, anything, list, orElsewhere, record, unlessZero } from './json.ts';
import type { Read } from './json.ts';
import { RequestKeys } from './RequestKeys.ts';
import { meterFields, reels, SlotCommand, slotMessages, slotWire, spinFields, stateFields } from './slots.ts';

/**
 * Ded Ozir's commands. A spin is `{ bm: level times lines, ddc: lines }`. Until the player has chosen the kind of free
 * spins, their `left` may be any number but 0.
 */
export const DedOzirSlot = { ...SlotCommand, CHOOSE_MINIGAME_TYPE: 21 } as const;

/** The keys of the chosen offer, from 1 to 3, and of the picked cover, from 0 to 7. */
export const DedOzirKeys = { FREESPIN_TYPE: 'fst', MINIGAMEIDX: 'itx' } as const;

declare module './RequestKeys.ts' {
  interface RequestKeys {
    DedOzirSlot: typeof DedOzirSlot;
  }
}

const messages = {
  ...slotMessages,
  /** `fst` is the offer of the running free spins. Without it they wait for the choice, unless it is known. */
  START_GAME: record({ ...stateFields, fst: amount }),
  /** `tro`, in free spins: the board before the heroes turned wild. `tr` is the board as it was paid. */
  TURNING_RESULT: record({ ...spinFields, tro: reels }),
  /** The chosen kind of free spins, and their number. Without `left` that number doesn't change. */
  CHOOSE_FREESPIN_TYPE: record({ fst: amount, left: amount }),
  CHOOSE_MINIGAME_TYPE: record({
    itx: amount,
    /** The prize, and the multiplier of each cover. Both may also stand in the message itself. */
    end: orElsewhere(record({ wcoin: amount, rd: list(amount) }), (message) => message),
    /** The emptied meter. */
    bonus: unlessZero(meterFields, 'migpmx'),
  }),
  BET_HISTORY: record({ l: list(anything) }),
};

export type DedOzirAnswers = Read<typeof messages>;
export type DedOzirState = DedOzirAnswers['START_GAME'];
export type DedOzirSpin = DedOzirAnswers['TURNING_RESULT'];
export type GiftAnswer = DedOzirAnswers['CHOOSE_MINIGAME_TYPE'];

export const dedOzirWire = { ...slotWire, commands: DedOzirSlot, messages };

RequestKeys.DedOzirSlot = DedOzirSlot;
