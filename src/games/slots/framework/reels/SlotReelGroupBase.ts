import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';
import type { SlotBoardBase } from '../SlotBoardBase.ts';
import type { Delay } from '../SlotCompo.ts';
import type { SlotDisplayBase } from '../SlotDisplayBase.ts';
import { ReelsBase } from './ReelsBase.ts';
import type { SlotColumnBase } from './SlotColumnBase.ts';
import { WinStepTimeline } from './WinStepTimeline.ts';

/** Seconds in which the jackpot's symbols celebrate, before it is told how much they are worth. */
const jackpotShown = 2;
const jackpot = 100;
/** The place of the reels on their layer: over whatever was laid there first, under the bars. */
const layerPlace = 1;

/**
 * The reels' part in the game: they turn to a result, show a jackpot and then the wins, and see to the next spin.
 * What wins look like is the game's: see `LineReelGroup` for the usual course.
 */
export abstract class SlotReelGroupBase<Column extends SlotColumnBase = SlotColumnBase> extends ReelsBase<Column> {
  protected readonly winSteps = new WinStepTimeline();
  private _nextSpin?: Delay;

  /** The reels stand still, and a jackpot, if there was one, has been celebrated. Ends with `checkStartSpin`. */
  protected abstract showWins(): void;

  protected get board(): SlotBoardBase {
    return slot().gameBoard;
  }
  protected get display(): SlotDisplayBase {
    return slot().displayController;
  }

  /** Turns the reels to the result on the board. */
  playTurning(): void {
    this.resetItem();
    this.display.updateItemClick(false);
    this.turn(this.columnsToTurn, () => this.showResult());
  }

  protected get columnsToTurn(): Column[] {
    return this.listLineScroll;
  }

  /** Goes on from the result on the board without turning to it. */
  resume(): void {
    for (const column of this.listLineScroll) column.showResult();
    this.showWins();
  }

  /** Takes everything away that the last result has shown. */
  resetItem(): void {
    this.display.resetStartMatch();
    for (const column of this.listLineScroll) column.stopEffect();
    this.winSteps.clear();
    this.lower();
    this.board.playedSoundLineWin = false;
  }

  /** Above everything on their layer, and without the window, symbols may reach out of the frame. */
  protected raise(): void {
    this.parent?.addChild(this);
    this.showWindow(false);
  }

  protected lower(): void {
    this.parent?.setChildIndex(this, Math.min(layerPlace, this.parent.children.length - 1));
    this.showWindow(true);
  }

  private showResult(): void {
    slot().componentController.compoButton.btnSpin.stopEffectDebitCoin();
    if (!this.board.isWinJackpot) {
      this.showWins();
      return;
    }
    for (const cell of this.visibleCells) if (cell.type === jackpot) cell.playMovieWinJackpot();
    const onEnd = (): void => {
      this.board.isWinJackpot = false;
      // How large it was has been seen.
      this.board.typeWin = WinClass.normal;
      this.showWins();
    };
    const { compoExplosive } = slot().componentController;
    this.after(jackpotShown, () => {
      if (compoExplosive) compoExplosive.showEffect(640, 500, this.board.jackpotWin, onEnd);
      else onEnd();
    });
  }

  pauseTimeLineWinStep(): void {
    this.winSteps.pause();
  }
  resumeTimeLineWinStep(): void {
    this.winSteps.resume();
  }

  // What follows

  /** The result is there: counts the win up and sees to what comes next. */
  checkStartSpin(seconds: number): void {
    this.display.tweenCoinWin(this.board.coinWin, seconds);
    this.goOn(seconds);
  }

  /** Gives the controls back, or sees to the next automatic or free spin in so many seconds. */
  protected goOn(seconds: number): void {
    const { board, display } = this;
    board.isAutoSpin = board.autoSpinSelected;
    board.isInScroll = false;
    display.enableAllButton(true, true);
    if (board.isStartFreeSpin) {
      this.stopAutoSpin();
      display.enableAllButton(false);
      display.btnSpinEnable(false);
    } else if (board.isFreeSpin && board.totalFreeSpin > 0) {
      display.enableAllButton(false);
      this.startAutoSpin(seconds);
    } else if (board.isAutoSpin && !board.isFreeSpin) {
      this.goOnByItself(seconds);
    } else {
      display.endFreeSpin();
      display.updateItemClick(true);
    }
  }

  private goOnByItself(seconds: number): void {
    const { board, display } = this;
    if (!board.isCheckHaveSpin) {
      const text = StringUtils.formatString(messageText('CantSpin'), PreLoaderConfig.currency ?? '');
      slot().popupController.showPopupNotify(text);
      display.enableAllButton(true, true);
      return;
    }
    this.startAutoSpin(seconds + this.secondsOfCollection);
    display.updateItemClick(true);
  }

  /** An automatic spin waits so long for what the last one has still to show. */
  protected get secondsOfCollection(): number {
    return 0;
  }

  /** Of automatic and free spins one at most waits. */
  startAutoSpin(afterSeconds: number): void {
    this.stopAutoSpin();
    const { coinWin, isFreeSpin, totalFreeSpin } = this.board;
    const isPlain = coinWin === 0 && !(isFreeSpin && totalFreeSpin > 0);
    const delay = (isPlain ? 0 : afterSeconds) + PreLoaderConfig.DelayStartAutoSpin;
    this._nextSpin = this.after(delay, () => this.display.startSpin());
  }

  stopAutoSpin(): void {
    this._nextSpin?.kill();
  }

  /** Asks for the spin that belongs to this one. */
  protected requestNext(): void {
    this.board.isInScroll = false;
    slot().requestController.sendRollNormal();
  }

  /** The popup that announced free spins has gone: the first one begins. */
  playTurningFakeHideStartFree(): void {
    this.display.startSpin();
  }

  override destroy(): void {
    this.winSteps.clear();
    super.destroy();
  }
}
