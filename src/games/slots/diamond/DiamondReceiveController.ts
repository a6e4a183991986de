import { diamondWire } from '../../../net/protocol/diamond.ts';
import type { DiamondAnswers, DiamondSpin, DiamondState, HeartBonus } from '../../../net/protocol/diamond.ts';
import { boardFromTexts } from '../../../rules/slots/board.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { Handlers } from '../framework/SlotReceiveBase.ts';
import type { DiamondGameBoard } from './DiamondGameBoard.ts';
import { game } from './game.ts';

export class DiamondReceiveController extends SlotReceiveBase<DiamondAnswers, DiamondGameBoard> {
  protected override readonly wire = diamondWire;

  protected override get handlers(): Handlers<DiamondAnswers> {
    return {
      ...super.handlers,
      START_MINI_GAME: (bonus) => this._onBonus(bonus),
      TURNING_BONUS_GAME: (bonus) => this._onBonus(bonus, true),
    };
  }

  protected override readResult(answer: DiamondSpin): void {
    super.readResult(answer);
    const { board } = this;
    board.listRateDiamond = boardFromTexts(answer.rates);
    board.fillUpColumn = answer.fill;
    board.RateWild = answer.wr;
    // The turns may also come only with the bonus's start.
    board.miniGamePoint = answer.migp || Number(answer.due);
    board.isBonusDue = board.isBonusGame;
  }

  protected override restore(state: DiamondState): void {
    super.restore(state);
    const { hearts } = state;
    if (!hearts) return;
    const { board } = this;
    board.restoreBet(hearts);
    board.listResult = boardFromTexts(hearts.tr);
    board.listRateDiamond = boardFromTexts(hearts.rates);
    board.fillUpColumn = [];
    game().componentController.compoGroupScrollLine.showBoard();
  }

  /** A bonus that waits for no answer can't have lost one. */
  protected override repeatRequest(state: DiamondState): void {
    if (game().requestController.isSent) super.repeatRequest(state);
  }

  private _onBonus(bonus: HeartBonus, isTurn = false): void {
    const { displayController, componentController } = game();
    const { compoBonusGame } = componentController;
    // The start is also asked for after a lost connection, and may then bring a turn that was not seen.
    const isNewTurn = isTurn || bonus.turn > this.board.bonusTurn;
    this._readBonus(bonus);
    if (!compoBonusGame.visible) displayController.showBonusGame();
    else if (isNewTurn) compoBonusGame.playTurn();
    // After a lost connection: the request for the turn never reached the server.
    else compoBonusGame.awaitNextTurn(0);
  }

  private _readBonus({ tr, rates, swap, lock, turn, migp, win }: HeartBonus): void {
    const { board } = this;
    board.listResultBonus = boardFromTexts(tr);
    board.listRateBonus = boardFromTexts(rates);
    board.listHeartSwap = boardFromTexts(swap);
    board.listDataLock = lock.map((group) => boardFromTexts(group).map(([row = 0, reel = 0]) => ({ reel, row })));
    board.bonusTurn = turn;
    board.isEndBonus = win > 0 || migp === 0;
    board.isMiniGame = !board.isEndBonus;
    board.miniGamePoint = board.isEndBonus ? 0 : migp;
    board.bonusWin = win || board.heartsWorth;
  }
}
