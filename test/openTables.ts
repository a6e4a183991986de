import { AppInfo } from '../src/core/AppInfo.ts';
import type { GameSceneClass } from '../src/core/ports/games.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { KingHandleController } from '../src/net/game/KingHandleController.ts';
import { gamePackages } from '../src/net/launcher/gamePackages.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { RoomManager } from '../src/net/rooms/RoomManager.ts';
import { registerGames } from '../src/shell/gameTable.ts';
import { tableArray, userArray } from './tableArray.ts';

/** Shows the waiting room of a game whose server has a list of tables. No game of the portal has one. */
export async function openTables(player: number): Promise<void> {
  registerGames({ TIEN_LEN_KHMER: async () => ({ Game: class {} as GameSceneClass }) });
  await gamePackages.get(GameId.TIEN_LEN_KHMER)!();
  Object.assign(PreLoaderConfig, { GameID: GameId.TIEN_LEN_KHMER, MoneyTextDefault: '100,100;2000,2.000;9000,9.000' });
  const tables = [tableArray(2, 0, 100), tableArray(3, 2, 500), tableArray(4, 4, 2000), tableArray(5, 1, 30, true)];
  for (const table of tables) RoomManager.fromJSON(table);
  const waitingRoom = RoomManager.fromJSON([1, 'Waiting room', 'default', false, false, false, 1, 9, []]);
  KingHandleController.onJoinRoom(waitingRoom, [userArray(player, 'me', 1000), userArray(7, 'Sokha', 300)]);
  Object.assign(AppInfo, { getMaxBet: () => 5000 });
}
