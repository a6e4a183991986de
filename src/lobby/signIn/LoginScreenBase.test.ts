import { beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform, SocialSignIn } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { SignInRecord } from '../../portal/ClientInstantHelper.ts';
import type { ReplyCallback } from '../../portal/web/callApi.ts';
import { LoginScreenBase } from './LoginScreenBase.ts';

const connected: SocialSignIn = { status: 'connected', authResponse: { accessToken: 'token', userID: '77' } };
const social = { loginStatus: vi.fn(), login: vi.fn() };
usePlatform({ social, showSpinner: vi.fn(), hideSpinner: vi.fn() } as unknown as Platform);

const showError = vi.fn();
const addListDataCache = vi.fn();
class Login extends LoginScreenBase {
  protected override _showError = showError;
}

const Data = { userId: 1001 } as SignInRecord;
let Code = 1;
const answer = (callback: ReplyCallback<SignInRecord>, onEnd?: () => void): void => {
  callback({ Code, Message: 'Refused', Data });
  onEnd?.();
};
const playNow = vi.spyOn(ClientInstantHelper, 'PlayNow').mockImplementation(answer);
const provider = vi
  .spyOn(ClientInstantHelper, 'LoginOpenProviderMobile')
  .mockImplementation((_name, _token, _id, callback, onEnd) => answer(callback, onEnd));

beforeEach(() => {
  vi.clearAllMocks();
  Code = 1;
  AppInfo.myInfo.userID = 0;
  AppInfo.gameSetting.reloadChangeLanguage = { isReload: false, isLoginFb: false, isLoginPlayNow: false, userId: 0 };
  const [storageController, networkController] = [{ save: vi.fn() }, { isSigningInAgain: false }];
  AppInfo.preLoader = { addListDataCache, storageController, networkController } as unknown as PreLoaderPort;
  AppInfo.loginMaster = ({ userId }) => void (AppInfo.myInfo.userID = userId);
});

test('the next start signs in by the method used last', async () => {
  social.loginStatus.mockRejectedValue(new Error('no answer'));
  social.login.mockResolvedValueOnce(connected);
  const screen = new Login();
  screen.show();
  expect([playNow, provider].map((call) => call.mock.calls.length)).toEqual([0, 0]);
  screen.loginFB();
  await vi.waitFor(() => expect(AppInfo.gameSetting.reloadChangeLanguage.isLoginFb).toBe(true));
  screen.loginPlayNow();
  expect(AppInfo.gameSetting.reloadChangeLanguage).toEqual({
    isReload: true,
    isLoginFb: false,
    isLoginPlayNow: true,
    userId: 1001,
  });
  new Login().show();
  expect(playNow).toHaveBeenCalledTimes(2);
  expect(provider).toHaveBeenCalledTimes(1);
});

test('a refusal is shown and leaves nothing behind', () => {
  Code = 0;
  new Login().loginPlayNow();
  expect(showError).toHaveBeenLastCalledWith('Refused');
  expect(AppInfo.gameSetting.reloadChangeLanguage.isReload).toBe(false);
  expect(addListDataCache).toHaveBeenCalledWith(undefined, false, true);
});
