import { readAmount } from './readers.ts';
import { SlotCommand, slotKeys } from './slots.ts';
import type {
  BonusMeter,
  BonusPickAnswer,
  BonusRound,
  CoinPickAnswers,
  FreeSpinRecord,
  GameState,
  SlotBody,
  SlotWire,
  SpinAnswer,
  WinNotice,
  WinRecord,
} from './slots.ts';

function unreadable(value: unknown, expected: string): never {
  throw new TypeError(`Expected ${expected}, got ${JSON.stringify(value)}`);
}

export const amount = (value: unknown): number => readAmount(value) ?? unreadable(value, 'an amount');

export const record = (value: unknown): SlotBody =>
  typeof value === 'object' && value !== null ? (value as SlotBody) : unreadable(value, 'a record');

export const listOf = <T>(value: unknown, read: (entry: unknown) => T): T[] =>
  Array.isArray(value) ? value.map((entry) => read(entry)) : unreadable(value, 'a list');

/** The reader of a message that is taken as it comes. */
export const unchecked = <T>(body: SlotBody): T => body as T;

/** Reads the named fields as amounts, and keeps all the others. */
export function withAmounts<T>(value: unknown, ...keys: (keyof T & string)[]): T {
  const body = record(value);
  return { ...body, ...Object.fromEntries(keys.map((key) => [key, amount(body[key])])) } as T;
}

const reelText = /^\d+(,\d+)*$/;

export function reelTexts(value: unknown): string[] {
  const texts = listOf(value, (text) => (reelText.test(String(text)) ? String(text) : unreadable(text, 'a reel')));
  return texts.length > 0 ? texts : unreadable(value, 'reels');
}

/** The optional records that a spin's answer and the game's state have in common. */
const readSeriesAndMeter = ({ ifs, bonus }: SlotBody): SlotBody => ({
  ifs: ifs && withAmounts<FreeSpinRecord>(ifs, 'left', 'played', 'won'),
  bonus: bonus && withAmounts<BonusMeter>(bonus, 'migp', 'migpmx', 'micoin'),
});

/** Fields that it doesn't know are passed on, so a game can name its own answer as the type. */
export function readSpin<Answer extends SpinAnswer = SpinAnswer>(body: SlotBody): Answer {
  const { tr, rd, c, jpd } = body;
  return {
    ...body,
    ...readSeriesAndMeter(body),
    jpd: jpd && withAmounts<{ win: number }>(jpd, 'win'),
    tr: reelTexts(tr),
    rd: listOf(rd ?? [], (win) => withAmounts<WinRecord>(win, 'sbid', 'wcoin')),
    c: amount(c),
  } as Answer;
}

/** As `readSpin`. A balance that is no amount is left out: the rest of the state still counts. */
export function readState<State extends GameState = GameState>(body: SlotBody): State {
  const { jp, jpc, open, c } = body;
  if (open) reelTexts(record(open)['tr']);
  return {
    ...body,
    ...readSeriesAndMeter(body),
    jp: jp && listOf(jp, amount),
    jpc: jpc && listOf(jpc, amount),
    c: readAmount(c),
  } as State;
}

/** The usual wire of a slot. A game's protocol file spreads it and replaces what its server does differently. */
export const slotWire: SlotWire = {
  commands: SlotCommand,
  keys: slotKeys,
  readers: {
    START_GAME: readState,
    ERROR_MESSAGE: ({ msg }) => ({ msg: typeof msg === 'string' ? msg : '' }),
    TURNING_RESULT: readSpin,
    UPDATE_COIN: ({ c }) => ({ c: amount(c) }),
    UPDATE_NOTIFY: (body) => ({ ...withAmounts<WinNotice>(body, 'typ', 'wcoin'), un: String(body['un']) }),
    UPDATE_JACKPOT: ({ jp }) => ({ jp: listOf(jp, amount) }),
  },
};

/** The same with the messages of a bonus game with hidden coins. */
export const coinPickWire: SlotWire<CoinPickAnswers> = {
  ...slotWire,
  commands: SlotCommand,
  readers: {
    ...slotWire.readers,
    START_MINI_GAME: (body) => ({
      ...withAmounts<BonusRound>(body, 'micoin'),
      rtw: listOf(body['rtw'], amount),
      picks: listOf(body['picks'] ?? [], readPick),
    }),
    CHOOSE_BONUS_ITEMS_INDEX: readPick,
  },
};

function readPick(body: unknown): BonusPickAnswer {
  return withAmounts<BonusPickAnswer>(body, 'itx', 'iid');
}
