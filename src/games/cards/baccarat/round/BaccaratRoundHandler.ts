import { asOf } from '../../../../core/clock.ts';
import type { BetRate, UserBets } from '../../../../net/protocol/baccarat.ts';
import { RoundStarts } from '../../../shared/RoundStarts.ts';
import { game } from '../game.ts';
import { BaccaratCommandDispatcher } from './BaccaratCommandDispatcher.ts';

/** What the server's messages do to the table. */
export class BaccaratRoundHandler {
  readonly cmdHandlerManager = new BaccaratCommandDispatcher();
  readonly starts = new RoundStarts();
  /** True on a new connection until the server has sent the state of the table. */
  isComingBack = false;

  /** The state of the table on joining, and again after a reconnection. */
  gameData(
    minBet: number,
    maxBet: number,
    rates: BetRate[] | undefined,
    _pastResults: unknown,
    betTime: number,
    md5: string,
    _matchId: unknown,
    bets: readonly UserBets[],
  ): void {
    const { commonManager, componentManager } = game();
    componentManager.resetTable();
    if (rates?.length) componentManager.showBetRate(rates);
    else componentManager.setBetLimit(minBet, maxBet);
    if (betTime > 0) componentManager.startBet(betTime);
    componentManager.addMD5(md5);
    componentManager.addKeyMD5('');
    commonManager.updateInfoBet(bets);
    this.isComingBack = false;
  }

  onStartGame(md5?: string, betTime?: number): void {
    const { componentManager, effectManager, soundManager } = game();
    asOf(this.starts.next(), () => componentManager.startNewGame(betTime));
    effectManager.effectStatusGame.showTextStartGame();
    componentManager.compoBoard.backgroundBoard.resetUIBoard();
    soundManager.playStartGame();
    componentManager.addMD5(md5);
    componentManager.addKeyMD5('');
  }
}
