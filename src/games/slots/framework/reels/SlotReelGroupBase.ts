import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { Reels } from '../parts.ts';
import { slot } from '../slot.ts';
import type { SlotBoardBase } from '../SlotBoardBase.ts';
import type { SlotDisplayBase } from '../SlotDisplayBase.ts';
import { ReelsBase } from './ReelsBase.ts';
import type { CellOf } from './ReelsBase.ts';
import { jackpotSymbol } from './SlotCellBase.ts';
import type { SlotColumnBase } from './SlotColumnBase.ts';
import { WinStepTimeline } from './WinStepTimeline.ts';

/** The reels' index in their layer: above its first child, below the bars. */
const LAYER_INDEX = 1;

/** Columns that turn to a result and then show its wins. `LineReelGroup` has the usual way to show them. */
export abstract class SlotReelGroupBase<
  Column extends SlotColumnBase = SlotColumnBase,
  Board extends SlotBoardBase = SlotBoardBase,
  Display extends SlotDisplayBase = SlotDisplayBase,
>
  extends ReelsBase<Column>
  implements Reels
{
  protected readonly winSteps = new WinStepTimeline();

  /** Shows the wins. It must end, at once or later, in `checkStartSpin` or the display controller's `goOn('wins')`. */
  abstract playAnimationWinLineStep(): void;

  protected get board(): Board {
    return slot().gameBoard as Board;
  }
  protected get display(): Display {
    return slot().displayController as Display;
  }

  playTurning(): void {
    this.resetItem();
    for (const column of this.listLineScroll) column.visible = true;
    this.turn(this.columnsToTurn, () => this.display.goOn('reels'));
  }

  protected get columnsToTurn(): Column[] {
    return this.listLineScroll;
  }

  resume(): void {
    this.resetItem();
    for (const column of this.listLineScroll) column.showResult();
    this.playAnimationWinLineStep();
  }

  /** Removes everything that the last result has shown. */
  resetItem(): void {
    this.display.resetStartMatch();
    for (const column of this.listLineScroll) column.stopEffect();
    this.winSteps.clear();
    this.lower();
    this.board.playedSoundLineWin = false;
  }

  /** Puts the reels on top of their layer and takes the mask off, so that symbols may reach out of the frame. */
  protected raise(): void {
    this.parent?.addChild(this);
    this.showWindow(false);
  }

  protected lower(): void {
    this.parent?.setChildIndex(this, Math.min(LAYER_INDEX, this.parent.children.length - 1));
    this.showWindow(true);
  }

  /** Lets all symbols but these stand back, so that a win can be told until the next spin. Returns each of them once. */
  protected bringOut(won: Iterable<CellOf<Column>>): Set<CellOf<Column>> {
    const winners = new Set(won);
    for (const { listItem } of this.listLineScroll) {
      for (const cell of listItem) cell.standBack(winners.size > 0 && !winners.has(cell));
    }
    return winners;
  }

  playMovieWinJackpot(): void {
    const cells = this.visibleCells.filter(({ type }) => type === jackpotSymbol);
    for (const cell of this.bringOut(cells)) cell.playMovieWinJackpot();
  }

  pauseTimeLineWinStep(): void {
    this.winSteps.pause();
  }
  resumeTimeLineWinStep(): void {
    this.winSteps.resume();
  }

  /** Counts the win up in so many seconds and ends the step 'wins' at once, so the player may spin meanwhile. */
  checkStartSpin(seconds: number): void {
    this.display.tweenCoinWin(this.board.coinWin, seconds);
    this.display.goOn('wins', this.secondsToNextSpin(seconds));
  }

  /** The wait of an automatic or free spin after wins that take `seconds` to show. */
  protected secondsToNextSpin(seconds: number): number {
    const { coinWin, isFreeSpin } = this.board;
    return (coinWin > 0 || isFreeSpin ? seconds : 0) + PreLoaderConfig.DelayStartAutoSpin;
  }

  override destroy(): void {
    this.winSteps.clear();
    super.destroy();
  }
}
