import { indianWire } from '../../../net/protocol/indian.ts';
import type { IndianAnswers, IndianSpin, WalkPick, WalkStart, WalkTotals } from '../../../net/protocol/indian.ts';
import { indianSymbols } from '../../../rules/slots/columnChoice.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { Handlers } from '../framework/SlotReceiveBase.ts';
import type { IndianBoardBonusGame } from './bonus/IndianBoardBonusGame.ts';
import { game } from './game.ts';

export class IndianReceiveController extends SlotReceiveBase<IndianAnswers> {
  protected override readonly wire = indianWire;

  protected override get handlers(): Handlers<IndianAnswers> {
    return {
      ...super.handlers,
      START_MINI_GAME: (start) => this._onWalkStart(start),
      CHOOSE_BONUS_ITEMS_INDEX: (pick) => this._onPick(pick),
    };
  }

  private get _bonusGame(): IndianBoardBonusGame {
    return game().componentController.compoBonusGame;
  }

  protected override readResult(answer: IndianSpin): void {
    super.readResult(answer);
    game().gameBoard.bonusLine = answer.bnl;
  }

  /** Comes at the start of the bonus game, and again after a lost connection. */
  private _onWalkStart({ micoin, rd, ing }: WalkStart): void {
    const { gameBoard } = game();
    if (!gameBoard.isMiniGame) this._bonusGame.effectShowMiniGame();
    gameBoard.isMiniGame = !ing.ied;
    if (micoin) gameBoard.bonusCoin = micoin;
    this._readTotals(ing);
    if (ing.ied) this._bonusGame.effectWinMiniGame(ing.wcoin, ing.fs);
    else this._bonusGame.createListItemBoard(rd, ing);
  }

  private _onPick(pick: WalkPick): void {
    this._readTotals(pick);
    game().gameBoard.isMiniGame = !pick.ied;
    const paysFree = pick.iid === indianSymbols.scatter;
    this._bonusGame.showArrowById(pick.itx, pick.rd, pick.iid > 0 && !paysFree, paysFree, pick.ied);
  }

  private _readTotals({ wcoin, fs, ied, ifs }: WalkTotals): void {
    const { gameBoard } = game();
    gameBoard.totalCoinInBonus = wcoin;
    gameBoard.totalFreeInBonus = fs;
    if (ifs) gameBoard.totalFreeSpin = ifs.left;
    else if (ied) gameBoard.totalFreeSpin += fs;
  }
}
