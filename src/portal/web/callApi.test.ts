import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { BrowserPlatform } from '../../platform/BrowserPlatform.ts';
import { usePlatform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../ClientInstantHelper.ts';
import { forgetPlayer } from '../forgetPlayer.ts';
import { formCredentials } from '../formCredentials.ts';
import { page, resetPageValues } from '../page.ts';
import type { PageBridge } from '../PageBridge.ts';
import { tellFailure } from '../tellFailure.ts';
import { callApi, readReply } from './callApi.ts';
import type { ApiRequest } from './createApiRequest.ts';
import type { ApiHooks, ApiReply } from './callApi.ts';
import { forgetOrders } from './orderOnce.ts';
import { parseReply, send } from './send.ts';

vi.mock('../tellFailure.ts', () => ({ tellFailure: vi.fn() }));

const requests: { input: Record<string, unknown>; order: string | null; headers?: HeadersInit }[] = [];
let answer: () => Response;

beforeEach(() => {
  resetPageValues();
  forgetOrders();
  requests.length = 0;
  answer = () => Response.json({ Code: 1, Message: '', Data: 7 });
  vi.stubGlobal('fetch', (_address: string, { body, headers }: RequestInit) => {
    const form = body as URLSearchParams;
    requests.push({ input: JSON.parse(form.get('input') ?? '') as object as never, order: form.get('Order'), headers });
    return Promise.resolve(answer());
  });
});
afterEach(() => vi.unstubAllGlobals());

const ended = (hooks: ApiHooks<unknown> = {}, request: ApiRequest = { MethodName: 'GetListGame' }): Promise<void> =>
  new Promise((onEnd) => callApi(request, { ...hooks, onEnd }));

test('each request carries the user, the device and the language', async () => {
  await ended({}, { MethodName: 'GetFish', UserID: 5, Data: { UserID: 5 } });
  AppInfo.gameSetting.language = { key: 'th' } as LanguageOption;
  AppInfo.MyInfo.userID = 1001;
  await ended({}, { MethodName: 'GetFlashVar', Data: 'ban-ca' });

  expect(requests[0]?.input).toMatchObject({
    UserID: 0,
    PlatformId: 3,
    AppVersion: '0',
    Country: 'km',
    Data: { UserID: 5 },
  });
  expect(Object.keys(requests[0]!.input)).not.toEqual(expect.arrayContaining(['Lang', 'HardwareID']));
  expect(requests[1]?.input).toMatchObject({ UserID: 1001, Lang: 'th', Data: 'ban-ca' });
});

test('a refusal arrives as a reply, a failed request does not, and the end hook always runs', async () => {
  const bridge = { showSpinner: vi.fn(), hideSpinner: vi.fn() };
  page.ClientHtmlGameHelper = bridge as unknown as PageBridge;
  const onReply = vi.fn();
  const onFail = vi.fn();
  const refusal = { Code: '0', Message: 'no' };
  const answers = [
    ...[200, 401, 422].map((status) => Response.json(refusal, { status })),
    ...[429, 503].map((status) => Response.json(refusal, { status })),
    Response.json({ message: 'Not found' }, { status: 404 }),
    new Response('<html>'),
    Response.json(null),
  ];
  for (const one of answers) {
    answer = () => one;
    await ended({ busy: true, onReply, onFail });
  }

  expect(onReply.mock.calls).toEqual(Array(3).fill([{ Code: 0, Message: 'no' }]));
  expect(onFail).toHaveBeenCalledTimes(5);
  expect(tellFailure).not.toHaveBeenCalled();
  expect(bridge.showSpinner).toHaveBeenCalledTimes(8);
  expect(bridge.hideSpinner).toHaveBeenCalledTimes(8);
});

test('a refusal without a text gets one, or its notice would be empty', () => {
  page.Language = { NotifiMess3: 'It went wrong' };
  expect(readReply('GetSocketKey', { Code: 0 } as ApiReply).Message).toBe('It went wrong');
});

test('who has waited for a request that fails is told, unless its own form does so', async () => {
  page.ClientHtmlGameHelper = { showSpinner() {}, hideSpinner() {} } as unknown as PageBridge;
  answer = () => new Response('down', { status: 500 });
  vi.mocked(tellFailure).mockClear();
  await ended();
  await ended({ busy: true, onFail() {} });
  expect(tellFailure).not.toHaveBeenCalled();
  await ended({ busy: true });
  expect(tellFailure).toHaveBeenCalledOnce();
});

test('what a screen shows is asked for again when the answer is lost, but not for the next player', async () => {
  vi.useFakeTimers();
  answer = () => new Response('down', { status: 500 });
  AppInfo.myInfo.userID = 1;
  callApi({ MethodName: 'NoReadMessageCount', Data: {} });
  await vi.advanceTimersByTimeAsync(6000);
  AppInfo.myInfo.userID = 2;
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  expect(requests).toHaveLength(2);
});

test('a request that is never answered fails after 30 seconds, a payment after two minutes, and neither is busy for longer than 30 seconds', async () => {
  const hideSpinner = vi.fn();
  page.ClientHtmlGameHelper = { showSpinner() {}, hideSpinner } as unknown as PageBridge;
  const clock = new AbortController();
  const timeout = vi.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(clock.signal);
  const silence = (_address: string, { signal }: RequestInit) =>
    new Promise((_resolve, reject) => signal?.addEventListener('abort', reject));
  vi.stubGlobal('fetch', silence);
  const onFail = vi.fn();

  const end = ended({ busy: true, onFail });
  expect(timeout).toHaveBeenCalledWith(30_000);
  clock.abort();
  await end;
  expect([onFail.mock.calls.length, hideSpinner.mock.calls.length]).toEqual([1, 1]);
  vi.useFakeTimers();
  ClientInstantHelper.PurchaseCardMobile('1', '2', 3, '4', 5, vi.fn());
  expect(timeout).toHaveBeenLastCalledWith(120_000);
  vi.advanceTimersByTime(30_000);
  vi.useRealTimers();
  expect(hideSpinner).toHaveBeenCalledTimes(2);
});

test('the token of a purchase always travels in a header, in the arguments on Android only', async () => {
  const buy = (platform: string): Promise<void> => {
    usePlatform(Object.assign(new BrowserPlatform(), { device: { platform } }));
    return new Promise((onEnd) => ClientInstantHelper.PurchaseIapInstant('coins', 'token', {}, 'app', vi.fn(), onEnd));
  };
  await buy('Android');
  await buy('iOS');

  expect(requests.map(({ headers }) => headers)).toEqual([{ TokenIAP: 'token' }, { TokenIAP: 'token' }]);
  expect(requests.map(({ input }) => (input['Data'] as Record<string, string>)['TokenIAP'])).toEqual(['token', '']);
});

test('what spends runs once at a time, and keeps its number until the portal has answered', async () => {
  const updateCoin = vi.fn();
  page.ClientHtmlGameHelper = { showSpinner() {}, hideSpinner() {}, updateCoin } as unknown as PageBridge;
  const time = vi.spyOn(Date, 'now');
  const buy = (): Promise<void> => ended({ once: true }, { MethodName: 'BuySpin', Data: { Turn: 5 } });
  const lost = new Response('down', { status: 502 });
  const sent: [at: number, reply?: Response][] = [
    [1, lost],
    [2, lost],
    [3],
    [4],
    [5, lost],
    [600_000],
    // The clock was set back, and stands still.
    [4],
    [4],
  ];
  for (const [at, reply] of sent) {
    time.mockReturnValue(at);
    answer = () => reply ?? Response.json({ Code: 1, Message: '', Data: null });
    const end = buy();
    void buy();
    await end;
    await new Promise(setImmediate);
  }
  const orders = requests.map(({ order }) => order);
  expect(orders.map((order) => orders.indexOf(order))).toEqual([0, 0, 0, 3, 4, 5, 6, 7]);
  // The repeated answer may hold an old balance.
  expect(updateCoin).toHaveBeenCalledExactlyOnceWith(0);
  time.mockRestore();
});

test('orders of the same moment have different numbers', async () => {
  vi.spyOn(Date, 'now').mockReturnValue(7);
  await Promise.all([5, 10].map((Turn) => ended({ once: true }, { MethodName: 'BuySpin', Data: { Turn } })));
  vi.mocked(Date.now).mockRestore();
  expect(new Set(requests.map(({ order }) => order)).size).toBe(2);
});

test('the next order is a new one, also when a page could not show the answer to the last', async () => {
  const onReply = (): void => {
    throw new Error('the page lacks an element');
  };
  for (let i = 0; i < 2; i++) {
    const body = new URLSearchParams({ input: '{}' });
    await expect(send('/DoiThuong/Exchange', { body }, parseReply, { once: true, onReply })).rejects.toThrow('element');
  }
  expect(new Set(requests.map(({ order }) => order)).size).toBe(2);
});

test('a balance that a portal sends under another name is missed once, and never taken for 0', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const reply = { Code: 1, Message: '', Data: { UserId: '1001', DisplayName: 'Dara', Gold: 5000 } };
  const players = [1, 2].map(() => readReply('LoadFullInfoUser', reply).Data as Record<string, unknown>);
  expect(players[1]).toMatchObject({ UserId: 1001, Gold: 5000, Coin: undefined });
  expect(warn.mock.calls).toEqual([['Missing: LoadFullInfoUser.Coin']]);
  warn.mockRestore();
});

test('after a sign-out the page keeps no typed password, no open order and no profile', async () => {
  const order = (): Promise<void> =>
    send('/DoiThuong/Exchange', { body: new URLSearchParams({ input: '{}' }) }, parseReply, { once: true });
  answer = () => Response.error();
  vi.spyOn(console, 'warn').mockReturnValue();
  for (let i = 0; i < 2; i++) await order();
  formCredentials.keep({ userName: 'dara', password: 'secret' });
  Object.assign(page, {
    VQ_CONFIG: { Code: 1 },
    IS_UPDATE_PROFILE: false,
    TypeShowPopupLogin: 'event',
    CURRENT_SAO: 7,
  });
  forgetPlayer();
  await order();
  const orders = requests.map((request) => request.order);
  expect(orders[1]).toBe(orders[0]);
  expect(orders[2]).not.toBe(orders[0]);
  expect(formCredentials.take()).toBeUndefined();
  const { VQ_CONFIG, IS_UPDATE_PROFILE, TypeShowPopupLogin, CURRENT_SAO } = page;
  expect([VQ_CONFIG, IS_UPDATE_PROFILE, TypeShowPopupLogin, CURRENT_SAO]).toEqual([undefined, true, '', 0]);
});
