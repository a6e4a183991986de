import { AppInfo } from '../../../core/AppInfo.ts';
import type { CompoNotifyGame } from './CompoNotifyGame.ts';

/** Moves the waiting notices to the bar of the current screen; the lobby and the table list have their own. */
export function showNotices(barOfGames: () => CompoNotifyGame): void {
  const { GameInfo, preLoader } = AppInfo;
  if (preLoader.screenController.isLobby()) return handToLobby();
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

/** Drops a game's notices outside of that game. */
export function handToLobby(): void {
  const { GameInfo, preLoader } = AppInfo;
  const waiting = GameInfo.messNotify.splice(0);
  for (const notice of waiting) {
    if (!notice.isGameMessage) preLoader.screenController.lobbyScreen.showBroadCast(notice);
  }
}
