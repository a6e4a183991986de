import { beforeEach, expect, test, vi } from 'vitest';
import { usePlatform } from '../../platform/Platform.ts';
import type { PhoneCall, Platform } from '../../platform/Platform.ts';
import { DatabaseController } from './DatabaseController.ts';

let saved: unknown[];
const calls = vi.fn<PhoneCall>((_service, action, _parameters, answer) =>
  answer?.(action === 'get_all_user' ? saved : 'OK'),
);

beforeEach(() => {
  calls.mockClear();
  const reverse = (text: string): string => text.split('').toReversed().join('');
  const keyStore = {
    seal: async (text: string) => `${reverse(text)}.`,
    open: async (text: string) => {
      if (!text.endsWith('.')) throw new Error('altered');
      return reverse(text.slice(0, -1));
    },
  };
  usePlatform({ call: calls, keyStore } as unknown as Platform);
});

/** As earlier versions of the app stored a password. */
function packed(accountName: string, password: string): string {
  const bytes = accountName + (accountName.length % 2 ? 'false' : 'true') + password.padEnd(64, '\0');
  const units = Array.from(
    { length: bytes.length / 2 },
    (_, i) => bytes.charCodeAt(2 * i) | (bytes.charCodeAt(2 * i + 1) << 8),
  );
  return String.fromCharCode(...units);
}

test('an account is saved without its readable password, and the password comes back', async () => {
  const accounts = new DatabaseController();
  await accounts.addAccount(7, 'sokha', 'Sokha', 'a.png', 'secret');
  const [, action, parameters] = calls.mock.calls[0] ?? [];
  expect(action).toBe('save_account_user');
  expect(parameters).toEqual([
    7,
    'sokha',
    'Sokha',
    'a.png',
    expect.not.stringContaining('secret'),
    expect.stringMatching(/^\d+$/),
  ]);
  const sealed = String(parameters?.[4]);
  expect(await accounts.parsePassDB('sokha', sealed)).toBe('secret');
  expect(await accounts.parsePassDB('sokha', `${sealed}x`)).toBe('');
});

test.each(['abc', 'ab'])(
  'the password of an earlier version is read for %s, and encrypted at once',
  async (nickName) => {
    saved = [{ userId: 7, nickName, password: packed(nickName, 'secret') }];
    const accounts = new DatabaseController();
    const [account] = await accounts.getListUsers();
    expect(await accounts.parsePassDB(nickName, account?.password ?? '')).toBe('secret');
    expect(calls).toHaveBeenCalledWith(
      'SQLitePlugin',
      'update_pass_user',
      [7, account?.password],
      expect.anything(),
      expect.anything(),
    );
  },
);
