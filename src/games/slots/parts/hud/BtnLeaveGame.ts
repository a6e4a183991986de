import { AppInfo } from '../../../../core/AppInfo.ts';
import { SlotButton } from '../../framework/bar/SlotButton.ts';

/** Asks to leave for the lobby. */
export class BtnLeaveGame extends SlotButton {
  protected act(): void {
    AppInfo.onRequestBackToLobby();
  }
}
