import { AppInfo } from '../core/AppInfo.ts';
import { loadDialogs } from './loadDialogs.ts';
import { page } from './page.ts';
import { pageText } from './pageText.ts';

/** For a request that the player waits for and that has failed. */
export function tellFailure(text = pageText('NotifiMess3')): void {
  loadDialogs()
    .then(({ notify }) => notify(text, pageText('ErrorTitle')))
    // The same bad line keeps them away.
    .catch(() => AppInfo.preLoader.popUpController.showPopupNotify(text));
  // Only the answer may have been lost, and the coins paid or spent: 0 asks for the balance.
  page.ClientHtmlGameHelper?.updateCoin(0);
}

/**
 * For a sign-in that the portal has accepted and the app hasn't heard out. The portal's cookie belongs to the new player
 * already, so whoever was signed in before would go on with that player's coins.
 */
export function tellLostSignIn(text?: string): void {
  if (AppInfo.myInfo.userID !== 0) AppInfo.logout();
  tellFailure(text);
}
