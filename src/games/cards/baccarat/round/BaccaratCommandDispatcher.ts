import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';
import { BaccaratCommand, BaccaratWireKeys as Key } from '../../../../net/protocol/baccarat.ts';
import type { BaccaratMoves } from '../../../../net/protocol/baccarat.ts';
import { JSONKeys } from '../../../../net/protocol/JSONKeys.ts';
import { game } from '../game.ts';
import { BaccaratMessageDispatcherBase } from './BaccaratMessageDispatcherBase.ts';
import { BadMessage, readBetType, readHand, readNumber, readText, readWinners } from './read.ts';
import type { Unchecked } from './read.ts';
import type { RoundResult } from './records.ts';

type Move<Name extends keyof typeof BaccaratCommand> = Unchecked<BaccaratMoves[(typeof BaccaratCommand)[Name]]>;

class BaccaratStartGameHandler {
  handleMessage(move: Move<'START_GAME'>): void {
    game().handledManager.onStartGame(readText(move[JSONKeys.MD5R]), readNumber(move[Key.WAITING_BET_TIME] ?? 0));
  }
}

class BaccaratResultInfoHandler {
  private _lastKey = '';

  handleMessage(move: Move<'RESULT_INFO'>): void {
    const result: RoundResult = {
      winCoins: readNumber(move[JSONKeys.WINCOIN] ?? 0),
      md5r: readText(move[JSONKeys.MD5R]),
      encrypt: readText(move[JSONKeys.ENCRYPT_KEY]),
      resultBet: readWinners(move[Key.ORIGINAL_RESULT]),
      listCardPlayer: readHand(move[Key.PLAYER_CARDS]),
      listCardBanker: readHand(move[Key.BANKER_CARDS]),
      playerPoint: readNumber(move[Key.PLAYER_POINT], 0, 9),
      bankerPoint: readNumber(move[Key.BANKER_POINT], 0, 9),
    };
    // It would enter the roads twice, and its win would be added to the balance again.
    if (result.encrypt && result.encrypt === this._lastKey) throw new BadMessage('a result was repeated');
    this._lastKey = result.encrypt;
    game().handledManager.onEndGame(result);
  }
}

class BaccaratPlayerBetHandler {
  handleMessage(move: Move<'PLAYER_BET'>): void {
    const { componentManager } = game();
    if (componentManager.isShowingResult) throw new BadMessage('a bet came after the result');
    componentManager.onUserBet(
      readNumber(move[JSONKeys.USER_ID]),
      readNumber(move[Key.USER_COIN], 0),
      readBetType(move[Key.CUOC_ID]),
      readNumber(move[Key.BET_COIN], 1),
    );
  }
}

/** Hands each game move to the handler of its "cmd". */
export class BaccaratCommandDispatcher extends BaccaratMessageDispatcherBase {
  readonly listCMDClasses = this.listClasses
    .set(BaccaratCommand.START_GAME, BaccaratStartGameHandler)
    .set(BaccaratCommand.RESULT_INFO, BaccaratResultInfoHandler)
    .set(BaccaratCommand.PLAYER_BET, BaccaratPlayerBetHandler);

  onMessage(move: CommandContent): void {
    this.playMove(move);
  }
}
