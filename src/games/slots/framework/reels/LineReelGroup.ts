import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import type { WinRecord } from '../../../../net/protocol/slots.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { lineCells } from '../../../../rules/slots/lineWins.ts';
import { slot } from '../slot.ts';
import { secondsOfLine } from '../slotConfig.ts';
import { WinClass } from '../SlotBoardBase.ts';
import type { SlotColumnBase } from './SlotColumnBase.ts';
import { SlotReelGroupBase } from './SlotReelGroupBase.ts';

const pauseBetweenRounds = 2.5;
const freeSpinsAfter = 2;
const extraSpinsAfter = 0.5;

/**
 * Reels that pay on lines, in their usual course: all winning lines at once, then each by itself, again and again;
 * meanwhile the win is counted up and the next automatic or free spin prepared.
 */
export abstract class LineReelGroup<Column extends SlotColumnBase = SlotColumnBase> extends SlotReelGroupBase<Column> {
  protected readonly wild: number = 1;

  // What a game may do in its own way

  /** The cue of a winning symbol. */
  protected playSymbolSound(_symbol: number): void {}

  /** A spin has won free spins. Ends with the display controller's `showBackgroundFreeSpin`. */
  playAnimationSpecialEffects(): void {
    this.display.showBackgroundFreeSpin();
  }

  /** Scatters in a free spin: more spins. The next one waits for it only if the game makes it wait. */
  protected playAnimationScatterInFreeSpin(): void {}

  /** New points for the bonus game fly to its meter. */
  protected collectBonusPoints(): void {}

  protected showWins(): void {
    const { board } = this;
    if (board.totalFreeSpin === 0) this.display.changeNumBtnSpin(messageText('txtBtnSpin'));
    board.bonusPoint = Math.max(board.bonusPoint, board.currentBonusPoint);
    board.resultData.sort((a, b) => b.wcoin - a.wcoin);
    this.addSteps();
    const round = (): void => void (board.playedSoundLineWin = true);
    if (board.isFreeSpin) this.winSteps.play();
    else this.winSteps.play(pauseBetweenRounds, round);
    if (!board.isBounsGame) this.checkStartSpin(this.secondsOfCountUp());
  }

  private addSteps(): void {
    const { board, winSteps } = this;
    winSteps.add(0, () => this.showAllLines());
    if (board.isStartFreeSpin) {
      if (board.isBounsGame) this.checkBonusPoints();
      else winSteps.add(freeSpinsAfter, () => this.playAnimationSpecialEffects());
    } else if (board.isFreeSpin) {
      winSteps.add(extraSpinsAfter, () => this.playAnimationScatterInFreeSpin());
    } else {
      const seconds = secondsOfLine(board.resultData.length);
      board.resultData.forEach((win, index) => winSteps.add((index + 1) * seconds, () => this.showLine(win, seconds)));
      if (board.typeWin !== WinClass.normal) this.display.effectWin?.showEffectWin(board.typeWin);
      this.checkBonusPoints();
    }
  }

  private secondsOfCountUp(): number {
    const { isFreeSpin, isStartFreeSpin, isBounsGame, typeWin } = this.board;
    const { DurationWinNormal, DurationBigWin1, DurationBigWin2 } = PreLoaderConfig;
    if (isFreeSpin || isStartFreeSpin || isBounsGame) return DurationWinNormal;
    return [DurationWinNormal, DurationBigWin1, DurationBigWin2][typeWin]!;
  }

  /** The cells with which a line has won. */
  protected cellsOf({ sbid, id = 0 }: WinRecord): Cell[] {
    const line = PreLoaderConfig.Line[id - 1];
    return line ? lineCells(this.shown, line, sbid, this.wild) : [];
  }

  protected showAllLines(): void {
    this.display.hideAllItemsWinAndCoinWinForLine();
    if (this.playWinningCells()) this.showWindow(false);
    for (const { id = 0 } of this.board.resultData) this.display.showLineWin(id, true);
  }

  /** All of them together; tells whether there are any. */
  protected playWinningCells(): boolean {
    const cells = new Set(this.board.resultData.flatMap((win) => this.cellsOf(win)).map((cell) => this.cellAt(cell)));
    for (const cell of cells) cell.playEffect(PreLoaderConfig.TimePlayEffectItem.TimeShowAllLineWin);
    return cells.size > 0;
  }

  private showLine(win: WinRecord, seconds: number): void {
    this.display.hideLineWin();
    const cells = this.cellsOf(win);
    // A wild on the first reel shows no line of another symbol.
    if (!cells.length || (win.sbid !== this.wild && this.cellAt(cells[0]!).type === this.wild)) return;
    for (const cell of cells) this.cellAt(cell).playEffect(seconds);
    if (!this.board.playedSoundLineWin) this.playSymbolSound(win.sbid);
    this.display.showItemsWinAndCoinWinForLine(win.wcoin, win.sbid, cells.length);
    this.display.showLineWin(win.id ?? 0, false);
  }

  private checkBonusPoints(): void {
    const { compoBonusInfo } = slot().componentController;
    if (!PreLoaderConfig.BonusGame.visible || !compoBonusInfo) return;
    const { bonusPoint, bonusMaxPoint, bonusCoin } = this.board;
    if (bonusPoint > compoBonusInfo.currentPoint) this.collectBonusPoints();
    else compoBonusInfo.updateBonusInfo(bonusPoint, bonusMaxPoint, bonusCoin);
  }

  protected override get secondsOfCollection(): number {
    const { compoBonusInfo } = slot().componentController;
    const { visible, timeShowEffectParticle } = PreLoaderConfig.BonusGame;
    return visible && compoBonusInfo && this.board.bonusPoint > compoBonusInfo.currentPoint
      ? timeShowEffectParticle
      : 0;
  }
}
