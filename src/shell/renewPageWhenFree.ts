import { AppInfo } from '../core/AppInfo.ts';
import { browserStore } from '../core/utilities/browserStore.ts';
import { lostCode } from '../core/utilities/loadCode.ts';
import { isPageThere } from '../core/utilities/reloadPage.ts';
import { hasNetwork, whenOnline } from '../core/utilities/whenOnline.ts';
import { isDialogOpen } from '../portal/loadDialogs.ts';
import type { PreLoader } from './PreLoader.ts';

/**
 * Chromium doesn't ask again for a piece of code that several parts share, once its download broke off. Only a new page
 * does, and that is loaded when it costs the player nothing.
 */
export function renewPageWhenFree(preLoader: PreLoader): void {
  let lost: string | undefined;
  lostCode.tell = (address) => {
    lost = address;
    lostCode.check();
  };
  lostCode.check = () => void (lost && renewFor(lost, preLoader));
}

async function renewFor(lost: string, preLoader: PreLoader): Promise<void> {
  // Once for each part: one that the server lacks would load the page for ever.
  const asked = browserStore('sessionStorage');
  if (!asked || asked.getItem(lost)) return;
  await whenOnline();
  // The network may have gone again since the page's answer.
  if (!(await isPageThere()) || !hasNetwork() || !isFree(preLoader)) return;
  asked.setItem(lost, 'asked for anew');
  location.reload();
}

function isFree({ screenController, popUpController, isMiniGameOpen }: PreLoader): boolean {
  if (!screenController.isLobby() && !screenController.isLogin()) return false;
  // A new page wouldn't know of the registration, nor of rewards that nobody has read.
  if (AppInfo.GameInfo.accpectTournament || popUpController.rewards.length > 0) return false;
  // The sign-in screen takes no taps while a sign-in is under way.
  if (!screenController.currentScreen?.interactiveChildren || isMiniGameOpen || isDialogOpen()) return false;
  return !document.activeElement?.matches('input, textarea') && isBackByItself();
}

/** Whether a new page would bring the player to the same place without a tap. */
function isBackByItself(): boolean {
  const { isReload, isLoginFb, isLoginPlayNow } = AppInfo.gameSetting.reloadChangeLanguage;
  return AppInfo.myInfo.userID === 0 || (isReload && (isLoginFb || isLoginPlayNow));
}
