import { expect, test, vi } from 'vitest';
import { AppInfo } from '../core/AppInfo.ts';
import { tellOtherTabs, watchOtherTabs } from './otherTabs.ts';

test('only another player who signs in in another tab ends the session of this one', () => {
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  // As a browser tells the other tabs.
  const setItem = (key: string, newValue: string): void =>
    void page.dispatchEvent(Object.assign(new Event('storage'), { key, newValue }));
  vi.stubGlobal('localStorage', { setItem });
  const logout = vi.fn();
  Object.assign(AppInfo, { logout });
  AppInfo.myInfo.userID = 1001;
  watchOtherTabs();

  setItem('settings', '1002');
  tellOtherTabs(1001);
  expect(logout).not.toHaveBeenCalled();
  tellOtherTabs(1002);
  expect(logout).toHaveBeenCalledOnce();
});
