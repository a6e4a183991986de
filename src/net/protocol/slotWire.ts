import { isAmount } from './checks.ts';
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

export const amount = (value: unknown): number => (isAmount(value) ? value : unreadable(value, 'an amount'));

export const record = (value: unknown): SlotBody =>
  typeof value === 'object' && value !== null ? (value as SlotBody) : unreadable(value, 'a record');

export const listOf = <T>(value: unknown, read: (entry: unknown) => T): T[] =>
  Array.isArray(value) ? value.map((entry) => read(entry)) : unreadable(value, 'a list');

/** Checks that the named fields are amounts, and keeps all the others. */
export function withAmounts<T>(value: unknown, ...keys: (keyof T & string)[]): T {
  const body = record(value);
  for (const key of keys) amount(body[key]);
  return body as T;
}

const reelText = /^\d+(,\d+)*$/;

export function reelTexts(value: unknown): string[] {
  const texts = listOf(value, (text) => (reelText.test(String(text)) ? String(text) : unreadable(text, 'a reel')));
  return texts.length > 0 ? texts : unreadable(value, 'reels');
}

/** Checks the optional records that a spin's answer and the game's state have in common. */
function checkSeriesAndMeter({ ifs, bonus }: SlotBody): void {
  if (ifs) withAmounts<FreeSpinRecord>(ifs, 'left', 'played', 'won');
  if (bonus) withAmounts<BonusMeter>(bonus, 'migp', 'migpmx', 'micoin');
}

/** Fields that it doesn't know are passed on, so a game can name its own answer as the type. */
export function readSpin<Answer extends SpinAnswer = SpinAnswer>(body: SlotBody): Answer {
  checkSeriesAndMeter(body);
  if (body['jpd']) amount(record(body['jpd'])['win']);
  const rd = listOf(body['rd'] ?? [], (win) => withAmounts<WinRecord>(win, 'sbid', 'wcoin'));
  return { ...body, tr: reelTexts(body['tr']), rd, c: amount(body['c']) } as Answer;
}

/** As `readSpin`. A balance that is no amount is left out: the rest of the state still counts. */
export function readState<State extends GameState = GameState>(body: SlotBody): State {
  checkSeriesAndMeter(body);
  for (const key of ['jp', 'jpc']) if (body[key]) listOf(body[key], amount);
  if (body['open']) reelTexts(record(body['open'])['tr']);
  return { ...body, c: isAmount(body['c']) ? body['c'] : undefined } as State;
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
