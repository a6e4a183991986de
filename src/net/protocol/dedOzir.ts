import { RequestKeys } from './RequestKeys.ts';
import { SlotCommand } from './slots.ts';
import type { BonusMeter, GameState, SlotAnswers, SlotBody, SlotWire, SpinAnswer } from './slots.ts';
import { amount, listOf, readSpin, readState, record, reelTexts, slotWire, withAmounts } from './slotWire.ts';

/** Ded Ozir's commands. A spin is `{ bm: level times lines, ddc: lines }`. */
export const DedOzirSlot = { ...SlotCommand, CHOOSE_MINIGAME_TYPE: 21 } as const;

/** The keys of the chosen offer, from 1 to 3, and of the picked cover, from 0 to 7. */
export const DedOzirKeys = { FREESPIN_TYPE: 'fst', MINIGAMEIDX: 'itx' } as const;

declare module './RequestKeys.ts' {
  interface RequestKeys {
    DedOzirSlot: typeof DedOzirSlot;
  }
}

export const GIFT_COVERS = 8;

export interface DedOzirSpin extends SpinAnswer {
  /** In free spins: the board before the heroes turned wild. `tr` is the board as it was paid. */
  tro?: string[];
}

export interface DedOzirState extends GameState {
  /** The offer of the running free spins. Free spins without it still wait for the choice. */
  fst?: number;
}

export interface GiftAnswer {
  itx: number;
  /** The prize, and the multiplier of each cover. */
  end: { wcoin: number; rd: number[] };
  /** The emptied meter. */
  bonus: BonusMeter;
}

export interface DedOzirAnswers extends SlotAnswers {
  START_GAME: DedOzirState;
  TURNING_RESULT: DedOzirSpin;
  CHOOSE_FREESPIN_TYPE: { fst: number; left: number };
  CHOOSE_MINIGAME_TYPE: GiftAnswer;
  BET_HISTORY: { l: unknown[] };
}

function readGift({ itx, end, bonus }: SlotBody): GiftAnswer {
  const { wcoin, rd } = record(end);
  const values = listOf(rd, amount);
  if (values.length !== GIFT_COVERS) throw new RangeError(`Expected ${GIFT_COVERS} covers, got ${values.length}`);
  return {
    itx: amount(itx),
    end: { wcoin: amount(wcoin), rd: values },
    bonus: withAmounts<BonusMeter>(bonus, 'migp', 'migpmx', 'micoin'),
  };
}

export const dedOzirWire: SlotWire<DedOzirAnswers> = {
  ...slotWire,
  commands: DedOzirSlot,
  readers: {
    ...slotWire.readers,
    START_GAME: (body) => ({ ...readState(body), fst: amount(body['fst'] ?? 0) }),
    TURNING_RESULT: (body) => ({ ...readSpin(body), tro: reelTexts(body['tro'] ?? body['tr']) }),
    CHOOSE_FREESPIN_TYPE: ({ fst, left }) => ({ fst: amount(fst), left: amount(left) }),
    CHOOSE_MINIGAME_TYPE: readGift,
    BET_HISTORY: ({ l }) => ({ l: listOf(l, (entry) => entry) }),
  },
};

RequestKeys.DedOzirSlot = DedOzirSlot;
