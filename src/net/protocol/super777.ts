import { RequestKeys } from './RequestKeys.ts';
import type { GameState, SlotAnswers, SlotBody, SlotCommands, SlotWire, SpinAnswer, SpinRequest } from './slots.ts';
import { amount, listOf, readSpin, readState, record, slotWire, withAmounts } from './slotWire.ts';

declare module './RequestKeys.ts' {
  interface RequestKeys {
    Super777: SlotCommands;
  }
}

/** Keys that must match the game server's. */
export const Super777Keys = { TOOL_RESULT: 'tr', ITEM_INDEX: 'itx', ITEM_CHOOSE_ID: 'iid' };

export const TREASURE_SPOTS = 12;

export interface Super777State extends GameState {
  /** The multipliers of the red, violet, green and pink gem. */
  rtw?: number[];
  /** The bet that has won the bonus game, while that is due. */
  bet?: SpinRequest;
}

/** Only the last pick of a treasure game has these. */
export interface TreasureEnd {
  wcoin?: number;
  /** The gem of every spot. */
  rd?: number[];
}

/** An opened spot, from 0, and its gem. A gem is named by its multiplier. */
export interface GemPick extends TreasureEnd {
  itx: number;
  iid: number;
}

/** The treasure game as it stands: at its start, and again after a lost connection. */
export interface TreasureRound {
  /** The stake that the gems multiply. */
  micoin: number;
  rtw: number[];
  picks: GemPick[];
}

export interface Super777Answers extends SlotAnswers {
  START_GAME: Super777State;
  START_MINI_GAME: TreasureRound;
  CHOOSE_BONUS_ITEMS_INDEX: GemPick;
}

const THREE_BY_THREE = /^\d+,\d+,\d+( \d+,\d+,\d+){2}$/;

/** The game reads a line's symbols from the reels, so its wins need not name one. */
function readResult(body: SlotBody): SpinAnswer {
  const rd = listOf(body['rd'] ?? [], (win) => ({ sbid: 0, ...record(win) }));
  const answer = readSpin({ ...body, rd });
  if (!THREE_BY_THREE.test(answer.tr.join(' '))) throw new TypeError('Expected three reels of three rows');
  return answer;
}

function readGameState(body: SlotBody): Super777State {
  if (body['rtw']) listOf(body['rtw'], amount);
  if (body['bet']) withAmounts<SpinRequest>(body['bet'], 'bm');
  return readState<Super777State>(body);
}

function readPick(value: unknown): GemPick {
  const body = record(value);
  const itx = amount(body[Super777Keys.ITEM_INDEX]);
  if (!Number.isInteger(itx) || itx >= TREASURE_SPOTS) throw new RangeError(`There is no spot ${itx}`);
  const iid = Number(body[Super777Keys.ITEM_CHOOSE_ID]);
  return { itx, iid, wcoin: amount(body['wcoin'] ?? 0), rd: listOf(body['rd'] ?? [], Number) };
}

/** Vedez 777's command numbers, keys and readers. Whatever its server does differently is replaced here. */
export const super777Wire: SlotWire<Super777Answers> = {
  commands: { ...slotWire.commands },
  keys: Super777Keys,
  readers: {
    ...slotWire.readers,
    START_GAME: readGameState,
    TURNING_RESULT: readResult,
    START_MINI_GAME: (body) => ({
      micoin: amount(body['micoin']),
      rtw: listOf(body['rtw'], amount),
      picks: listOf(body['picks'] ?? [], readPick),
    }),
    CHOOSE_BONUS_ITEMS_INDEX: readPick,
  },
};

RequestKeys.Super777 = super777Wire.commands;
