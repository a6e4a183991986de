import { goldenFangWire } from '../../../net/protocol/goldenFang.ts';
import type { Collected, GoldenFangAnswers } from '../../../net/protocol/goldenFang.ts';
import { boardFromTexts } from '../../../rules/slots/board.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import { game } from './game.ts';

export class GoldenFangReceiveController extends SlotReceiveBase<GoldenFangAnswers> {
  protected override readonly wire = goldenFangWire;

  protected override readResult(answer: GoldenFangAnswers['TURNING_RESULT']): void {
    super.readResult(answer);
    this._readDragons(answer.collected);
  }

  protected override restore(state: GoldenFangAnswers['START_GAME']): void {
    const { gameBoard, displayController } = game();
    gameBoard.isHeld = false;
    this._readDragons(state.collected);
    super.restore(state);
    if (gameBoard.isFreeSpin) displayController.effectFreeBall.showNumberDragon();
  }

  private _readDragons({ n, at, tr }: Collected = { n: 0, at: [], tr: [] }): void {
    const { gameBoard } = game();
    gameBoard.totalDragon = n;
    gameBoard.listPositionDragon = at;
    gameBoard.listResultOriginal = boardFromTexts(tr);
  }
}
