import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { ColumnSpin, ReelLook } from '../../framework/reels/ReelLook.ts';
import { SlotReelGroupBase } from '../../framework/reels/SlotReelGroupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { OUTER_CELLS, ScrollLine } from './ScrollLine.ts';
import { BIG_ROWS, WILD } from './symbols.ts';

const COLUMNS = [0, 166, 330, 492, 656];
const HEIGHT_ITEM = 112;
/** The times of the win steps, in seconds. */
const STEPS = { shown: 1, gap: 2, freeGap: 0.8, repeatPause: 2.5 };
/** Seconds from the stop of the reels to the win popup, or to the start of the bonus. */
const FOLLOW_UP_SECONDS = 1.5;

function reelLook(reel = 0): ReelLook {
  const { maxLineConfig, maxItemConfig } = PreLoaderConfig.ConfigGroupScrollLine;
  const rows = maxItemConfig[reel] ?? BIG_ROWS;
  return {
    atlas: atlas.item,
    columns: COLUMNS.slice(0, maxLineConfig),
    firstRow: -44,
    rows,
    pitch: HEIGHT_ITEM,
    cells: { count: rows + 2 * OUTER_CELLS, above: OUTER_CELLS },
    window: { x: -82, y: -100, width: 818, height: 450 },
    motion: {
      pass: 0.15,
      from: -2,
      to: 2,
      drop: -1,
      windUp: { secondsPerPass: 0.01, ease: 'back.in(2)' },
      settle: { seconds: 0.4, ease: 'back.out(3)' },
    },
  };
}

export class CompoGroupScrollLine extends SlotReelGroupBase<ScrollLine> {
  protected readonly Column = ScrollLine;
  protected readonly look = reelLook();

  protected override lookOf(reel: number): ReelLook {
    return reelLook(reel);
  }

  protected spinOf(reel: number): ColumnSpin {
    return { passes: PreLoaderConfig.NumberRepeatScroll + 1.5 * reel };
  }

  playEffectMoneyLine(): void {
    for (const cell of this.visibleCells) cell.playItemMoneyLast();
  }

  /** The cells with a banknote; `row` is the cell's index in its column. */
  getListPositionItemMoney(): { col: number; row: number; id: number }[] {
    return this.listLineScroll.flatMap(({ listItem }, col) =>
      listItem.flatMap(({ idMoney: id }, row) => (id ? [{ col, row, id }] : [])),
    );
  }

  override playMovieWinJackpot(): void {
    game().soundController.cue('playSoundWinJackpot');
    this.display.schedule(0.1, () => super.playMovieWinJackpot());
  }

  /** Like `resetItem`, but the bar keeps what it shows. */
  resetItemFake(): void {
    for (const column of this.listLineScroll) column.stopEffect();
    this.winSteps.clear();
    this.lower();
  }

  playTurningFakeHideStartFree(): void {
    for (const column of this.listLineScroll) column.playEffectScrollFakeHideStartFree();
  }

  playAnimationWinLineStep(): void {
    const { isStartFreeSpin, isFreeSpin, isAutoSpin, isBonusGame, coinWin, spinWin, typeWin, jackpotWin } =
      game().gameBoard;
    const { display, winSteps } = this;
    if (!isStartFreeSpin && spinWin > 0) {
      // After the explosion of a jackpot no lines are shown.
      if (jackpotWin === 0) this._playItemWinForLine();
      display.tweenCoinWin(coinWin);
      if (typeWin > WinClass.normal && !isFreeSpin && !isBonusGame) display.scheduleWinPopup(FOLLOW_UP_SECONDS);
    }
    const { seconds } = winSteps;
    winSteps.play(isFreeSpin && isAutoSpin ? undefined : STEPS.repeatPause);
    display.schedule(isBonusGame ? FOLLOW_UP_SECONDS : seconds, () => this.checkStartSpin(seconds));
  }

  /** Ends the step 'wins' after a pass of so many seconds. The count-up has begun with that pass. */
  override checkStartSpin(seconds: number): void {
    this.display.goOn('wins', this.board.isFreeSpin ? 0.5 : this.secondsToNextSpin(seconds + 1));
  }

  private _playItemWinForLine(): void {
    const distance = STEPS.shown + (this.board.isFreeSpin ? STEPS.freeGap : STEPS.gap);
    this.board.resultData.forEach(({ sbid, wcoin }, index) => {
      this.winSteps.add(index * distance, () =>
        game().componentController.compoButton.itemResult.show(wcoin, sbid, this._lightSymbol(sbid)),
      );
      this.winSteps.add(index * distance + STEPS.shown, () => game().componentController.compoButton.itemResult.hide());
    });
  }

  /** Lights the symbol and the wilds from the left, up to the first reel with neither. Returns the reels lit. */
  private _lightSymbol(symbol: number): number {
    const matches = this.listLineScroll.map(({ visibleCells }) =>
      visibleCells.filter(({ type }) => type === symbol || type === WILD),
    );
    const gap = matches.findIndex((cells) => cells.length === 0);
    const lit = gap < 0 ? matches : matches.slice(0, gap);
    for (const cell of this.bringOut(lit.flat())) cell.playMovie();
    return lit.length;
  }
}
