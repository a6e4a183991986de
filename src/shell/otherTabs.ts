import { AppInfo } from '../core/AppInfo.ts';
import { keepInBrowser } from '../core/utilities/browserStore.ts';

const KEY = 'signedInPlayer';

/**
 * The tabs of a browser share the portal's cookie. After a sign-in in one of them, the pages in the others would spend
 * the new player's coins, so whoever plays there is signed out.
 */
export function watchOtherTabs(): void {
  window.addEventListener('storage', ({ key, newValue }) => {
    const { userID } = AppInfo.myInfo;
    if (key === KEY && newValue !== null && userID !== 0 && newValue !== String(userID)) AppInfo.logout();
  });
}

export const tellOtherTabs = (userId: number): void => keepInBrowser(KEY, String(userId));
