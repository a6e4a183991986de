import { thanTaiWire } from '../../../net/protocol/thanTai.ts';
import type { PeachRound, ThanTaiAnswers } from '../../../net/protocol/thanTai.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { Handlers } from '../framework/SlotReceiveBase.ts';
import { game } from './game.ts';

export class ThanTaiReceiveController extends SlotReceiveBase<ThanTaiAnswers> {
  protected override readonly wire = thanTaiWire;

  protected override get handlers(): Handlers<ThanTaiAnswers> {
    return {
      ...super.handlers,
      START_MINI_GAME: (round) => this._onRound(round),
      CHOOSE_BONUS_ITEMS_INDEX: (pick) => game().componentController.compoBonusGame.showPick(pick),
    };
  }

  /** Comes at the start of the peach game, and again after a lost connection. */
  private _onRound(round: PeachRound): void {
    const { componentController, displayController, gameBoard } = game();
    if (!gameBoard.isMiniGame) displayController.showEffectStartBonusGame();
    componentController.compoBonusGame.showRound(round);
  }
}
