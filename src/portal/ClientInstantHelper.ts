import { AppInfo } from '../core/AppInfo.ts';
import type { ShownCoins } from '../core/money.ts';
import { readAmount, readFlag, readList, readOptional, readRecord, readText } from '../net/protocol/readers.ts';
import type { Reader } from '../net/protocol/readers.ts';
import { callApi } from './web/callApi.ts';
import type { ReplyCallback } from './web/callApi.ts';
import { getPlatForm, PLATFORM } from './web/createApiRequest.ts';

/** A portal may leave out the address of a kind of connection that it doesn't offer, or the e-mail address. */
const readAddress: Reader<string> = (address) => readText(address) ?? '';

/** What a successful web sign-in hands over. */
export const readSignIn = readRecord(
  {
    userId: readAmount,
    email: readAddress,
    /** The login token of the master and game servers. */
    flashVar: readText,
    /** The master server for a WebSocket, as host, colon and port; `SocketKeyRaw` is the one for a raw socket. */
    socketKey: readAddress,
    SocketKeyRaw: readAddress,
    accessToken: readText,
    IsNewUser: readFlag,
  },
  'userId',
  'flashVar',
  'email',
  'socketKey',
  'SocketKeyRaw',
);

const readSocketKey = readRecord(
  {
    UserID: readAmount,
    /** Without a token of its own a game server takes that of the sign-in. */
    FlashVars: (token) => readText(token) || AppInfo.myInfo.flashVars,
    SocketKey: readAddress,
    SocketKeyRaw: readAddress,
  },
  'FlashVars',
  'SocketKey',
  'SocketKeyRaw',
);

/** `Amount` is in coins. */
const readStoreProduct = readRecord({ ProductID: readText, Amount: readAmount }, 'ProductID', 'Amount');

const readLink = readRecord({ Link: readText }, 'Link');
const readOrder = readRecord({ Payload: readText });

/** The player has paid, so a success counts whatever comes with it. */
const readPurchase: Reader<{ GoldReal?: ShownCoins }> = (data) => readRecord({ GoldReal: readAmount })(data) ?? {};

/** What this portal sells and buys. */
const readShopConfig = readRecord({ Content: readRecord({ IsEnableIap: readFlag, IsEnableWithDraw: readFlag }) });
type ShopConfig = NonNullable<ReturnType<typeof readShopConfig>>;

export type SignInRecord = NonNullable<ReturnType<typeof readSignIn>>;
export type SocketKeyRecord = NonNullable<ReturnType<typeof readSocketKey>>;
export type StoreProductRecord = NonNullable<ReturnType<typeof readStoreProduct>>;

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
    callApi({ MethodName: 'PlayNow' }, { busy: true, readData: readSignIn, onReply: callback, ...endingWith(onEnd) });
  },

  LoginOpenProviderMobile(
    providerName: string,
    accessToken: string,
    openProviderID: string,
    callback: ReplyCallback<SignInRecord>,
    onEnd?: OnEnd,
  ): void {
    const Data = { providerName, access_token: accessToken, openProviderID };
    callApi(
      { MethodName: 'LoginOpenProviderMobile', Data },
      { busy: true, readData: readSignIn, onReply: callback, ...endingWith(onEnd) },
    );
  },

  HomeLoginInstant(
    userName: string,
    password: string,
    captcha: string,
    callback: ReplyCallback<SignInRecord>,
    onEnd?: OnEnd,
  ): void {
    const Data = { Username: userName, Password: password, Captcha: captcha };
    callApi(
      { MethodName: 'HomeLoginInstant', Data },
      { busy: true, readData: readSignIn, onReply: callback, ...endingWith(onEnd) },
    );
  },

  UpdateDisplayName(displayName: string, callback: ReplyCallback): void {
    const Data = { Displayname: displayName };
    callApi({ MethodName: 'UpdateDisplayName', Data }, { busy: true, onReply: callback });
  },

  GetProductIapInstant(callback: ReplyCallback<StoreProductRecord[] | null>, onEnd?: OnEnd): void {
    const readData = readOptional(readList(readStoreProduct));
    callApi(
      { MethodName: 'GetProductIapInstant', Data: {} },
      { busy: true, readData, onReply: callback, ...endingWith(onEnd) },
    );
  },

  InitIapInstant(productId: string, callback: ReplyCallback<{ Payload?: string }>, onEnd?: OnEnd): void {
    const Data = { ProductID: productId };
    callApi(
      { MethodName: 'InitIapInstant', Data },
      { busy: true, once: true, readData: readOrder, onReply: callback, ...endingWith(onEnd) },
    );
  },

  /** The token always travels in a header; in the arguments the portal expects it from Android only. */
  PurchaseIapInstant(
    productId: string,
    token: string,
    transaction: unknown,
    packageName: string | undefined,
    callback: ReplyCallback<{ GoldReal?: ShownCoins }>,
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
        headers: { TokenIAP: token },
        readData: readPurchase,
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
    callApi({ MethodName: 'PurchaseCardMobile', Data }, { busy: true, once: true, onReply: callback });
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

  GetLinkMiniGame(gameId: number, callback: ReplyCallback<{ Link: string }>): void {
    const Data = { GameID: gameId };
    callApi({ MethodName: 'GetLinkMiniGameByGameID', Data }, { busy: true, readData: readLink, onReply: callback });
  },

  GetSocketKey(
    alias: string,
    accessToken: string | undefined,
    callback: ReplyCallback<SocketKeyRecord>,
    onEnd?: OnEnd,
  ): void {
    const Data = { Alias: alias, Token: accessToken };
    callApi({ MethodName: 'GetSocketKey', Data }, { readData: readSocketKey, onReply: callback, onEnd });
  },

  JackpotInGame(gameId: number, callback: ReplyCallback): void {
    callApi({ MethodName: 'VipJackPotGame', Data: { GameId: gameId } }, { onReply: callback });
  },

  GetConfigGameServer(callback: ReplyCallback<ShopConfig | null>): void {
    callApi({ MethodName: 'GetConfigGameServer' }, { readData: readOptional(readShopConfig), onReply: callback });
  },

  BehaviorUser(left: BehaviorObject, entered: BehaviorObject): void {
    callApi({ MethodName: 'BehaviorUser', Data: { CurrentObject: left, NewObject: entered } });
  },
};
