import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { JACKPOT_SUCCESS, JackpotWireKeys as Key } from '../../net/protocol/jackpot.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';

type Fields = Record<string, unknown>;

/** What can't be read comes as undefined, and is in the log already. */
export function drop(what: string, content: unknown): void {
  if (content !== undefined) console.warn(`jackpot: dropped an untimely ${what}`, content);
}

/**
 * A reply of either web mode. Its jackpot data is under "jpd", or else in `Data`. Some portals answer the steps of a draw
 * with the code 0 and the data.
 */
export function readWebReply(reply: object, isStep: boolean): { isSuccess: boolean; message: unknown; data: unknown } {
  const fields = reply as Fields;
  const data = fields[JSONKeys.JACKPOT_DATA] ?? fields['Data'];
  const code = fields[Key.JACKPOT_CODE];
  const isSuccess = PreLoaderConfig.isUseWS
    ? fields['Result'] === ErrorCode.WSError.SUCCESS
    : code === JACKPOT_SUCCESS || (isStep && code === 0 && hasFields(data));
  return { isSuccess, message: fields[Key.JACKPOT_MESSAGE], data };
}

const hasFields = (data: unknown): boolean => Object.keys((data as object | null) ?? {}).length > 0;
