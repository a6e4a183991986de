import { AppInfo } from '../core/AppInfo.ts';
import type { DepositInfo, SpinHistory, SpinResult, TopList, WheelUserInfo } from '../net/protocol/luckySpin.ts';
import { openAwardPage } from './LuckySpinWebHelper.ts';
import { page } from './page.ts';
import { callApi } from './web/callApi.ts';
import type { ApiReply } from './web/callApi.ts';

declare module '../core/ports/shell.ts' {
  interface PreLoaderPort {
    readonly webServiceController: WebServiceController;
  }
}

/** A reply of the web service. `Result` repeats `Code`. */
export type ServiceReply<T = unknown> = ApiReply<T> & { Result: number };

type Callback<T = unknown> = (reply: ServiceReply<T>) => void;
/** Called when a request got no reply. */
type OnFail = () => void;

function call<T>(MethodName: string, Data: object, callback: Callback<T>, onFail?: OnFail): void {
  callApi<T>(
    { MethodName, Data },
    {
      onReply: (reply) => callback({ ...reply, Result: reply.Code }),
      onFail,
      onEnd: () => page.ClientHtmlGameHelper?.hideSpinner(),
    },
  );
}

/**
 * The calls of the jackpot tickets and the prize wheel when `isUseWS` is set. They reach the same web methods as the
 * page helpers, but keep no state and hand over every reply whole.
 */
export class WebServiceController {
  jackpot2CountTicket(callback: Callback, onFail?: OnFail): void {
    call('Jackpot2CountTicket', {}, callback, onFail);
  }

  jackpot2GetAllCoin(callback: Callback): void {
    call('Jackpot2GetAllCoin', {}, callback);
  }

  jackpot2UpdateJackpotType(
    TicketID: number,
    JackpotType: number,
    FlashVar: string | string[],
    callback: Callback,
    onFail?: OnFail,
  ): void {
    call('Jackpot2UpdateJackpotType', { TicketID, JackpotType, FlashVar }, callback, onFail);
  }

  jackpot2OpenCard(
    TicketID: number,
    IndexOpen: number,
    _reserved: number,
    JackpotType: number,
    FlashVar: string | string[],
    callback: Callback,
    onFail?: OnFail,
  ): void {
    call('Jackpot2OpenCard', { TicketID, IndexOpen, FlashVar, JackpotType }, callback, onFail);
  }

  getUserInfoLuckySpin(AppID: number, callback: Callback<WheelUserInfo | null>, onFail?: OnFail): void {
    call('getUserInfo', { AppID }, callback, onFail);
  }

  userSpin(
    ItemUserchoice: number,
    MatchId: number,
    _matchIdAgain: number,
    AppID: number,
    callback: Callback<SpinResult | null>,
    onFail?: OnFail,
  ): void {
    const onReply: Callback<SpinResult | null> = (reply) => {
      openAwardPage(reply);
      callback(reply);
    };
    call('Spin', { ItemUserchoice, MatchId, AppID }, onReply, onFail);
  }

  getListHistoryLuckySpin(
    PageIndex: number,
    PageLenght: number,
    AppID: number,
    callback: Callback<SpinHistory | null>,
    onFail?: OnFail,
  ): void {
    call('GetListHistorySpin', { UserID: AppInfo.myInfo.userID, PageIndex, PageLenght, AppID }, callback, onFail);
  }

  /** The only call whose callback gets the data alone. */
  getDepositInfo(AppID: number, callback: (data: DepositInfo | null) => void, onFail?: OnFail): void {
    call<DepositInfo | null>('GetDepositInfo', { AppID }, ({ Data }) => callback(Data), onFail);
  }

  getTopUserRecentLuckySpin(callback: Callback<TopList | null>, onFail?: OnFail): void {
    call('GetTopUserRecent', {}, callback, onFail);
  }

  getTopUserInMonthLuckySpin(callback: Callback<TopList | null>, onFail?: OnFail): void {
    call('GetTopUserInMonth', {}, callback, onFail);
  }
}
