import { AppInfo } from '../../../../core/AppInfo.ts';
import type { GameReceivePort } from '../../../../core/ports/games.ts';
import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';

/** The shell's way in. What comes before the table exists is dropped: the game data after the join tells it all. */
export class BaccaratReceive implements GameReceivePort {
  handleMessage(command: string, content: CommandContent): void {
    AppInfo.game?.onMessage(command, content);
  }
}
