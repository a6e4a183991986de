import type { SpinAnswer } from '../../../net/protocol/slots.ts';
import { boardFromTexts } from '../../../rules/slots/board.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import { game } from './game.ts';

export class GoldenFangReceiveController extends SlotReceiveBase {
  protected override readResult(answer: SpinAnswer): void {
    super.readResult(answer);
    const { gameBoard } = game();
    const { n = 0, at = [], tr = [] } = answer.collected ?? {};
    gameBoard.totalDragon = n;
    gameBoard.listPositionDragon = at;
    gameBoard.listResultOriginal = boardFromTexts(tr);
  }
}
