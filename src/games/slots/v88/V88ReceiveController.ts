import type { BonusRound, GameState } from '../../../net/protocol/slots.ts';
import { v88Wire } from '../../../net/protocol/v88.ts';
import type { GoldRank, V88Answers } from '../../../net/protocol/v88.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { Handlers } from '../framework/SlotReceiveBase.ts';
import { game } from './game.ts';

export class V88ReceiveController extends SlotReceiveBase<V88Answers> {
  protected override readonly wire = v88Wire;

  private _hasEntered = false;

  protected override get handlers(): Handlers<V88Answers> {
    return {
      ...super.handlers,
      START_MINI_GAME: (round) => this._onBonusRound(round),
      CHOOSE_BONUS_ITEMS_INDEX: (pick) => game().componentController.compoBonusGame.showPick(pick),
      HOUR_GOLD: (state) => game().displayController.showEventGold(state),
      HOUR_GOLD_LIST: ({ l }) => this._onTopList(l),
    };
  }

  /** The waiting room opens at entry only, and only when nothing is left to play. */
  protected override onStart(state: GameState): void {
    super.onStart(state);
    const { isBounsGame, isInFreeSpins } = this.board;
    if (!this._hasEntered && !isBounsGame && !isInFreeSpins) game().displayController.showWaitingRoom();
    this._hasEntered = true;
  }

  /** Comes at the start of the bonus game, and again after a lost connection. */
  private _onBonusRound(round: BonusRound): void {
    const { compoBonusGame, compoBowl } = game().componentController;
    compoBonusGame.startRound(round);
    if (!compoBowl.hasShaken) compoBowl.onPlayAnimationBowl();
  }

  private _onTopList(ranks: GoldRank[]): void {
    game().gameBoard.listUserTopRank = ranks;
    game().popupController.showPopupEventGold();
  }
}
