import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../core/AppInfo.ts';
import { lostCode } from '../core/utilities/loadCode.ts';
import { renewPageWhenFree } from './renewPageWhenFree.ts';
import type { PreLoader } from './PreLoader.ts';

const reload = vi.fn();
const kept = new Map<string, string>();
let screen = 'lobby';
let preLoader: { isMiniGameOpen: boolean; popUpController: { rewards: object[] } };

const pass = () => vi.advanceTimersByTimeAsync(1000);

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  vi.clearAllMocks();
  kept.clear();
  screen = 'lobby';
  vi.stubGlobal('location', { protocol: 'https:', href: 'https://example.org/', reload });
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => kept.get(key),
    setItem: (key: string, value: string) => kept.set(key, value),
  });
  vi.stubGlobal('document', { querySelector: () => null });
  vi.stubGlobal('fetch', async () => new Response());
  AppInfo.myInfo.userID = 1001;
  AppInfo.GameInfo.accpectTournament = false;
  AppInfo.gameSetting.reloadChangeLanguage = { isReload: true, isLoginFb: false, isLoginPlayNow: true, userId: 1001 };
  const screenController = {
    isLobby: () => screen === 'lobby',
    isLogin: () => screen === 'login',
    currentScreen: { interactiveChildren: true },
  };
  preLoader = Object.assign({ screenController }, { isMiniGameOpen: false, popUpController: { rewards: [] } });
  renewPageWhenFree(preLoader as unknown as PreLoader);
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('lost code brings a new page once, when the player comes back to the lobby', async () => {
  screen = 'slot';
  lostCode.tell('/slots.js');
  await pass();
  expect(reload).not.toHaveBeenCalled();
  screen = 'lobby';
  lostCode.check();
  await pass();
  expect(reload).toHaveBeenCalledOnce();
  // The same on the new page: the server lacks that code.
  lostCode.tell('/slots.js');
  await pass();
  expect(reload).toHaveBeenCalledOnce();
});

test.each([
  ['a mini game is open', () => (preLoader.isMiniGameOpen = true)],
  ['a portal dialog is open', () => vi.stubGlobal('document', { querySelector: () => ({}) })],
  ['rewards are still to be read', () => preLoader.popUpController.rewards.push({})],
  ['a tournament waits for the player', () => (AppInfo.GameInfo.accpectTournament = true)],
  ['the player would have to sign in again', () => (AppInfo.gameSetting.reloadChangeLanguage.isReload = false)],
  ['the server cannot be reached', () => vi.stubGlobal('fetch', () => Promise.reject(new TypeError()))],
  [
    'the network is back for an instant only',
    () => vi.stubGlobal('fetch', vi.fn().mockResolvedValueOnce(new Response()).mockRejectedValue(new TypeError())),
  ],
  [
    'the network has gone right after its answer',
    () =>
      vi.stubGlobal('fetch', async () => {
        vi.stubGlobal('navigator', { onLine: false });
        return new Response();
      }),
  ],
])('the page stays while %s', async (_name, arrange) => {
  arrange();
  lostCode.tell('/slots.js');
  await pass();
  expect(reload).not.toHaveBeenCalled();
});
