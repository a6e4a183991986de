import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../core/AppInfo.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { ClientHelper } from './ClientHelper.ts';
import { ClientInstantHelper } from './ClientInstantHelper.ts';
import { ItemUserClientWebHelper } from './features/ItemUserClientWebHelper.ts';
import { UserInfoClientWebHelper } from './features/UserInfoClientWebHelper.ts';
import { getParameterByName } from './getParameterByName.ts';
import { loadDialogs, useDialogs } from './loadDialogs.ts';
import { LuckySpinWebHelper } from './LuckySpinWebHelper.ts';
import { page, resetPageValues } from './page.ts';
import type { PageBridge } from './PageBridge.ts';
import type { ApiReply, ReplyCallback } from './web/callApi.ts';
import { WebHelperCalls } from './web/WebHelperCalls.ts';
import { WebAPIController } from './WebAPIController.ts';

const replies = new Map<string, unknown>();
const asked: string[] = [];

beforeEach(() => {
  resetPageValues();
  asked.length = 0;
  vi.stubGlobal('fetch', (_address: string, { body }: RequestInit) => {
    const { MethodName } = JSON.parse((body as URLSearchParams).get('input') ?? '') as { MethodName: string };
    asked.push(MethodName);
    return Promise.resolve(Response.json(replies.get(MethodName) ?? { Code: 0, Message: 'refused' }));
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const settle = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 5));

test('the profile keeps the wheel of an earlier reply, and a sign-out forgets it', async () => {
  const wheel = { Code: 1, Message: '' };
  replies.set('LoadInfoUser', { Code: 1, Data: { VQConfig: wheel, IsUpdateProfile: false } });
  WebHelperCalls.getProfile(vi.fn());
  await settle();
  expect(page).toMatchObject({ VQ_CONFIG: wheel, IS_UPDATE_PROFILE: false });

  replies.set('LoadInfoUser', { Code: 1, Data: {} });
  WebHelperCalls.getProfile(vi.fn());
  await settle();
  expect(page).toMatchObject({ VQ_CONFIG: wheel, IS_UPDATE_PROFILE: true });

  WebHelperCalls.Logout(vi.fn());
  await settle();
  expect(page.VQ_CONFIG).toBeUndefined();
});

test('a player and the bag are known from a portal that leaves fields out, adds some or sends numbers as texts', async () => {
  const Data = { DisplayName: 'Sokha', Coin: '5000', Avatar: null, Vip: { Level: null, Name: 'VIP 2' }, Stars: 7 };
  replies.set('LoadFullInfoUser', { Code: 1, Data });
  const onReply = vi.fn<ReplyCallback>();
  UserInfoClientWebHelper.LoadInfo(onReply);
  await settle();
  expect(onReply.mock.lastCall?.[0].Data).toEqual({
    DisplayName: 'Sokha',
    Coin: 5000,
    Vip: { Level: 0, Name: 'VIP 2' },
    Stars: 7,
  });

  replies.set('ItemUserGetInfo', { Code: 1, Data: [{ ID: '13', Type: '17', Name: 'Brick', Quantity: '5' }] });
  ItemUserClientWebHelper.GetInfo(onReply);
  await settle();
  expect(onReply.mock.lastCall?.[0].Data).toMatchObject([{ ID: 13, Type: 17, Quantity: 5, ItemLevel: 1 }]);
});

test('a new password is sent once while its answer is on the way, or the second answer says that the old one is wrong', async () => {
  const change = (): void => UserInfoClientWebHelper.UpdatePass('123456', '654321', vi.fn());
  change();
  change();
  expect(asked).toEqual(['UpdateInfoChangePassord']);
  await settle();
});

test('a paid purchase is a success also when the portal sends no balance with it', async () => {
  const onReply = vi.fn<ReplyCallback>();
  for (const Data of [null, { GoldReal: 'much' }, { GoldReal: 5000 }]) {
    replies.set('PurchaseIapInstant', { Code: 1, Data });
    ClientInstantHelper.PurchaseIapInstant('coins_1', 'token', {}, undefined, onReply);
    await settle();
  }
  expect(onReply.mock.calls.map(([{ Data }]) => Data)).toEqual([{}, {}, { GoldReal: 5000 }]);
});

test('the lobby takes a balance from the portal, never the data of a refusal', async () => {
  const updateCoin = vi.fn();
  page.ClientHtmlGameHelper = { updateCoin, hideSpinner: vi.fn() } as unknown as PageBridge;
  for (const reply of [
    { Code: 1, Data: 500 },
    { Code: 0, Message: 'closed', Data: null },
  ]) {
    replies.set('EventBonusInHall', reply);
    WebHelperCalls.getEventLobby();
    await settle();
  }
  expect(updateCoin.mock.calls).toEqual([[500]]);
});

test('a won prize opens its page when the wheel has come to rest, one not collected at once', async () => {
  const showPrize = vi.spyOn(LuckySpinWebHelper, 'showPopupVQMMWithDraw').mockImplementation(() => undefined);
  const callback = vi.fn();
  const prize = { IsWin: true, AwardType: 2, LogUserPlayGameId: 9, WinItemID: 4 };

  // Some portals write numbers as text.
  replies.set('Spin', { Code: 1, Data: { ...prize, AwardType: '2', WinItemID: '4' } });
  vi.useFakeTimers();
  LuckySpinWebHelper.spin(callback, 1, 2);
  await vi.advanceTimersByTimeAsync(6999);
  expect(callback).toHaveBeenCalledWith(expect.objectContaining(prize));
  expect(showPrize).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(showPrize).toHaveBeenCalledExactlyOnceWith(9, 4);

  replies.set('Spin', { Code: 5, Message: 'collect it first', Data: prize });
  LuckySpinWebHelper.spin(callback, 1, 2);
  await vi.advanceTimersByTimeAsync(1);
  expect(showPrize).toHaveBeenCalledTimes(2);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('a purchase of turns shows that it is under way', async () => {
  const bridge = { showSpinner: vi.fn(), hideSpinner: vi.fn() };
  page.ClientHtmlGameHelper = bridge as unknown as PageBridge;
  LuckySpinWebHelper.buySpin(vi.fn(), { turn: 5 });
  expect(bridge.showSpinner).toHaveBeenCalledOnce();
  await settle();
  expect(bridge.hideSpinner).toHaveBeenCalledOnce();
});

test.each([
  [{ Code: 1, Data: 0 }, 'callback', 'callback'],
  [{ Code: 1, Data: '' }, 'callback', 'Nothing here'],
  [{ Code: 1, Data: null }, 'Nothing here', 'Nothing here'],
  [{ Code: 3, Message: 'closed', Data: null }, 'closed', 'closed'],
] as [ApiReply, string, string][])('the canvas gets %j as %s, or %s where data is needed', (reply, plain, strict) => {
  const heard: string[] = [];
  AppInfo.preLoader = { popUpController: { showPopupNotify: (text: string) => heard.push(text) } } as never;
  PreLoaderConfig.MessagesConfig = { NoData: 'Nothing here' };
  const callback = (): void => void heard.push('callback');
  WebAPIController.callAPIComplete(callback, true, reply);
  WebAPIController.callAPICompleteWithError(callback, undefined, reply);
  expect(heard).toEqual([plain, strict]);
});

test('pictures that are none, or too large, are refused without a request', () => {
  const codes: number[] = [];
  const report = ({ code }: { code: number }): void => void codes.push(code);
  const largest = (5 * 1_048_576 * 4) / 3;
  ClientHelper.UploadUserAvatar('data:text/plain,x', 1, report);
  ClientHelper.UploadUserAvatar('data:image/png;'.padEnd(Math.ceil(largest) + 1, 'x'), 1, report);
  expect(codes).toEqual([-1, -2]);
  expect(asked).toEqual([]);
});

test.each([
  ['a=1+2%20x', 'a', '1 2 x'],
  ['b&a', 'a', ''],
  ['list[0]=x', 'list[0]', 'x'],
  ['ab=1', 'a', null],
  ['a=100%', 'a', '100%'],
])('the address ?%s has %s as %j', (query, name, value) => {
  expect(getParameterByName(name, `http://host/?${query}`)).toBe(value);
});

test('dialogs whose download broke off are loaded by the next one that opens', async () => {
  useDialogs(vi.fn().mockRejectedValueOnce(new Error('a dead spot')).mockResolvedValue({}));
  await expect(loadDialogs()).rejects.toThrow('a dead spot');
  await expect(loadDialogs()).resolves.toEqual({});
});
