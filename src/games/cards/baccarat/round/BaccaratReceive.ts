import { AppInfo } from '../../../../core/AppInfo.ts';
import type { GameReceivePort } from '../../../../core/ports/games.ts';
import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';

/** Takes the server's messages from the shell. */
export class BaccaratReceive implements GameReceivePort {
  handleMessage(command: string, content: CommandContent): void {
    AppInfo.game?.receiveManager.onMessage(command, content);
  }

  onConnected(): void {
    if (AppInfo.game) AppInfo.game.handledManager.isComingBack = true;
  }
}
