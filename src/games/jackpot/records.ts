import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { isAmount } from '../../net/protocol/checks.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { COIN_COUNT, JACKPOT_SUCCESS, JackpotWireKeys as Key, tierNames } from '../../net/protocol/jackpot.ts';
import type { EndRecord, ItemRecord, TicketRecord, TierRecord } from '../../net/protocol/jackpot.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';

type Fields = Record<string, unknown>;

const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value !== null ? (value as Fields) : {});

const hasAmounts = (value: unknown, ...keys: string[]): boolean => keys.every((key) => isAmount(fieldsOf(value)[key]));

export const isTicket = (value: unknown): value is TicketRecord => hasAmounts(value, Key.JACKPOT_NUMBER_JACKPOT);

export const isTier = (value: unknown): value is TierRecord =>
  hasAmounts(value, Key.JACKPOT_JACKPOT_TYPE, Key.JACKPOT_NUM_ITEM_OPEN);

export const isItem = (value: unknown): value is ItemRecord => hasAmounts(value, Key.JACKPOT_INDEX_OPEN);

export const isPotList = (value: unknown): value is number[] =>
  Array.isArray(value) && value.length >= tierNames.length && value.every(isAmount);

/** A win needs its amount, and a loss the items to reveal. */
export function isEnd(value: unknown): value is EndRecord {
  const fields = fieldsOf(value);
  const items = fields[Key.JACKPOT_ARR_RESULT];
  return fields[Key.JACKPOT_IS_WIN]
    ? isAmount(fields[Key.JACKPOT_WIN_COIN])
    : Array.isArray(items) && items.length >= COIN_COUNT;
}

export function drop(what: string, content: unknown): void {
  console.warn(`jackpot: dropped a broken or untimely ${what}`, content);
}

/** A reply of either web mode. Its jackpot data is under "jpd", or else in `Data`. */
export function readWebReply(reply: object): { isSuccess: boolean; message: unknown; data: unknown } {
  const fields = reply as Fields;
  const isSuccess = PreLoaderConfig.isUseWS
    ? fields['Result'] === ErrorCode.WSError.SUCCESS
    : fields[Key.JACKPOT_CODE] === JACKPOT_SUCCESS;
  return { isSuccess, message: fields[Key.JACKPOT_MESSAGE], data: fields[JSONKeys.JACKPOT_DATA] ?? fields['Data'] };
}
