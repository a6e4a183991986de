import { oneLine } from '../../../core/utilities/oneLine.ts';
import type { CommandContent } from '../../../net/game/KingReceiveController.ts';
import { candyWire, topUsers } from '../../../net/protocol/candy.ts';
import type { CandyAnswers, TopUser } from '../../../net/protocol/candy.ts';
import { readJson } from '../../../net/protocol/json.ts';
import { RequestKeys } from '../../../net/protocol/RequestKeys.ts';
import { readChatLine } from '../../../net/protocol/rooms.ts';
import { boardFromTexts } from '../../../rules/slots/board.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { CandyGameBoard } from './CandyGameBoard.ts';
import type { CandyGameMovie } from './CandyGameMovie.ts';
import { game } from './game.ts';

export class CandyReceiveController extends SlotReceiveBase<CandyAnswers, CandyGameBoard> {
  protected override readonly wire = candyWire;

  protected override get scene(): CandyGameMovie {
    return game();
  }

  override handleMessage(command: string, body: CommandContent): void {
    if (command === RequestKeys.TOP_USER_ONLINE) this._onTopUsers(readJson(topUsers, body, 'top users').users);
    else if (command === RequestKeys.SEND_CHAT) this._onChat(body);
    else super.handleMessage(command, body);
  }

  protected override restore(state: CandyAnswers['START_GAME']): void {
    const { board } = this;
    const { componentController, displayController } = this.scene;
    if (board.isBonusGame && state.bonusTurns === 0) displayController.leaveBonusMode();
    super.restore(state);
    this._readBonusTurns(state);
    board.freeSpinCollect = board.jackpotWin = 0;
    board.isEndBonus = false;
    // The next free spin holds candies of this board.
    if (state.lastBoard) componentController.compoGroupScrollLine.showBoard(boardFromTexts(state.lastBoard));
  }

  protected override repeatRequest(state: CandyAnswers['START_GAME']): void {
    const { board } = this;
    // The server has forgotten the bonus turns, so their result follows.
    if (board.isBonusGame && state.bonusTurns === 0) board.isEndBonus = true;
    this._readBonusTurns(state);
    super.repeatRequest(state);
  }

  protected override readResult(answer: CandyAnswers['TURNING_RESULT']): void {
    const { board } = this;
    const isBonusTurn = board.isBonusGame;
    super.readResult(answer);
    this._readBonusTurns(answer);
    board.cascadeSteps = answer.steps;
    board.totalLineWin = answer.multiplier;
    board.coinWinPerItem = answer.coinPerItem;
    board.listItemHoldInReel = answer.heldCells;
    board.isEndBonus = isBonusTurn && !board.isBonusGame;
    // Free spins that are won on the way are announced when the bonus mode has ended.
    board.freeSpinCollect = (isBonusTurn ? board.freeSpinCollect : 0) + answer.freeSpinsWon;
  }

  private _readBonusTurns({ bonusTurns }: { bonusTurns: number }): void {
    this.board.miniGamePoint = bonusTurns;
    this.board.goesOn = bonusTurns > 0;
  }

  private _onTopUsers(list: TopUser[]): void {
    if (this.isSceneBuilt) this.scene.componentController.compoListUserOnline.fillListUserOnline(list);
  }

  /** A private line is addressed to a user id above 0, and gets no bubble. */
  private _onChat(body: CommandContent): void {
    const { from, to, text } = readChatLine(body);
    if (!this.isSceneBuilt || to > 0 || !text) return;
    this.scene.componentController.compoListUserOnline.addChatByUserId(from, oneLine(text));
  }
}
