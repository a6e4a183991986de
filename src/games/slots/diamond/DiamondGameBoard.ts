import type { Cell } from '../../../rules/slots/board.ts';
import { LevelBoardBase } from '../parts/plates/LevelBoardBase.ts';

export class DiamondGameBoard extends LevelBoardBase {
  /** The value of each cell's heart in stakes, laid out like `listResult`. */
  listRateDiamond: number[][] = [];
  /** The reels that turn wild from top to bottom. */
  fillUpColumn: number[] = [];
  RateWild = 1;
  /** Drawn at each press of the auto-spin button, if the configuration asks for it. Nothing counts it down. */
  numAutoSpin = 0;

  // The heart bonus
  /** Turns left, and turns played. */
  miniGamePoint = 0;
  bonusTurn = 0;
  listResultBonus: number[][] = [];
  listRateBonus: number[][] = [];
  /** Not 0 where a heart stands after the opening move. */
  listHeartSwap: number[][] = [];
  /** Groups of locked cells. */
  listDataLock: Cell[][] = [];
  /** From the bonus's last answer until its popup has closed. */
  isEndBonus = false;
  bonusWin = 0;
  protected readonly stakeFactor: number = 50;

  /** What the standing hearts of the bonus pay. */
  get heartsWorth(): number {
    return this.listRateBonus.flat().reduce((sum, rate) => sum + rate, 0) * this.betMoney;
  }

  get isBonusGame(): boolean {
    return this.miniGamePoint > 0;
  }
}
