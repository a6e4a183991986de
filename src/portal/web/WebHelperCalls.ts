import type { ReplyOf } from '../../net/protocol/webApi.ts';
import { ownText } from '../ownTexts.ts';
import type { OwnText } from '../ownTexts.ts';
import { pageText } from '../pageText.ts';
import { isPlainName } from '../checks.ts';
import { withDialogs } from '../loadDialogs.ts';
import { page } from '../page.ts';
import { callApi } from './callApi.ts';
import type { ApiReply, ReplyCallback } from './callApi.ts';
import { LONG_TIME_LIMIT } from './send.ts';

export type ConfigServerRecord = NonNullable<ReplyOf<'GetConfigServer'>>;
export type ProfileRecord = NonNullable<ReplyOf<'LoadInfoUser'>>;
export type BannerRecord = ReplyOf<'GetListBannerADV'>[number];

type OnEnd = () => void;

/** The calls of the web API that hand their data back; the callback gets each reply whole, refusals too. */
export const WebHelperCalls = {
  GetLinkFanpage(callback: ReplyCallback<ReplyOf<'GetLinkFanpage'>>, onEnd?: OnEnd): void {
    callApi({ MethodName: 'GetLinkFanpage' }, { onReply: callback, onEnd });
  },

  GetConfigServer(callback: ReplyCallback<ConfigServerRecord | null>, onEnd?: OnEnd): void {
    callApi({ MethodName: 'GetConfigServer' }, { onReply: callback, onEnd });
  },

  OneSignalSave<T>(subscription: unknown, callback?: ReplyCallback<T>): void {
    callApi({ MethodName: 'OneSignalSave', Data: { OneSignal: subscription } }, { onReply: callback });
  },

  /** The device log. */
  LogInfoAppUser(text: string): void {
    callApi({ MethodName: 'LogInfoAppUser', Data: { FullInfo: text } });
  },

  InfoCheckSimSave<T>(status: unknown, sign: string, callback?: ReplyCallback<T>): void {
    callApi({ MethodName: 'InfoCheckSimSave', Data: { Status: status, Sign: sign } }, { onReply: callback });
  },

  GetListBannerADV(): void {
    callApi(
      { MethodName: 'GetListBannerADV' },
      {
        onReply: ({ Code, Data }) => {
          if (Code === 1 && Data.length > 0) withDialogs((dialogs) => dialogs.showBanners(Data));
        },
      },
    );
  },

  getListHistoryCashOut<T>(
    userId: number,
    page: number,
    length: number,
    appId: number,
    callback: ReplyCallback<T>,
  ): void {
    const Data = { UserID: userId, PageIndex: page, PageLenght: length, AppID: appId };
    callApi({ MethodName: 'GetListHistoryCoinCashOut', Data }, { busy: true, onReply: callback });
  },

  getListHistoryCoin<T>(userId: number, page: number, length: number, appId: number, callback: ReplyCallback<T>): void {
    const Data = { UserID: userId, PageIndex: page, PageLenght: length, AppID: appId };
    callApi({ MethodName: 'GetListHistoryCoin', Data }, { busy: true, onReply: callback });
  },

  NoReadMessageCount(callback: (count: { RemainMessageCount: number }) => void): void {
    callApi(
      { MethodName: 'NoReadMessageCount', Data: {} },
      { onReply: (reply) => callback({ RemainMessageCount: reply.Data }) },
    );
  },

  Logout<T>(callback: ReplyCallback<T>, onFail?: () => void): void {
    const onReply = (reply: ApiReply<T>): void => {
      callback(reply);
      page.VQ_CONFIG = undefined;
      page.IS_UPDATE_PROFILE = true;
    };
    callApi({ MethodName: 'SignOut', Data: {} }, { busy: true, onReply, onFail });
  },

  getListMessage<T>(pageNumber: number, pageSize: number, callback: ReplyCallback<T>): void {
    const Data = { PageNumber: pageNumber, PageSize: pageSize };
    callApi({ MethodName: 'GetMessageInboxUserPaging', Data }, { busy: true, onReply: callback });
  },

  getMessageDetail<T>(messageId: number, callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'GetMessageDetail', Data: { MessId: messageId } }, { busy: true, onReply: callback });
  },

  LoginMobile<T>(userName: string, password: string, callback: ReplyCallback<T>, onEnd?: OnEnd): void {
    const Data = { Username: userName, Password: password };
    callApi({ MethodName: 'LoginMobile', Data }, { onReply: callback, onEnd });
  },

  getTopPoket<T>(count: number, callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'GetTopPoket', Data: { GetTop: count } }, { onReply: callback });
  },

  GetListEvent<T>(categoryId: number, pageNumber: number, pageSize: number, callback: ReplyCallback<T>): void {
    const Data = { CategoryId: categoryId, PageNumber: pageNumber, PageSize: pageSize };
    callApi({ MethodName: 'GetListEvent', Data }, { busy: true, onReply: callback });
  },

  GetListEventDetail<T>(articleId: number, callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'GetListEventDetail', Data: { ArticleId: articleId } }, { busy: true, onReply: callback });
  },

  ForumGetTongKetTraoGiai<T>(
    categoryId: number,
    pageNumber: number,
    pageSize: number,
    callback: ReplyCallback<T>,
  ): void {
    const Data = { CategoryId: categoryId, PageNumber: pageNumber, PageSize: pageSize };
    callApi({ MethodName: 'ForumGetTongKetTraoGiai', Data }, { busy: true, onReply: callback });
  },

  ForumGetTongKetTraoGiaiDetail<T>(articleId: number, callback: ReplyCallback<T>): void {
    const Data = { ArticleId: articleId };
    callApi({ MethodName: 'ForumGetTongKetTraoGiaiDetail', Data }, { busy: true, onReply: callback });
  },

  ProcessDeposit(serial: string, pin: string, captcha: string, cardType: string | number): void {
    const Data = { SerialCard: serial, PinCard: pin, Captcha: captcha, CardType: cardType };
    callApi(
      { ApiName: 'ChargeCard', Data },
      {
        busy: true,
        once: true,
        timeout: LONG_TIME_LIMIT,
        onReply: ({ Message }) => withDialogs((dialogs) => dialogs.notify(Message)),
      },
    );
  },

  /** The balance and whatever the portal gives away on entering the lobby. */
  getEventLobby(): void {
    callApi(
      { MethodName: 'EventBonusInHall' },
      {
        onReply: ({ Code, Data }) => {
          if (Code === 1 && Data !== undefined) page.ClientHtmlGameHelper?.updateCoin(Data);
          WebHelperCalls.PopupUserShowAward();
          WebHelperCalls.PopupUserShowAwardBonus();
        },
      },
    );
  },

  /** `PageIndex` counts records here, not pages. */
  showUsersOnline<T>(pageNumber: number, pageSize: number, callback: ReplyCallback<T>): void {
    const Data = { PageSize: pageSize, PageIndex: (pageNumber - 1) * pageSize };
    callApi({ MethodName: 'GetUsersOnlineApi', Data }, { onReply: callback });
  },

  getProfile(callback: ReplyCallback<ProfileRecord | null>, onEnd?: OnEnd): void {
    const onReply = (reply: ApiReply<ProfileRecord | null>): void => {
      callback(reply);
      const profile = reply.Code === 1 ? reply.Data : null;
      if (profile?.VQConfig) page.VQ_CONFIG = profile.VQConfig;
      page.IS_UPDATE_PROFILE = profile?.IsUpdateProfile ?? true;
    };
    callApi({ MethodName: 'LoadInfoUser', Data: { Is3D: page.IS_BC3D } }, { onReply, onEnd });
  },

  /** False when a field is refused before anything is sent. */
  showRegisterApi<T>(
    captcha: string,
    displayName: string,
    userName: string,
    password: string,
    callback: ReplyCallback<T>,
  ): boolean {
    const refusal = refuseRegistration(displayName, userName, password);
    if (refusal) {
      withDialogs((dialogs) => dialogs.Popup2.Show(pageText('ErrorTitle'), dialogs.cleanMarkup(ownText(refusal))));
      return false;
    }
    const Data = { Captcha: captcha, DisplayName: displayName, Username: userName, Password: password };
    callApi({ MethodName: 'AccountRegisterApi', Data }, { onReply: callback });
    return true;
  },

  EventBonusInHall(callback: ReplyCallback<number>): void {
    callApi({ MethodName: 'EventBonusInHall', Data: {} }, { onReply: callback });
  },

  getFish<T>(callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'GetFish', Data: { roomKind: 1 } }, { busy: true, onReply: callback });
  },

  CompleteTutorial<T>(callback?: ReplyCallback<T>): void {
    callApi({ MethodName: 'UpdateCompleteTutorial' }, { onReply: callback });
  },

  EventBoxTop<T>(callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'EventBoxTop' }, { onReply: callback });
  },

  GetInfoOfUserBonusDailyDay<T>(callback: ReplyCallback<T>): void {
    const onReply = (reply: ApiReply<T>): void => {
      if (reply.Data) callback(reply);
    };
    callApi({ MethodName: 'GetInfoOfUserBonusDailyDay' }, { onReply });
  },

  BonusDailyDay<T>(callback: ReplyCallback<T>, onEnd?: OnEnd): void {
    callApi({ MethodName: 'BonusDailyDay' }, { onReply: callback, onEnd });
  },

  PopupUserShowAward(): void {
    const onReply = ({ Code, Data }: ApiReply): void => {
      if (Code === 1) page.ClientHtmlGameHelper?.showPopupObtained(Data);
    };
    callApi({ MethodName: 'UserShowAward', Data: { Is3D: page.IS_BC3D } }, { busy: 'hide', onReply });
  },

  PopupUserShowAwardBonus(): void {
    const onReply = ({ Code, Data }: ApiReply<{ Award?: unknown[] } | null>): void => {
      if (Code === 1 && Array.isArray(Data?.Award) && Data.Award.length > 0)
        page.ClientHtmlGameHelper?.showPopupReward(Data);
    };
    callApi({ MethodName: 'UserShowAwardBonus', Data: { Is3D: page.IS_BC3D } }, { busy: 'hide', onReply });
  },

  GetListGame<T>(callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'GetListGame' }, { onReply: callback });
  },

  GetListGameJackpot<T>(callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'GetInfoJackPot' }, { onReply: callback });
  },

  /** The portal knows the game by the app; the id isn't sent. */
  GetListBannerLobby<T>(_gameId: number, callback?: ReplyCallback<T>): void {
    const onReply = (reply: ApiReply<T>): void => {
      if (typeof callback === 'function') callback(reply);
    };
    callApi({ MethodName: 'GetListBannerByGameID' }, { onReply });
  },

  TopUserCoin<T>(count: number, callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'GetTopPoketVip', Data: { Top: count } }, { onReply: callback });
  },

  EventFreeSpin(): void {
    callApi({ MethodName: 'EventFreeSpin', Data: {} });
  },

  LoadAvatarListUser<T>(users: unknown, callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'LoadAvatarListUser', Data: { Users: users } }, { onReply: callback });
  },

  GetCalendarEvent<T>(callback: ReplyCallback<T>): void {
    callApi({ MethodName: 'CalendarEvent' }, { onReply: callback });
  },
};

function refuseRegistration(displayName: string, userName: string, password: string): OwnText | undefined {
  if (!userName) return 'Validation1';
  if (!isPlainName(userName)) return 'Validation2';
  if (!displayName) return 'Validation4';
  if (!isPlainName(displayName)) return 'Validation5';
  if (displayName === userName) return 'Validation6';
  if (!password) return 'Validation7';
  return password.length < 6 ? 'Validation8' : undefined;
}
