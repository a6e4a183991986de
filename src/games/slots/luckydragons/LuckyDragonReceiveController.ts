import { luckyDragonsWire } from '../../../net/protocol/luckyDragons.ts';
import type { BonusRound, CoinPickAnswers } from '../../../net/protocol/slots.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { Handlers } from '../framework/SlotReceiveBase.ts';
import { game } from './game.ts';

export class LuckyDragonReceiveController extends SlotReceiveBase<CoinPickAnswers> {
  protected override readonly wire = luckyDragonsWire;

  protected override get handlers(): Handlers<CoinPickAnswers> {
    return {
      ...super.handlers,
      START_MINI_GAME: (round) => this._onBonusRound(round),
      CHOOSE_BONUS_ITEMS_INDEX: (pick) => game().componentController.compoBonusGame.showPick(pick),
    };
  }

  /** Comes at the start of the bonus game, and again after a lost connection. */
  private _onBonusRound(round: BonusRound): void {
    const { compoBonusGame, compoDoorClose } = game().componentController;
    compoBonusGame.startRound(round);
    if (!compoBonusGame.visible && !compoDoorClose.visible) compoDoorClose.onShowDoorClose(false);
  }
}
