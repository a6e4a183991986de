import { AppInfo } from '../core/AppInfo.ts';
import { loadDialogs } from './loadDialogs.ts';
import { page } from './page.ts';
import { pageText } from './pageText.ts';

/** For a request that the player waits for and that has failed. */
export function tellFailure(): void {
  const text = pageText('NotifiMess3');
  loadDialogs()
    .then(({ notify }) => notify(text, pageText('ErrorTitle')))
    // The same bad line keeps them away.
    .catch(() => AppInfo.preLoader.popUpController.showPopupNotify(text));
  // Only the answer may have been lost, and the coins paid or spent: 0 asks for the balance.
  page.ClientHtmlGameHelper?.updateCoin(0);
}
