import { AppInfo } from '../../../core/AppInfo.ts';
import type { CompoNotifyGame } from './CompoNotifyGame.ts';

/** Takes the notices that wait to the bar of the screen that is shown; the lobby and the table list have their own. */
export function showNotices(barOfGames: () => CompoNotifyGame): void {
  const { GameInfo, preLoader } = AppInfo;
  if (preLoader.screenController.isLobby()) {
    handToLobby();
    return;
  }
  if (preLoader.screenController.isBettingLobby()) {
    for (const { message, repeat } of GameInfo.messNotify.splice(0)) {
      preLoader.screenController.bettingLobbyScreen?.showBroadCast(message, repeat);
    }
    return;
  }
  const bar = barOfGames();
  const [first] = GameInfo.messNotify;
  if (!first || bar.currentMessageConfig) return;
  bar._onUpdateMess();
  bar.show(first);
}

/** What was said about a game is of no interest outside of it. */
export function handToLobby(): void {
  const { GameInfo, preLoader } = AppInfo;
  const waiting = GameInfo.messNotify.splice(0);
  for (const notice of waiting) {
    if (!notice.isGameMessage) preLoader.screenController.lobbyScreen.showBroadCast(notice);
  }
}
