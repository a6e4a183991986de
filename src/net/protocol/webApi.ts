import type { MasterCoins, ShownCoins } from '../../core/money.ts';
import {
  amount,
  flag,
  id,
  maybe,
  must,
  nameText,
  orElsewhere,
  otherwise,
  record,
  some,
  text,
  unlessZero,
} from './json.ts';
import type { JsonField, Read, Written } from './json.ts';
import { luckySpinReplies } from './luckySpin.ts';
import { expected, open, orEmpty, orNull } from './webFields.ts';

const shownCoins: JsonField<ShownCoins> = amount;
const masterCoins: JsonField<MasterCoins> = amount;

const signIn = open({
  userId: must(id),
  email: text,
  /** The login token of the master and game servers. */
  flashVar: must(text),
  /** The master server for a WebSocket, as host, colon and port; `SocketKeyRaw` is the one for a raw socket. */
  socketKey: text,
  SocketKeyRaw: text,
  /** A phone shows this token when it asks for the keys of the game servers. */
  accessToken: maybe(text),
  IsNewUser: flag,
});

const vip = orEmpty(open({ Level: amount, Image: maybe(text), Name: maybe(text) }));

const player = orNull(
  open({
    UserId: expected(id),
    DisplayName: expected(nameText),
    NickName: maybe(nameText),
    /** The picture's address. */
    Avatar: maybe(text),
    Coin: expected(shownCoins),
    Level: maybe(amount),
    TotalExp: maybe(amount),
    NextLevelExperience: maybe(amount),
    Vip: vip,
    IsEnableEventGiftCode: maybe(flag),
  }),
);

/** The coins of one week, a gift for every day that the player comes back. The pages get the reply as it is. */
export const dailyGifts = record({
  /** The day whose gift is next, or was taken today. */
  Day: must(id),
  ListBonus: must(some(record({ Day: must(id), Coin: must(shownCoins) }))),
  /** Today's gift was taken. */
  IsReceived: flag,
});

/** A list of players, the richest first. */
const ranking = some(open({ Rank: maybe(id), NickName: must(nameText), Coin: must(shownCoins), UserID: maybe(id) }));

const mail = record({
  Title: maybe(text),
  /** With simple tags. */
  Message: text,
  ProfileLink: maybe(text),
  SenderNickName: text,
  DateSent: text,
});

/** What the methods of the web API answer in `Data` when `Code` is 1. What isn't listed goes to the pages as it comes. */
export const webReplies = {
  // Sign-in
  PlayNow: signIn,
  LoginOpenProviderMobile: signIn,
  HomeLoginInstant: signIn,
  /** Who the player of the portal's cookie is; the addresses and the access token may be left out. */
  GetFlashVar: signIn,
  /** A wrong password is no refusal: `ErrorList` says what the form shows. */
  HomeLogin: record({ IsSuccess: flag, ErrorList: some(text) }),

  // Start
  GetConfigServer: orNull(
    open({
      NewVersion: maybe(text),
      IsShowGiftCode: flag,
      Facebook: orEmpty(
        record({
          BonusNewUserSocialIsEnable: flag,
          BonusNewUserSocialText: maybe(text),
          BonusNewUserSocialTextkm: maybe(text),
          BonusNewUserSocialTextth: maybe(text),
        }),
      ),
    }),
  ),
  /** The portal's page at the social network. */
  GetLinkFanpage: orNull(open({ ID: maybe(text) })),
  /** What this portal sells in the phone's store, and whether it buys coins back. */
  GetConfigGameServer: orNull(open({ Content: orEmpty(record({ IsEnableIap: flag, IsEnableWithDraw: flag })) })),
  GetListBannerADV: some(open({ Thumbnail: orElsewhere(must(text), ({ Image }) => Image) })),
  /** A banner without a link only shows. */
  GetListBannerByGameID: some(
    open({ ID: id, Image: orElsewhere(must(text), ({ Thumbnail }) => Thumbnail), Link: maybe(text) }),
  ),

  // The player
  LoadFullInfoUser: player,
  LoadInfoUserViaID: player,
  LoadInfoUser: orNull(
    open({
      Nickname: expected(text),
      AvatarLink: maybe(text),
      Avatar: maybe(text),
      Vip: vip,
      /** The prize wheel on the portal's site: with `Code` 1 it opens, else `Message` says why not. */
      VQConfig: unlessZero({ Code: amount, Message: text }),
      IsUpdateProfile: maybe(flag),
      IsReceiveBonusUpdateProfile: maybe(flag),
    }),
  ),
  /** The balance, counted as the master server does. */
  EventBonusInHall: maybe(masterCoins),
  /** Unread letters. */
  NoReadMessageCount: amount,
  /** The player's bag, for the fish game. */
  ItemUserGetInfo: some(
    record({
      ID: must(id),
      /** What it does: one of `ITEM_KIND`. */
      Type: must(id),
      Name: text,
      Quantity: amount,
      /** The picture's address. */
      Image: text,
      /** From 1. */
      ItemLevel: otherwise(amount, 1),
      /** Only boss guns have this flag. It says that the gun is in use already. */
      IsActiveItem: maybe(flag),
    }),
  ),
  Inbox: orNull(record({ TotalItem: maybe(amount), NotAlreadyReadCount: amount, ListItem: some(mail) })),

  /** What the navigation of the portal's pages shows; `Ass…` is the guild. */
  LoadNickNameNav: orNull(
    record({ IsAuthenticated: flag, NickName: text, ProfileLink: text, AssName: text, AssLink: text }),
  ),

  GetTopPoket: ranking,
  GetTopPoketVip: ranking,

  // Coins
  /** Takes the daily gift. */
  BonusDailyDay: orNull(open({ Coin: expected(shownCoins) })),
  /** Exchanged cards. `Amount` comes as it is shown. */
  GetLogExchangeCard: some(record({ Index: maybe(id), Nick: text, Amount: text, Date: text })),
  GetProductIapInstant: some(record({ ProductID: must(text), Amount: must(shownCoins) })),
  InitIapInstant: record({ Payload: text }),
  /** The player has paid, so a success counts whatever comes with it. */
  PurchaseIapInstant: otherwise(record({ GoldReal: expected(shownCoins) }), {}),

  // Games
  GetSocketKey: record({
    UserID: maybe(id),
    /** The login token for this game. Without one its server gets that of the sign-in. */
    FlashVars: text,
    SocketKey: text,
    SocketKeyRaw: text,
  }),
  /** For the slots' header. */
  Jackpot2GetAllTop: orNull(
    open({
      ArrListTop: some(record({ NickName: nameText, WinCoin: must(shownCoins), JackpotType: id, Image: maybe(text) })),
    }),
  ),
  GetLinkMiniGameByGameID: record({ Link: must(text) }),
  ...luckySpinReplies,
};

export type WebMethod = keyof typeof webReplies;
export type ReplyOf<M extends WebMethod> = Read<(typeof webReplies)[M]>;
export type WrittenReplyOf<M extends WebMethod> = NonNullable<Written<(typeof webReplies)[M]>>;
