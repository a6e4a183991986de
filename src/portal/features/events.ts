import type { ApiReply, ReplyCallback } from '../web/callApi.ts';
import { callApi } from '../web/callApi.ts';
import { method, methodCallbackFirst } from '../web/method.ts';

/** The battle-ship event. */
export const BattleShipHelper = {
  /** The digests that the server issued with the last exchange table. */
  FlashVar: '' as unknown,

  BSUserInfo: methodCallbackFirst('BSUserInfo'),
  BSUserExchangeItem: methodCallbackFirst(
    'BSUserExchangeItem',
    (Type: number, Quantity: number) => ({ Type, Quantity }),
    { once: true },
  ),
  BSGetConfig: methodCallbackFirst('BSGetConfig'),

  BSExchangeGetConfig(callback: ReplyCallback): void {
    const onReply = (reply: ApiReply<{ ArrMD5: unknown } | null>): void => {
      if (reply.Data) BattleShipHelper.FlashVar = reply.Data.ArrMD5;
      callback(reply);
    };
    callApi({ MethodName: 'BSExchangeGetConfig', Data: {} }, { onReply });
  },

  BSExchangeUserLog: methodCallbackFirst(
    'BSExchangeUserLog',
    (Type: number, FromType: number, StartIndex: number, PageLength: number) => ({
      Type,
      FromType,
      StartIndex,
      PageLength,
    }),
  ),
  BSUserAttackLog: methodCallbackFirst(
    'BSUserAttackLog',
    (IsKilled: boolean, StartIndex: number, PageLength: number) => ({ IsKilled, StartIndex, PageLength }),
  ),
  BSUserDefenseLog: methodCallbackFirst(
    'BSUserDefenseLog',
    (IsKilled: boolean, StartIndex: number, PageLength: number) => ({ IsKilled, StartIndex, PageLength }),
  ),
  BSUserCollectLog: methodCallbackFirst('BSUserCollectLog', (StartIndex: number, PageLength: number) => ({
    StartIndex,
    PageLength,
  })),
};

export const DailyBonusClientWebHelper = {
  GetList: method('EventDailyBonusGetList'),
  Receive: method('EventDailyBonusReceive', (ID: number, Type: number) => ({ ID, Type }), { once: true }),
};

export const GoldenHoursClientWebHelper = {
  UserInfo: method('EventGoldenHoursUserInfo'),
  Receive: method('EventGoldenHoursReceive', undefined, { once: true }),
};

/** Switched off: the answers come at once and never from the server. */
export const DailyMissionClientWebHelper = {
  UserInfo: (callback: (reply: object) => void): void =>
    callback({ Result: 2, Code: 2, Message: 'No data', Data: null }),
  Receive: (_mission: unknown, callback: (reply: object) => void): void =>
    callback({ Result: 2, Code: 2, Message: 'Error', Data: { Status: 0 } }),
};

export const ReachLevelClientWebHelper = {
  UserInfo: method('EventReachLevelUserInfo'),
  Receive: method('EventReachLevelReceive', (Code: number | string) => ({ Code }), { once: true }),
};

export const VipClientWebHelper = {
  VipReceiveBonus: method('VipReceiveBonus', (LevelVip: number) => ({ LevelVip }), { once: true }),
  VipInfoUser: method('VipInfoUser'),
  VipDetail: method('VipDetail', (Vip: number) => ({ Vip })),
  JackpotInGame: method('VipJackPotGame', (GameId: number) => ({ GameId })),
  VipTopPointMonth: method('VipTopPointMonth', (Top: number) => ({ Top }), { timeout: 3000 }),
  VipBonusUserPrivate(): void {},
};

/** The awards of all events together. */
export const AllEventWebHelper = {
  UserInfo: method('ShowListAward'),
  Receive: method('EventAward', (LogId: number) => ({ LogId }), { once: true }),
};

export const ShopOnlineClientWebHelper = {
  GetInfo: method('GetItemPrice', (IsCheckEvent: boolean) => ({ IsCheckEvent })),
  History: method('ShopOnlineHistory'),
  BuyItem: method(
    'ItemHistoryInsert',
    (ItemID: number, Quantity: number, Type: number) => ({ ItemID, Quantity, Type }),
    { once: true },
  ),
};
