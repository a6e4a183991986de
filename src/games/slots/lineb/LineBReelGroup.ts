import type { WinRecord } from '../../../net/protocol/slots.ts';
import { sortByWin } from '../../../rules/slots/sortByWin.ts';
import { waysCells, waysOf } from '../../../rules/slots/waysWins.ts';
import { SlotReelGroupBase } from '../framework/reels/SlotReelGroupBase.ts';
import type { LineBScrollItem } from './LineBScrollItem.ts';
import type { LineBColumn } from './LineBColumn.ts';
import { dragon, luck } from './symbolKind.ts';

const stepSeconds = 2.5;
const freeSpinsAfter = 3;

/** Reels that pay in ways: one step for each symbol that has won, again and again. */
export abstract class LineBReelGroup<Column extends LineBColumn<LineBScrollItem>> extends SlotReelGroupBase<Column> {
  private _playing = 0;

  /** A symbol's win: on how many reels it lies, and in how many ways that can be read. */
  protected showWays(_win: WinRecord, _cells: { reel: number; row: number }[][], _ways: number): void {}

  /** What the game shows between the wins and the next spin. */
  protected beforeNextSpin(then: () => void): void {
    then();
  }

  playAnimationWinLineStep(): void {
    const { board, display, winSteps } = this;
    const wins = sortByWin(board.resultData.filter(({ wcoin }) => wcoin > 0));
    wins.forEach((win, index) => winSteps.add(index * stepSeconds, () => this.showWin(win)));
    const round = (): void => void (board.playedSoundLineWin = true);
    if (board.isFreeSpin) winSteps.play();
    else winSteps.play(stepSeconds, round);
    display.tweenCoinWin(board.coinWin);

    const seconds = Math.max(1, wins.length) * stepSeconds;
    if (board.isFreeSpin) this.after(seconds, () => this.beforeNextSpin(() => display.goOn('wins')));
    else if (board.isStartFreeSpin) this.after(freeSpinsAfter, () => display.goOn('wins'));
    // The player has seen each win once.
    else this.after(seconds - stepSeconds, () => display.goOn('wins', this.secondsToNextSpin(stepSeconds)));
  }

  private showWin(win: WinRecord): void {
    const cells = waysCells(this.shown, win.sbid, { wild: dragon, scatter: luck });
    this.showWays(win, cells, waysOf(cells));
    this.raise();
    this._playing = cells.flat().length;
    for (const cell of cells.flat()) {
      this.cellAt(cell).playEffect(stepSeconds, () => {
        if (--this._playing === 0) this.lower();
      });
    }
  }

  protected get dragons(): { reel: number; row: number }[] {
    return this.shown.flatMap((symbols, reel) =>
      symbols.flatMap((symbol, row) => (symbol === dragon ? [{ reel, row }] : [])),
    );
  }
}
