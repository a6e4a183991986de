import { AppInfo } from '../core/AppInfo.ts';
import type { ReplyOf } from '../net/protocol/webApi.ts';
import { callApi } from './web/callApi.ts';
import type { ApiReply, ReplyCallback } from './web/callApi.ts';
import { getPlatForm, PLATFORM } from './web/createApiRequest.ts';
import { LONG_TIME_LIMIT } from './web/send.ts';

export type SignInRecord = ReplyOf<'PlayNow'>;
export type SocketKeyRecord = ReplyOf<'GetSocketKey'>;
export type StoreProductRecord = ReplyOf<'GetProductIapInstant'>[number];

/** A screen that the player leaves or enters, for the usage report. */
export interface BehaviorObject {
  Name?: string;
  Link?: string;
  Extend?: unknown;
}

type OnEnd = () => void;

/** Who is told of the end tells the player of a failure himself. */
const endingWith = (onEnd?: OnEnd): { onEnd?: OnEnd; onFail?: () => void } =>
  onEnd ? { onEnd, onFail: () => undefined } : {};

/**
 * The web API as the phone app calls it for itself. The callback gets every reply, refusals too, and nothing when the
 * request fails; `onEnd` runs in every case.
 */
export const ClientInstantHelper = {
  RegisterMobile(
    displayName: string,
    userName: string,
    password: string,
    captcha: string,
    callback: ReplyCallback,
    onEnd?: OnEnd,
  ): void {
    const Data = { DisplayName: displayName, Username: userName, Password: password, Captcha: captcha };
    callApi({ MethodName: 'RegisterMobile', Data }, { busy: true, onReply: callback, ...endingWith(onEnd) });
  },

  PlayNow(callback: ReplyCallback<SignInRecord>, onEnd?: OnEnd): void {
    callApi({ MethodName: 'PlayNow' }, { busy: true, onReply: callback, ...endingWith(onEnd) });
  },

  LoginOpenProviderMobile(
    providerName: string,
    accessToken: string,
    openProviderID: string,
    callback: ReplyCallback<SignInRecord>,
    onEnd?: OnEnd,
  ): void {
    const Data = { providerName, access_token: accessToken, openProviderID };
    callApi({ MethodName: 'LoginOpenProviderMobile', Data }, { busy: true, onReply: callback, ...endingWith(onEnd) });
  },

  HomeLoginInstant(
    userName: string,
    password: string,
    captcha: string,
    callback: ReplyCallback<SignInRecord>,
    onEnd?: OnEnd,
  ): void {
    const Data = { Username: userName, Password: password, Captcha: captcha };
    callApi({ MethodName: 'HomeLoginInstant', Data }, { busy: true, onReply: callback, ...endingWith(onEnd) });
  },

  UpdateDisplayName(displayName: string, callback: ReplyCallback): void {
    const Data = { Displayname: displayName };
    callApi({ MethodName: 'UpdateDisplayName', Data }, { busy: true, onReply: callback });
  },

  GetProductIapInstant(callback: ReplyCallback<StoreProductRecord[]>, onEnd?: OnEnd): void {
    callApi({ MethodName: 'GetProductIapInstant', Data: {} }, { busy: true, onReply: callback, ...endingWith(onEnd) });
  },

  InitIapInstant(productId: string, callback: ReplyCallback<ReplyOf<'InitIapInstant'>>, onEnd?: OnEnd): void {
    const Data = { ProductID: productId };
    callApi(
      { MethodName: 'InitIapInstant', Data },
      { busy: true, once: true, onReply: callback, ...endingWith(onEnd) },
    );
  },

  /** The token always travels in a header; in the arguments the portal expects it from Android only. */
  PurchaseIapInstant(
    productId: string,
    token: string,
    transaction: unknown,
    packageName: string | undefined,
    callback: ReplyCallback<ReplyOf<'PurchaseIapInstant'>>,
    onEnd?: OnEnd,
    busy = true,
  ): void {
    const Data = {
      ProductID: productId,
      TokenIAP: getPlatForm() === PLATFORM.ANDROID ? token : '',
      Transaction: transaction,
      PackageName: packageName,
    };
    callApi(
      { MethodName: 'PurchaseIapInstant', Data },
      {
        busy,
        timeout: LONG_TIME_LIMIT,
        headers: { TokenIAP: token },
        outlivesPlayer: true,
        onReply: callback,
        ...endingWith(onEnd),
      },
    );
  },

  GetProductCardMobile(callback: ReplyCallback): void {
    callApi({ MethodName: 'GetProductCardMobile', Data: {} }, { busy: true, onReply: callback });
  },

  PurchaseCardMobile(
    serial: string,
    pin: string,
    cardType: string | number,
    captcha: string,
    amount: number,
    callback: ReplyCallback,
  ): void {
    const Data = { SerialCard: serial, PinCard: pin, CardType: cardType, Captcha: captcha, CardAmount: amount };
    callApi(
      { MethodName: 'PurchaseCardMobile', Data },
      { busy: true, once: true, timeout: LONG_TIME_LIMIT, onReply: callback },
    );
  },

  RefeshCaptcha(width: number, height: number, callback: ReplyCallback): void {
    const Data = { Width: width, Height: height };
    callApi({ MethodName: 'RefeshCaptcha', Data }, { busy: true, onReply: callback });
  },

  GetLinkHappy(callback: ReplyCallback): void {
    callApi({ MethodName: 'GetLinkHappy' }, { busy: true, onReply: callback });
  },

  GetLinkUnHappy(callback: ReplyCallback): void {
    callApi({ MethodName: 'GetLinkUnHappy' }, { busy: true, onReply: callback });
  },

  GetLinkMiniGame(gameId: number, callback: ReplyCallback<ReplyOf<'GetLinkMiniGameByGameID'>>): void {
    const Data = { GameID: gameId };
    callApi({ MethodName: 'GetLinkMiniGameByGameID', Data }, { busy: true, onReply: callback });
  },

  GetSocketKey(
    alias: string,
    accessToken: string | undefined,
    callback: ReplyCallback<SocketKeyRecord>,
    onEnd?: OnEnd,
  ): void {
    const Data = { Alias: alias, Token: accessToken };
    const onReply = (reply: ApiReply<SocketKeyRecord>): void => {
      // Without a token of its own a game server takes that of the sign-in.
      if (reply.Code === 1) reply.Data.FlashVars ||= AppInfo.myInfo.flashVars;
      callback(reply);
    };
    callApi({ MethodName: 'GetSocketKey', Data }, { onReply, onEnd });
  },

  JackpotInGame(gameId: number, callback: ReplyCallback): void {
    callApi({ MethodName: 'VipJackPotGame', Data: { GameId: gameId } }, { onReply: callback });
  },

  GetConfigGameServer(callback: ReplyCallback<ReplyOf<'GetConfigGameServer'>>): void {
    callApi({ MethodName: 'GetConfigGameServer' }, { onReply: callback });
  },

  BehaviorUser(left: BehaviorObject, entered: BehaviorObject): void {
    callApi({ MethodName: 'BehaviorUser', Data: { CurrentObject: left, NewObject: entered } });
  },
};
