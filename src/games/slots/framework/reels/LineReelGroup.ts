import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { WinRecord } from '../../../../net/protocol/slots.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { lineCells } from '../../../../rules/slots/lineWins.ts';
import { sortByWin } from '../../../../rules/slots/sortByWin.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';
import { getConfigTimeShowItemLine } from '../slotConfig.ts';
import type { SlotColumnBase } from './SlotColumnBase.ts';
import { SlotReelGroupBase } from './SlotReelGroupBase.ts';

const SECONDS_BETWEEN_ROUNDS = 2.5;
const SECONDS_BEFORE_FREE_SPINS = 2;

/** Reels that pay on lines, shown in the usual way: all winning lines at once, then each alone, in a loop. */
export abstract class LineReelGroup<Column extends SlotColumnBase = SlotColumnBase> extends SlotReelGroupBase<Column> {
  protected readonly wild: number = 1;

  // Hooks

  protected playSoundWithItemId(_symbol: number): void {}

  /** Shows the spins that scatters add to a run. Take a `hold` of the display controller to make the next spin wait. */
  protected playAnimationScatterInFreeSpin(): void {}

  /** Flies new bonus points to their meter. Take a `hold` to make a bonus game wait. */
  protected collectBonusPoints(): void {}

  playAnimationWinLineStep(): void {
    const { board, display, winSteps } = this;
    sortByWin(board.resultData);
    const hasNewPoints = this._hasNewPoints;
    winSteps.add(0, () => this._playAllItem());
    if (board.isFreeSpin) this.playAnimationScatterInFreeSpin();
    else if (!board.isStartFreeSpin) this._addLineSteps();
    if (board.isBounsGame || !board.isInFreeSpins) this._checkBonusPoints();
    winSteps.play(board.isFreeSpin ? undefined : SECONDS_BETWEEN_ROUNDS);

    const { isInFreeSpins, isBounsGame } = board;
    const seconds = isInFreeSpins || isBounsGame ? PreLoaderConfig.DurationWinNormal : display.getTimeTweenCoin();
    display.tweenCoinWin(board.coinWin, seconds);
    if (board.isStartFreeSpin && !board.isBounsGame) {
      display.schedule(SECONDS_BEFORE_FREE_SPINS, () => display.goOn('wins'));
      return;
    }
    const flight = hasNewPoints && !board.isFreeSpin ? PreLoaderConfig.BonusGame.timeShowEffectParticle : 0;
    display.goOn('wins', flight + this.secondsToNextSpin(seconds));
  }

  private _addLineSteps(): void {
    const { resultData, typeWin } = this.board;
    const seconds = getConfigTimeShowItemLine(resultData.length);
    resultData.forEach((win, index) => this.winSteps.add((index + 1) * seconds, () => this.addClassWin(win, seconds)));
    if (typeWin !== WinClass.normal) this.display.effectWin?.showEffectWin(typeWin);
  }

  /** The cells with which a line has won. */
  protected cellsOf({ sbid, id = 0 }: WinRecord): Cell[] {
    const line = PreLoaderConfig.Line[id - 1];
    return line ? lineCells(this.shown, line, sbid, this.wild) : [];
  }

  /** The step that shows all winning lines together. */
  private _playAllItem(): void {
    this.display.hideAllItemsWinAndCoinWinForLine();
    if (this.playWinningCells()) this.showWindow(false);
    for (const { id = 0 } of this.board.resultData) this.display.showLineWin(id, true);
  }

  /** Animates the cells of all winning lines. False when there are none. */
  protected playWinningCells(): boolean {
    const cells = this.cellsAt(this.board.resultData.flatMap((win) => this.cellsOf(win)));
    // Without a line a jackpot goes on standing out.
    if (cells.length === 0) return false;
    for (const cell of this.bringOut(cells)) cell.playEffect(PreLoaderConfig.TimePlayEffectItem.TimeShowAllLineWin);
    return true;
  }

  /** The step that shows one line alone. A wild on the first reel shows no line of another symbol. */
  protected addClassWin(win: WinRecord, seconds: number): void {
    this.display.hideLineWin();
    const cells = this.cellsAt(this.cellsOf(win));
    this.bringOut(cells);
    if (!cells.length || (win.sbid !== this.wild && cells[0]!.type === this.wild)) return;
    for (const cell of cells) cell.playEffect(seconds);
    this.playSoundWithItemId(win.sbid);
    this.display.showItemsWinAndCoinWinForLine(win.wcoin, win.sbid, cells.length);
    this.display.showLineWin(win.id ?? 0, false);
  }

  private get _hasNewPoints(): boolean {
    const { compoBonusInfo } = slot().componentController;
    return compoBonusInfo?.visible === true && this.board.bonusPoint > compoBonusInfo.currentPoint;
  }

  private _checkBonusPoints(): void {
    const { bonusPoint, bonusMaxPoint, bonusCoin } = this.board;
    if (this._hasNewPoints) this.collectBonusPoints();
    else this.display.updateBonusInfo(bonusPoint, bonusMaxPoint, bonusCoin);
  }
}
