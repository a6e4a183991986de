import { AppInfo } from '../core/AppInfo.ts';
import { browserStore, keepInBrowser } from '../core/utilities/browserStore.ts';

const KEY = 'signedInPlayer';
/** What this tab has told the others: the player and the moment, as the same player may sign in in another tab too. */
let told = '';

/**
 * The tabs of a browser share the portal's cookie. After a sign-in in one of them, the pages in the others would spend
 * the new player's coins, so whoever plays there is signed out.
 */
export function watchOtherTabs(): void {
  window.addEventListener('storage', ({ key, newValue }) => {
    const { userID } = AppInfo.myInfo;
    if (key === KEY && newValue !== null && userID !== 0 && Number.parseInt(newValue) !== userID) AppInfo.logout();
  });
}

export function tellOtherTabs(userId: number): void {
  told = `${userId} ${Date.now()}`;
  keepInBrowser(KEY, told);
}

/** Whether the portal's cookie still comes from this tab. */
export const hasOwnCookie = (): boolean => browserStore('localStorage')?.getItem(KEY) === told;
