import { isAmount } from './checks.ts';
import { SlotCommand } from './slots.ts';
import type { FreeSpinRecord, GameState, SlotAnswers, SlotBody, SlotWire, SpinAnswer } from './slots.ts';
import { amount, listOf, readSpin, readState, record, reelTexts, slotWire, withAmounts } from './slotWire.ts';

/** The Mono slot's commands. A spin is `{ bm: stake, ias: false }`, a card pick `{ itx }`; the others have no fields. */
export const RozivovoSlot = {
  ...SlotCommand,
  TURN_BONUS_SPIN: 25,
  START_UTILITY_SPIN: 26,
  CHOOSE_HAND_OLD_MAN: 27,
  CHOOSE_ITEM_FREE_SPIN: 28,
  FREE_SPIN_EXTRA: 29,
} as const;

/** The banknotes, and the wheel's further prizes. */
export const MonoItemIds = {
  TIEN_20: 1,
  TIEN_30: 2,
  TIEN_50: 3,
  TIEN_100: 4,
  TIEN_200: 5,
  TIEN_500: 6,
  TIEN_1000: 7,
  TIEN_TOTAL: 8,
  BONUS_UTILITY: 10,
  BONUS_FREESPIN: 11,
} as const;

/** The face values of the banknotes 1 to 7. They rise, because the best card is the one with the largest position. */
export const NOTE_VALUES: readonly number[] = [20, 30, 50, 100, 200, 500, 1000];
/** The banknotes that paid spins collect for the wheel. */
export const COLLECTED_NOTES: readonly number[] = [1, 3, 4, 5, 6];
export const HandResult = { Spin: 1, Collect: 2, Collectx2: 3 } as const;
export type HandResult = (typeof HandResult)[keyof typeof HandResult];
/** They follow the server's amounts on the hands' reel. */
export const HAND_MULTIPLIERS: readonly number[] = [2, 3];
export const CARD_COUNT = 5;

/** Collected coins by banknote id, with their sum under `TIEN_TOTAL`. */
export type Collection = Record<number, number>;

/** The fields that a spin's answer and the state share. `ifs.left` counts the picks of a run. */
export interface MonoProgress {
  col: Collection;
  /** Extra spins left. They are played without picks. */
  xs: number;
  /** The card whose banknote is in play, as a position in the list of values, from 1; 0 for none. */
  card: number;
}

/** With `due` the spin has won the wheel. */
export interface MonoSpin extends SpinAnswer, MonoProgress {
  /** The banknotes, in the shape of `tr`; 0 where a cell has none. */
  mn: string[];
}

export interface WheelAnswer {
  /** The prize, one of `MonoItemIds`. */
  iid: number;
  wcoin: number;
  /** The run that the prize starts. */
  ifs?: FreeSpinRecord;
}

export interface HandsAnswer {
  /** The coins so far, and the amounts on the reel. */
  wcoin: number;
  vals: number[];
  /** Picks made. */
  turn: number;
}

export interface HandAnswer {
  res: HandResult;
  wcoin: number;
  /** After `Spin`: where the reel stops, from 1. */
  stop: number;
  turn: number;
}

export interface CardsAnswer {
  itx: number;
  /** Under each card, a position in the list of values, from 1. */
  cards: number[];
}

export interface ExtraAnswer {
  num: number;
  xs: number;
}

export interface MonoState extends GameState, MonoProgress {
  /** The values that the cards' positions point to. */
  vals: number[];
  /** With `due`: the stake that won the bonus, and whether the wheel has led to the hands already. */
  bm?: number;
  hands?: boolean;
  /** The last pick of a hand, in case its answer was lost. */
  hand?: HandAnswer;
  /** In a run: a card has been picked and not played yet; the number reel is due. */
  picked?: boolean;
  reel?: boolean;
}

export interface MonoAnswers extends SlotAnswers {
  START_GAME: MonoState;
  TURNING_RESULT: MonoSpin;
  START_MINI_GAME: object;
  TURN_BONUS_SPIN: WheelAnswer;
  START_UTILITY_SPIN: HandsAnswer;
  CHOOSE_HAND_OLD_MAN: HandAnswer;
  CHOOSE_ITEM_FREE_SPIN: CardsAnswer;
  FREE_SPIN_EXTRA: ExtraAnswer;
}

function readProgress({ col = {}, xs = 0, card = 0 }: SlotBody): MonoProgress {
  // Whatever else a server keeps there must not cost the player the rest of the state.
  const collected = Object.entries(record(col)).filter(([, coins]) => isAmount(coins));
  return { col: Object.fromEntries(collected) as Collection, xs: amount(xs), card: amount(card) };
}

function readHand(body: unknown): HandAnswer {
  const hand = withAmounts<HandAnswer>({ stop: 0, ...record(body) }, 'wcoin', 'stop', 'turn');
  if (!Object.values(HandResult).includes(hand.res)) throw new TypeError(`No hand holds ${hand.res}`);
  return hand;
}

function readCards(body: SlotBody): CardsAnswer {
  const answer = { itx: amount(body['itx']), cards: listOf(body['cards'], amount) };
  if (answer.cards.length === CARD_COUNT && answer.itx in answer.cards) return answer;
  throw new TypeError(`Expected one of ${CARD_COUNT} cards`);
}

export const monoWire: SlotWire<MonoAnswers> = {
  ...slotWire,
  commands: RozivovoSlot,
  readers: {
    ...slotWire.readers,
    START_GAME: (body) => ({
      ...readState<MonoState>(body),
      ...readProgress(body),
      vals: listOf(body['vals'] ?? NOTE_VALUES, amount),
      ...(body['hand'] !== undefined && { hand: readHand(body['hand']) }),
    }),
    TURNING_RESULT: (body) => ({ ...readSpin(body), ...readProgress(body), mn: reelTexts(body['mn'] ?? ['0']) }),
    START_MINI_GAME: () => ({}),
    TURN_BONUS_SPIN: (body) => {
      if (body['iid'] === MonoItemIds.BONUS_FREESPIN) withAmounts<FreeSpinRecord>(body['ifs'], 'left');
      return withAmounts(body, 'iid', 'wcoin');
    },
    START_UTILITY_SPIN: (body) => ({
      ...withAmounts<HandsAnswer>(body, 'wcoin', 'turn'),
      vals: listOf(body['vals'] ?? [], amount),
    }),
    CHOOSE_HAND_OLD_MAN: readHand,
    CHOOSE_ITEM_FREE_SPIN: readCards,
    FREE_SPIN_EXTRA: (body) => withAmounts(body, 'num', 'xs'),
  },
};
