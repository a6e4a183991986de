import { goldenFangWire } from '../../../net/protocol/goldenFang.ts';
import type { Collected, GoldenFangAnswers } from '../../../net/protocol/goldenFang.ts';
import { boardFromTexts, findSymbol } from '../../../rules/slots/board.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import { DRAGON } from '../lineb/symbols.ts';
import { game } from './game.ts';

export class GoldenFangReceiveController extends SlotReceiveBase<GoldenFangAnswers> {
  protected override readonly wire = goldenFangWire;

  protected override readResult(answer: GoldenFangAnswers['TURNING_RESULT']): void {
    super.readResult(answer);
    if (answer.collected) this._readDragons(answer.collected);
    else this._countDragons();
  }

  protected override restore(state: GoldenFangAnswers['START_GAME']): void {
    const { gameBoard, displayController } = game();
    gameBoard.isHeld = false;
    if (state.collected) this._readDragons(state.collected);
    else if (!state.ifs) gameBoard.totalDragon = 0;
    super.restore(state);
    if (gameBoard.isFreeSpin) displayController.effectFreeBall.showNumberDragon();
  }

  private _readDragons({ n, at, tr }: Collected): void {
    const { gameBoard } = game();
    gameBoard.totalDragon = n;
    gameBoard.listPositionDragon = at;
    gameBoard.listResultOriginal = boardFromTexts(tr);
  }

  /** Without the server's count: free spins collect what lies on the reels, and the dragon spin lays it there. */
  private _countDragons(): void {
    const { gameBoard: board } = game();
    const dragons = findSymbol(board.listResult, DRAGON).map(({ reel, row }): [number, number] => [reel, row]);
    board.listResultOriginal = [];
    board.listPositionDragon = board.isSpinDragon ? dragons.slice(0, board.totalDragon) : [];
    if (!board.isSpinDragon) board.totalDragon = board.isFreeSpin ? board.totalDragon + dragons.length : 0;
  }
}
