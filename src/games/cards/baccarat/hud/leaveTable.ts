import { AppInfo } from '../../../../core/AppInfo.ts';
import { game, settings } from '../game.ts';

/** What both back buttons do. */
export function leaveTable(): void {
  if (settings().ConfirmBackLobby) game().popupManager.showPopupBaccaratExit();
  else AppInfo.preLoader.screenController.showLobbyScreen();
}
