import { ownText } from './ownTexts.ts';
import { PortalAddresses } from './addresses.ts';
import { withDialogs } from './loadDialogs.ts';
import { pageText } from './pageText.ts';
import { openPage, popupStyle } from './portalPage.ts';
import { callApi } from './web/callApi.ts';
import type { ApiReply, ReplyCallback } from './web/callApi.ts';

interface SpinResult {
  IsWin?: boolean;
  /** 2 is a prize that is handed out on a page of its own. */
  AwardType?: number;
  LogUserPlayGameId?: number;
  WinItemID?: number;
}

/** The wheel has come to rest before the prize's page opens. */
const showTime = 7000;

const onPortal = (path: string): string => PortalAddresses.ApiRootUrl + path;

/** Only successes reach the callback; everything else is a text for the wheel's notice. */
function guarded<T>(MethodName: string, Data: object, onSuccess: (reply: ApiReply<T>) => void): void {
  callApi<T>(
    { MethodName, Data },
    {
      onReply: (reply) => {
        if (reply.Code === 1) onSuccess(reply);
        else LuckySpinWebHelper.NotifyMessage(reply.Message);
      },
      onFail: () => LuckySpinWebHelper.NotifyMessage(pageText('NotifiMess3')),
    },
  );
}

const dataOf =
  (MethodName: string) =>
  (callback: (data: unknown) => void): void =>
    guarded(MethodName, {}, ({ Data }) => callback(Data));

const pageOfPrize = (data: SpinResult | null | undefined): SpinResult | undefined =>
  data?.AwardType === 2 && (data.LogUserPlayGameId ?? 0) > 0 ? data : undefined;

/** The prize wheel's calls of the web API. */
export const LuckySpinWebHelper = {
  NotifyMessage: (_text: string): void => undefined,

  registerNotifyFunc(notify: (text: string) => void): void {
    LuckySpinWebHelper.NotifyMessage = notify;
  },

  getListSpinItem: (callback: ReplyCallback): void => guarded('GetListSpinItem', {}, callback),
  getUserInfo: (callback: ReplyCallback): void => guarded('getUserInfo', {}, callback),

  spin(callback: (data: unknown) => void, ItemUserchoice: number, MatchId: number): void {
    const showPrize = ({ LogUserPlayGameId, WinItemID }: SpinResult): void =>
      LuckySpinWebHelper.showPopupVQMMWithDraw(LogUserPlayGameId, WinItemID);
    callApi<SpinResult | null>(
      { MethodName: 'Spin', Data: { ItemUserchoice, MatchId } },
      {
        onReply: ({ Code, Message, Data }) => {
          const prize = pageOfPrize(Data);
          if (Code === 1) {
            callback(Data);
            if (prize?.IsWin) setTimeout(() => showPrize(prize), showTime);
          } else if (prize) {
            // Won earlier and not yet collected.
            showPrize(prize);
          } else {
            LuckySpinWebHelper.NotifyMessage(Message);
          }
        },
        onFail: () => LuckySpinWebHelper.NotifyMessage(pageText('NotifiMess3')),
      },
    );
  },

  getDepositInfo: dataOf('GetDepositInfo'),
  getTopUserRecent: dataOf('GetTopUserRecent'),
  getTopUserInMonth: dataOf('GetTopUserInMonth'),

  getListHistorySpin(
    UserID: number,
    PageIndex: number,
    PageLenght: number,
    AppID: number,
    callback: ReplyCallback,
  ): void {
    const Data = { UserID, PageIndex, PageLenght, AppID };
    callApi({ MethodName: 'GetListHistorySpin', Data }, { busy: true, onReply: callback });
  },

  showPopupVQMMWithDraw(logUserPlayGameId?: number, itemId?: number): void {
    const query = { ...popupStyle(), logUserPlayGameId, itemId };
    openPage(onPortal('/Event/VQMM_WithDraw'), query, (dialogs, fragment) =>
      dialogs.PopupBrisaTab.Show(pageText('ReceiveAward'), fragment),
    );
  },

  showPopupHistorySpin(): void {
    const show = onPortal('/Account/HistorySpin');
    openPage(show, {}, (dialogs, fragment) => dialogs.Popup.Show(ownText('HistoryVQMM'), fragment), {});
  },

  showPopupLuckySpinIntro(): void {
    openPage(
      '/Account/LuckySpinIntro',
      {},
      (dialogs, fragment) => dialogs.Popup.Show(pageText('GuideTitle'), fragment),
      {},
    );
  },

  showPopupUserInfo: (userId: number): void => withDialogs((dialogs) => dialogs.showProfile(userId)),
  openPopup: (text: string): void => withDialogs((dialogs) => dialogs.notify(text)),

  buySpin(_callback?: unknown): void {},
  registerBroadcastFunc(_broadcast?: unknown): void {},
};
