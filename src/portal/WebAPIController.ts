import { AppInfo } from '../core/AppInfo.ts';
import { messageText } from '../core/texts.ts';
import type { ApiReply, ReplyCallback } from './web/callApi.ts';

type Operation = (...values: unknown[]) => void;

/** Asks a page object, which the portal's pages may have replaced; without it nothing happens. */
function ask(owner: string, member: string, ...values: unknown[]): void {
  const found = (globalThis as unknown as Record<string, Record<string, Operation> | undefined>)[owner];
  found?.[member]?.(...values);
}

const notify = (text: string): void => AppInfo.preLoader.popUpController.showPopupNotify(text);

const CODE = { SUCCESS: 1 } as const;

type Query = <T>(callback: ReplyCallback<T>, onRefused?: () => void) => void;

/** Passes a successful reply to the caller, and shows the error message otherwise. */
const query =
  (owner: string, member: string, showErrors = true, ...values: unknown[]): Query =>
  <T>(callback: ReplyCallback<T>, onRefused?: () => void) =>
    ask(owner, member, ...values, (reply: ApiReply<T>) => {
      WebAPIController.callAPIComplete(callback, showErrors, reply);
      if (reply.Code !== CODE.SUCCESS) onRefused?.();
    });

/** The canvas app's access to the portal's lobby data. */
export const WebAPIController = {
  CODE,

  callAPIDailyBonus: query('ClientWebHelper', 'GetInfoOfUserBonusDailyDay'),
  callAPISlotGame: query('ClientWebHelper', 'GetListGame'),
  callAPIRank: query('ClientWebHelper', 'EventBoxTop', false),
  callAPISpinCount: query('LuckySpinWebHelper', 'getUserInfo'),
  callAPIJackPot: query('Jackpot2', 'Jackpot2GetAllCoin'),
  callAPIBag: query('ItemUserClientWebHelper', 'GetInfo'),
  callAPIProfile: query('ClientWebHelper', 'getProfile'),
  callAPIBanner: query('ClientWebHelper', 'GetListBannerLobby', true, -1),
  callAPIUserInfo: query('UserInfoClientWebHelper', 'LoadInfo'),

  /** The count comes without a result code, so there is nothing to check. */
  callAPIMailCount: (callback: (count: { RemainMessageCount: number }) => void): void =>
    ask('ClientWebHelper', 'NoReadMessageCount', callback),

  callAPIGuild: (): void => ask('GuildClientWebHelper', 'GetInfoGuild'),
  getEventLobby: (): void => ask('ClientWebHelper', 'getEventLobby'),

  callAPIComplete<T>(callback: ReplyCallback<T>, showErrors: boolean, reply: ApiReply<T>): void {
    if (reply.Code === CODE.SUCCESS && reply.Data !== null) callback(reply);
    else if (showErrors) notify(reply.Code === CODE.SUCCESS ? messageText('NoData') : reply.Message);
  },

  callAPICompleteWithError<T>(
    callback: ReplyCallback<T>,
    onError: ReplyCallback<T> | undefined,
    reply: ApiReply<T>,
  ): void {
    if (reply.Code === CODE.SUCCESS) {
      if (reply.Data || reply.Data === 0) callback(reply);
      else notify(messageText('NoData'));
    } else if (onError) {
      onError(reply);
    } else {
      notify(reply.Message);
    }
  },
};
