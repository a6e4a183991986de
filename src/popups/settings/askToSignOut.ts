import { AppInfo } from '../../core/AppInfo.ts';
import type { PopUpControllerPort } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { pageText } from '../../portal/pageText.ts';

/** The portal signs the player out first: else the next start would sign in again by its cookie. */
export function askToSignOut(popUpController: PopUpControllerPort): void {
  popUpController.showPopupNotifyWithBtnAgreeAndDisagree(messageText('ConfirmLogoutMessage'), () => {
    popUpController.hideAllPopup();
    ClientWebHelper.Logout(
      () => AppInfo.logout(),
      () => popUpController.showPopupNotify(pageText('NotifiMess3')),
    );
  });
}
