import { AppInfo } from '../../../core/AppInfo.ts';
import { gameToShown } from '../../../core/money.ts';
import { RoundPhase } from '../../../net/protocol/betting.ts';
import type { BetRange } from '../../../net/protocol/betting.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';
import type {} from './bettingConfig.ts';
import { isMe } from './room.ts';

/** The state that every betting room keeps. Amounts are server coins. */
export class BettingBoardBase implements ScenePart {
  /** The phase of the round, in rooms whose server tells it. */
  gameState: number = RoundPhase.NOT_PLAYING;
  /** The value of the chosen chip; 0 without one. */
  totalBetGold = 0;
  /** The player's stakes in this round. */
  tienDaDat = 0;
  betMin = 0;
  betMax = 0;
  listBetCoinRoom: BetRange[] = [];
  /** The bet range that the player has chosen in this visit; `null` if the server has refused it. */
  chosenRange?: BetRange | null | undefined;
  /** The minimum of the chosen range. */
  minBetCoinRoom = 0;

  get matchId(): number | undefined {
    return AppInfo.matchId;
  }
  set matchId(id: number | undefined) {
    AppInfo.matchId = id;
  }

  initInGame(): void {}
  disposeInGame(): void {}

  setMinBet(coin: number): void {
    this.betMin = coin;
  }

  setMaxBet(coin: number): void {
    this.betMax = coin;
  }

  /** Server coins in the unit that the player sees. */
  setBetRateGame(coin: number): number {
    return gameToShown(coin);
  }

  /** Whether the user has a bet in this round, as far as the board knows. */
  isPlaying(userId: number): boolean {
    return isMe(userId) && this.tienDaDat > 0;
  }
}
