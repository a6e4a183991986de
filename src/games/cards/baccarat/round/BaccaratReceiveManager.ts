import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';
import { BaccaratWireKeys as Key, readEndMatch, readGameData } from '../../../../net/protocol/baccarat.ts';
import { withNumbers } from '../../../../net/protocol/readers.ts';
import { RequestKeys } from '../../../../net/protocol/RequestKeys.ts';
import { game } from '../game.ts';
import { BaccaratMessageDispatcherBase } from './BaccaratMessageDispatcherBase.ts';

class GameDataHandler {
  handleMessage(data: CommandContent): void {
    const { minBet, maxBet, rates, betTime, md5, bets } = readGameData(data);
    const [pastResults, matchId] = [data[Key.LIST_RESULT_MATCH], data[Key.MATCH_ID]];
    game().handledManager.gameData(minBet, maxBet, rates, pastResults, betTime, md5, matchId, bets);
  }
}

class EndMatchHandler {
  handleMessage(data: CommandContent): void {
    game().handledManager.updateUserInfo(readEndMatch(data));
  }
}

class MoveHandler {
  handleMessage(move: CommandContent): void {
    game().playMove(move);
  }
}

/** Reads the game server's messages and calls the round handler. */
export class BaccaratReceiveManager extends BaccaratMessageDispatcherBase {
  constructor() {
    super();
    this.listClasses.set(RequestKeys.GAME_DATA, GameDataHandler);
    this.listClasses.set(RequestKeys.END_MATCH, EndMatchHandler);
    this.listClasses.set(RequestKeys.GAME, MoveHandler);
  }

  onMessage(command: string, content: CommandContent): void {
    game().handledManager.starts.onMessage();
    this.handleMessage({ command, content: withNumbers(content) });
  }
}
