/*
 * Turns the server's answers into changes on the board, the meter and the bonus game. Bonus
 * answers reach their methods through the handler table, while spin results, game state and errors
 * come in through overridden methods of the base class. The flags isInBonusGame and isMiniGame
 * together tell whether a bonus game is on the screen and whether its round is still running.
 */
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SlotCommand } from '../../../net/protocol/slots.ts';
import type { BonusMeter, BonusPickAnswer, BonusRound, GameState, SpinAnswer } from '../../../net/protocol/slots.ts';
import { SlotReceiveBase } from '../framework/SlotReceiveBase.ts';
import { game } from './game.ts';

export class LuckyDragonReceiveController extends SlotReceiveBase {
  protected override get handlers() {
    return {
      ...super.handlers,
      [SlotCommand.START_MINI_GAME]: (round: BonusRound) => this.onBonusRound(round),
      [SlotCommand.CHOOSE_BONUS_ITEMS_INDEX]: (answer: BonusPickAnswer) => this.onBonusPick(answer),
    };
  }

  protected override readResult(answer: SpinAnswer): void {
    super.readResult(answer);
    this.readMeter(answer.bonus);
  }

  private readMeter(meter?: BonusMeter): void {
    // Without a meter in the answer, or with the bonus game not visible in the configuration, the
    // board keeps its earlier values.
    if (!meter || !PreLoaderConfig.BonusGame.visible) return;
    this.board.currentBonusPoint = meter.migp;
    this.board.bonusMaxPoint = meter.migpmx;
    this.board.bonusCoin = meter.micoin;
  }

  protected override onStart({ ifs, ...state }: GameState): void {
    // Spreading false or undefined adds nothing, so a withheld ifs is missing from the state
    // altogether.
    const { displayController, requestController } = game();
    // Free spins that are being announced go on by themselves.
    super.onStart({ ...state, ...(ifs && !displayController.isShowing && { ifs }) });
    if (displayController.isInBonusGame) requestController.sendStartMiniGame();
    else if (!this.board.isInScroll) this.showMeter(state.bonus);
  }

  private showMeter(meter?: BonusMeter): void {
    this.readMeter(meter);
    const { board } = this;
    // A spin result changes currentBonusPoint but not bonusPoint, the value given to the bar; here
    // the two are made equal.
    board.bonusPoint = board.currentBonusPoint;
    this.scene.componentController.compoBonusInfo?.updateBonusInfo(
      board.bonusPoint,
      board.bonusMaxPoint,
      board.bonusCoin,
    );
  }

  /** At the start, and when a lost connection is back. */
  private onBonusRound(round: BonusRound): void {
    const { componentController, displayController } = game();
    const { compoBonusGame, compoDoorClose } = componentController;
    const { board } = this;
    // An answer that comes after the bonus game has been left is dropped.
    if (!displayController.isInBonusGame) return;
    board.isMiniGame = !round.end;
    compoBonusGame?.start(round);
    // A game still hidden is revealed by the doors; one already on the screen goes on in place, by
    // itself during automatic play.
    if (!compoBonusGame?.visible) compoDoorClose?.onShowDoorClose(false);
    else if (board.isAutoPlayMiniGame) compoBonusGame.playByItself();
  }

  private onBonusPick({ end, ...pick }: BonusPickAnswer): void {
    if (end) this.board.isMiniGame = false;
    game().componentController.compoBonusGame?.open(pick, end);
  }

  protected override onError(text: string): void {
    super.onError(text);
    const { displayController } = game();
    // Only a bonus game without a running round is ended here, as when the request for the round
    // fails.
    if (!displayController.isInBonusGame || this.board.isMiniGame) return;
    // There is no bonus game: the spins go on without it.
    this.board.bonusPoint = 0;
    displayController.endBonusGame();
  }
}
