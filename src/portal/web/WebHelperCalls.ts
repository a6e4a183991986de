import { asOf, now } from '../../core/clock.ts';
import type { ReplyOf } from '../../net/protocol/webApi.ts';
import { ownText } from '../ownTexts.ts';
import type { OwnText } from '../ownTexts.ts';
import { pageText } from '../pageText.ts';
import { isPlainName } from '../checks.ts';
import { withDialogs } from '../loadDialogs.ts';
import { page } from '../page.ts';
import { callApi } from './callApi.ts';
import type { ApiReply, ReplyCallback } from './callApi.ts';
import { is3D, method, nothing } from './method.ts';
import { LONG_TIME_LIMIT } from './send.ts';

export type ConfigServerRecord = NonNullable<ReplyOf<'GetConfigServer'>>;
export type ProfileRecord = NonNullable<ReplyOf<'LoadInfoUser'>>;
export type BannerRecord = ReplyOf<'GetListBannerADV'>[number];

const busy = { busy: true };
const history = (UserID: number, PageIndex: number, PageLenght: number, AppID: number): object => ({
  UserID,
  PageIndex,
  PageLenght,
  AppID,
});
const category = (CategoryId: number, PageNumber: number, PageSize: number): object => ({
  CategoryId,
  PageNumber,
  PageSize,
});
const article = (ArticleId: number): object => ({ ArticleId });

const loadProfile = method('LoadInfoUser', is3D);

/** The calls of the web API that hand their data back; the callback gets each reply whole, refusals too. */
export const WebHelperCalls = {
  GetLinkFanpage: method('GetLinkFanpage'),
  GetConfigServer: method('GetConfigServer'),
  OneSignalSave: method('OneSignalSave', (OneSignal: unknown) => ({ OneSignal })),
  /** The device log. */
  LogInfoAppUser: method('LogInfoAppUser', (FullInfo: string) => ({ FullInfo })),
  InfoCheckSimSave: method('InfoCheckSimSave', (Status: unknown, Sign: string) => ({ Status, Sign })),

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

  getListHistoryCashOut: method('GetListHistoryCoinCashOut', history, busy),
  getListHistoryCoin: method('GetListHistoryCoin', history, busy),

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

  getListMessage: method(
    'GetMessageInboxUserPaging',
    (PageNumber: number, PageSize: number) => ({ PageNumber, PageSize }),
    busy,
  ),
  getMessageDetail: method('GetMessageDetail', (MessId: number) => ({ MessId }), busy),
  LoginMobile: method('LoginMobile', (Username: string, Password: string) => ({ Username, Password })),
  getTopPoket: method('GetTopPoket', (GetTop: number) => ({ GetTop })),
  GetListEvent: method('GetListEvent', category, busy),
  GetListEventDetail: method('GetListEventDetail', article, busy),
  ForumGetTongKetTraoGiai: method('ForumGetTongKetTraoGiai', category, busy),
  ForumGetTongKetTraoGiaiDetail: method('ForumGetTongKetTraoGiaiDetail', article, busy),

  ProcessDeposit(serial: string, pin: string, captcha: string, cardType: string | number): void {
    const Data = { SerialCard: serial, PinCard: pin, Captcha: captcha, CardType: cardType };
    callApi(
      { ApiName: 'ChargeCard', Data },
      {
        busy: true,
        once: true,
        timeout: LONG_TIME_LIMIT,
        onReply: ({ Message }) =>
          withDialogs((dialogs) => {
            dialogs.notify(Message);
            dialogs.refreshShownCaptchas();
          }),
      },
    );
  },

  /** The balance and whatever the portal gives away on entering the lobby. */
  getEventLobby(): void {
    const askedAt = now();
    callApi(
      { MethodName: 'EventBonusInHall' },
      {
        onReply: ({ Code, Data }) => {
          if (Code === 1 && Data !== undefined)
            asOf(now() - askedAt, () => page.ClientHtmlGameHelper?.updateCoin(Data));
          WebHelperCalls.PopupUserShowAward();
          WebHelperCalls.PopupUserShowAwardBonus();
        },
      },
    );
  },

  /** `PageIndex` counts records here, not pages. */
  showUsersOnline: method('GetUsersOnlineApi', (pageNumber: number, PageSize: number) => ({
    PageSize,
    PageIndex: (pageNumber - 1) * PageSize,
  })),

  getProfile(callback: ReplyCallback<ProfileRecord | null>, onEnd?: () => void): void {
    loadProfile((reply) => {
      callback(reply);
      const profile = reply.Code === 1 ? reply.Data : null;
      if (profile?.VQConfig) page.VQ_CONFIG = profile.VQConfig;
      page.IS_UPDATE_PROFILE = profile?.IsUpdateProfile ?? true;
    }, onEnd);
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

  EventBonusInHall: method('EventBonusInHall', nothing),
  getFish: method('GetFish', () => ({ roomKind: 1 }), busy),
  CompleteTutorial: method('UpdateCompleteTutorial'),
  EventBoxTop: method('EventBoxTop'),

  GetInfoOfUserBonusDailyDay<T>(callback: ReplyCallback<T>): void {
    const onReply = (reply: ApiReply<T>): void => {
      if (reply.Data) callback(reply);
    };
    callApi({ MethodName: 'GetInfoOfUserBonusDailyDay' }, { onReply });
  },

  BonusDailyDay: method('BonusDailyDay', undefined, { once: true }),

  PopupUserShowAward(): void {
    const onReply = ({ Code, Data }: ApiReply): void => {
      if (Code === 1) page.ClientHtmlGameHelper?.showPopupObtained(Data);
    };
    callApi({ MethodName: 'UserShowAward', Data: is3D() }, { busy: 'hide', onReply });
  },

  PopupUserShowAwardBonus(): void {
    const askedAt = now();
    const onReply = ({ Code, Data }: ApiReply<{ Award?: unknown[] } | null>): void => {
      if (Code === 1 && Array.isArray(Data?.Award) && Data.Award.length > 0)
        page.ClientHtmlGameHelper?.showPopupReward(Data, askedAt);
    };
    callApi({ MethodName: 'UserShowAwardBonus', Data: is3D() }, { busy: 'hide', onReply });
  },

  GetListGame: method('GetListGame'),
  GetListGameJackpot: method('GetInfoJackPot'),

  /** The portal knows the game by the app; the id isn't sent. */
  GetListBannerLobby<T>(_gameId: number, callback?: ReplyCallback<T>): void {
    const onReply = (reply: ApiReply<T>): void => {
      if (typeof callback === 'function') callback(reply);
    };
    callApi({ MethodName: 'GetListBannerByGameID' }, { onReply });
  },

  TopUserCoin: method('GetTopPoketVip', (Top: number) => ({ Top })),
  EventFreeSpin: method('EventFreeSpin', nothing),
  LoadAvatarListUser: method('LoadAvatarListUser', (Users: unknown) => ({ Users })),
  GetCalendarEvent: method('CalendarEvent'),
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
