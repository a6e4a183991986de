import type { ReplyOf } from '../net/protocol/webApi.ts';
import { callApi } from './web/callApi.ts';
import type { ApiReply, ReplyCallback } from './web/callApi.ts';

/**
 * The jackpot tickets' calls of the web API. The callback comes first and gets each reply whole; `onFail` is called
 * when the request fails.
 */
export const Jackpot2 = {
  /** The digests that came with the last ticket count; the server wants them back with every step. */
  FlashVar: '' as unknown,
  /** The tier last chosen, also when the server refused it; -1 before the first. */
  JackpotType: -1,

  Jackpot2GetTop(callback: ReplyCallback<ReplyOf<'Jackpot2GetAllTop'>>, Top?: number, Type?: number): void {
    callApi({ MethodName: 'Jackpot2GetAllTop', Data: { Top, Type } }, { onReply: callback });
  },

  Jackpot2GetAllCoin(callback: ReplyCallback): void {
    callApi({ MethodName: 'Jackpot2GetAllCoin', Data: {} }, { onReply: callback });
  },

  Jackpot2CountTicket(callback: ReplyCallback, onFail?: () => void): void {
    const onReply = (reply: ApiReply<{ ArrMD5: unknown } | null>): void => {
      if (reply.Data) Jackpot2.FlashVar = reply.Data.ArrMD5;
      callback(reply);
    };
    callApi({ MethodName: 'Jackpot2CountTicket', Data: {} }, { onReply, onFail });
  },

  Jackpot2UpdateJackpotType(callback: ReplyCallback, TicketID: number, JackpotType: number, onFail?: () => void): void {
    const onReply = (reply: ApiReply): void => {
      Jackpot2.JackpotType = JackpotType;
      callback(reply);
    };
    const Data = { TicketID, JackpotType, FlashVar: Jackpot2.FlashVar };
    callApi({ MethodName: 'Jackpot2UpdateJackpotType', Data }, { onReply, onFail });
  },

  Jackpot2OpenCard(callback: ReplyCallback, TicketID: number, IndexOpen: number, onFail?: () => void): void {
    const { FlashVar, JackpotType } = Jackpot2;
    callApi(
      { MethodName: 'Jackpot2OpenCard', Data: { TicketID, IndexOpen, FlashVar, JackpotType } },
      { onReply: callback, onFail },
    );
  },
};
