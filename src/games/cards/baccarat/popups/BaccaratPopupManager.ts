import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { PopupManager } from '../../../../popups/panels/PopupManager.ts';
import type { PanelEntry } from '../../../../popups/panels/PopupManager.ts';
import { BaccaratUserInfoPopup } from './BaccaratUserInfoPopup.ts';
import { BaccaratUsersOnlinePopup } from './BaccaratUsersOnlinePopup.ts';
import { BaccaratExitPopup, BaccaratRechargePopup } from './questions.ts';

export class BaccaratPopupManager extends PopupManager {
  static readonly Popup_UserOnline: PanelEntry = { name: 'UserOnline', main: BaccaratUsersOnlinePopup };
  static readonly Popup_UserInfoBaccarat: PanelEntry = { name: 'UserInfoBaccarat', main: BaccaratUserInfoPopup };
  static readonly Popup_Exit: PanelEntry = { name: 'Exit', main: BaccaratExitPopup };
  static readonly Popup_Recharge: PanelEntry = { name: 'Recharge', main: BaccaratRechargePopup };

  showPopupBaccaratUserOnline(): void {
    this.showPopup(BaccaratPopupManager.Popup_UserOnline);
  }

  showPopupBaccaratExit(): void {
    this.showPopup(BaccaratPopupManager.Popup_Exit);
  }

  showUserBaccarat(user: RoomUser): void {
    this.showPopup(BaccaratPopupManager.Popup_UserInfoBaccarat, { data: user });
  }

  showPopupBaccaratRecharge(): void {
    this.showPopup(BaccaratPopupManager.Popup_Recharge);
  }
}
