import type { WinNotice } from '../../../net/protocol/slots.ts';
import { super777Wire } from '../../../net/protocol/super777.ts';
import type { Super777Answers, Super777State, TreasureRound } from '../../../net/protocol/super777.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import type { Handlers } from '../framework/SlotReceiveBase.ts';
import { game } from './game.ts';
import type { Super777GameBoard } from './Super777GameBoard.ts';

export class Super777ReceiveController extends SlotReceiveBase<Super777Answers, Super777GameBoard> {
  protected override readonly wire = super777Wire;
  private _hasStarted = false;

  protected override get handlers(): Handlers<Super777Answers> {
    return {
      ...super.handlers,
      START_MINI_GAME: (round) => this._onTreasureRound(round),
      CHOOSE_BONUS_ITEMS_INDEX: (pick) => game().componentController.compoBonusGame.openItem(pick),
    };
  }

  protected override onStart(state: Super777State): void {
    if (state.rtw) this._readGems(state.rtw);
    super.onStart(state);
    if (!this._hasStarted) this._checkOpeningBet();
    this._hasStarted = true;
  }

  protected override restore(state: Super777State): void {
    super.restore(state);
    if (state.bet) this.board.restoreBet(state.bet);
    // The scatters on the reels have had their banner.
    this.board.locationItemScatter = [];
  }

  protected override onWinNotice(notice: WinNotice): void {
    super.onWinNotice(notice);
    const { displayController, componentController } = game();
    this.board.isShowNotify = displayController.isInBonusGame && componentController.compoNotify?.isShow === false;
  }

  /** With the table of line counts, the game opens with a notice if its default bet can't be paid. */
  private _checkOpeningBet(): void {
    const { componentController, popupController } = game();
    const { canSpin, isInScroll } = this.board;
    if (componentController.compoListNumRowBet && !canSpin && !isInScroll) popupController.showTooFewCoins();
  }

  private _onTreasureRound({ micoin, rtw, picks }: TreasureRound): void {
    const { compoBonusGame } = game().componentController;
    this.board.isMiniGame = !picks.at(-1)?.wcoin;
    if (rtw.length > 0) this._readGems(rtw);
    if (compoBonusGame.visible) compoBonusGame.catchUp(picks);
    else compoBonusGame.show(micoin || this.board.betMoney, picks);
  }

  private _readGems(multipliers: number[]): void {
    this.board.listInfoBonus = multipliers;
    game().popupController.popupTutorialSuper777Slot?.updateListInfoBonus();
  }
}
