import { AppInfo } from '../../../../core/AppInfo.ts';
import type { GameReceivePort } from '../../../../core/ports/games.ts';
import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';

/** The entry point for the shell. */
export class BaccaratReceive implements GameReceivePort {
  private readonly _early: [command: string, content: CommandContent][] = [];

  handleMessage(command: string, content: CommandContent): void {
    if (AppInfo.game) AppInfo.game.receiveManager.onMessage(command, content);
    else this._early.push([command, content]);
  }

  onConnected(): void {
    if (AppInfo.game) AppInfo.game.handledManager.isComingBack = true;
  }

  /** Handles what came while there was no table. */
  onSceneReady(): void {
    for (const [command, content] of this._early.splice(0)) this.handleMessage(command, content);
  }
}
