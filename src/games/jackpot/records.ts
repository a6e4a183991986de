import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { JACKPOT_SUCCESS, JackpotWireKeys as Key } from '../../net/protocol/jackpot.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';

type Fields = Record<string, unknown>;

/** What can't be read comes as undefined, and is in the log already. */
export function drop(what: string, content: unknown): void {
  if (content !== undefined) console.warn(`jackpot: dropped an untimely ${what}`, content);
}

/** A reply of either web mode. Its jackpot data is under "jpd", or else in `Data`. */
export function readWebReply(reply: object): { isSuccess: boolean; message: unknown; data: unknown } {
  const fields = reply as Fields;
  const isSuccess = PreLoaderConfig.isUseWS
    ? fields['Result'] === ErrorCode.WSError.SUCCESS
    : fields[Key.JACKPOT_CODE] === JACKPOT_SUCCESS;
  return { isSuccess, message: fields[Key.JACKPOT_MESSAGE], data: fields[JSONKeys.JACKPOT_DATA] ?? fields['Data'] };
}
