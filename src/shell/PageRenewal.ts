import { AppInfo } from '../core/AppInfo.ts';
import { browserStore } from '../core/utilities/browserStore.ts';
import { lostCode } from '../core/utilities/loadCode.ts';
import { isPageThere } from '../core/utilities/reloadPage.ts';
import { whenOnline } from '../core/utilities/whenOnline.ts';
import { isDialogOpen } from '../portal/loadDialogs.ts';
import type { PreLoader } from './PreLoader.ts';

/**
 * Chromium doesn't ask again for a piece of code that several parts share, once its download broke off. Only a new page
 * does, and that is loaded when it costs the player nothing.
 */
export class PageRenewal {
  private _lost?: string;

  constructor(private readonly _preLoader: PreLoader) {
    lostCode.tell = (address) => {
      this._lost = address;
      void this.check();
    };
  }

  /** For whenever the player comes to the sign-in screen or to the lobby. */
  async check(): Promise<void> {
    // Once for each part: one that the server lacks would load the page for ever.
    const asked = browserStore('sessionStorage');
    if (!this._lost || !asked || asked.getItem(this._lost)) return;
    await whenOnline();
    if (!(await isPageThere()) || !this._isFree()) return;
    asked.setItem(this._lost, 'asked for anew');
    location.reload();
  }

  private _isFree(): boolean {
    const { screenController, isMiniGameOpen } = this._preLoader;
    if (!screenController.isLobby() && !screenController.isLogin()) return false;
    // A new page wouldn't know of the registration.
    if (AppInfo.GameInfo.accpectTournament) return false;
    // The sign-in screen takes no taps while a sign-in is under way.
    if (!screenController.currentScreen?.interactiveChildren || isMiniGameOpen || isDialogOpen()) return false;
    return !document.activeElement?.matches('input, textarea') && isBackByItself();
  }
}

/** Whether a new page would bring the player to the same place without a tap. */
function isBackByItself(): boolean {
  const { isReload, isLoginFb, isLoginPlayNow } = AppInfo.gameSetting.reloadChangeLanguage;
  return AppInfo.myInfo.userID === 0 || (isReload && (isLoginFb || isLoginPlayNow));
}
