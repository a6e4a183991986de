import type { ReplyOf } from '../net/protocol/webApi.ts';
import type { ReplyCallback } from './web/callApi.ts';
import { getPlatForm, PLATFORM } from './web/createApiRequest.ts';
import { method, nothing } from './web/method.ts';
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

const busy = { busy: true };

/**
 * The web API as the phone app calls it for itself. The callback gets every reply, refusals too, and nothing when the
 * request fails; what comes after it runs in every case.
 */
export const ClientInstantHelper = {
  RegisterMobile: method(
    'RegisterMobile',
    (DisplayName: string, Username: string, Password: string, Captcha: string) => ({
      DisplayName,
      Username,
      Password,
      Captcha,
    }),
    busy,
  ),
  PlayNow: method('PlayNow', undefined, busy),
  LoginOpenProviderMobile: method(
    'LoginOpenProviderMobile',
    (providerName: string, access_token: string, openProviderID: string) => ({
      providerName,
      access_token,
      openProviderID,
    }),
    busy,
  ),
  HomeLoginInstant: method(
    'HomeLoginInstant',
    (Username: string, Password: string, Captcha: string) => ({ Username, Password, Captcha }),
    { busy: 'hide' },
  ),
  UpdateDisplayName: method('UpdateDisplayName', (Displayname: string) => ({ Displayname }), busy),

  GetProductIapInstant: method('GetProductIapInstant', nothing, busy),
  InitIapInstant: method('InitIapInstant', (ProductID: string) => ({ ProductID }), { busy: true, once: true }),

  /** The token always travels in a header; in the arguments the portal expects it from Android only. */
  PurchaseIapInstant(
    ProductID: string,
    token: string,
    Transaction: unknown,
    PackageName: string | undefined,
    callback: ReplyCallback<ReplyOf<'PurchaseIapInstant'>>,
    onEnd?: () => void,
    isBusy = true,
  ): void {
    const TokenIAP = getPlatForm() === PLATFORM.ANDROID ? token : '';
    const purchase = method('PurchaseIapInstant', () => ({ ProductID, TokenIAP, Transaction, PackageName }), {
      busy: isBusy,
      timeout: LONG_TIME_LIMIT,
      headers: { TokenIAP: token },
      outlivesPlayer: true,
    });
    purchase(callback, onEnd);
  },

  GetProductCardMobile: method('GetProductCardMobile', nothing, busy),
  PurchaseCardMobile: method(
    'PurchaseCardMobile',
    (SerialCard: string, PinCard: string, CardType: string | number, Captcha: string, CardAmount: number) => ({
      SerialCard,
      PinCard,
      CardType,
      Captcha,
      CardAmount,
    }),
    { busy: true, once: true, timeout: LONG_TIME_LIMIT },
  ),
  RefeshCaptcha: method('RefeshCaptcha', (Width: number, Height: number) => ({ Width, Height }), busy),

  GetLinkHappy: method('GetLinkHappy', undefined, busy),
  GetLinkUnHappy: method('GetLinkUnHappy', undefined, busy),
  GetLinkMiniGame: method('GetLinkMiniGameByGameID', (GameID: number) => ({ GameID }), busy),

  GetSocketKey: method('GetSocketKey', (Alias: string, Token: string | undefined) => ({ Alias, Token })),

  JackpotInGame: method('VipJackPotGame', (GameId: number) => ({ GameId })),
  GetConfigGameServer: method('GetConfigGameServer'),
  BehaviorUser: method('BehaviorUser', (CurrentObject: BehaviorObject, NewObject: BehaviorObject) => ({
    CurrentObject,
    NewObject,
  })),
};
