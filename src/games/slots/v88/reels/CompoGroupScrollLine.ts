import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { WinRecord } from '../../../../net/protocol/slots.ts';
import { findSymbol } from '../../../../rules/slots/board.ts';
import { GONG, gongReels, holdsGong, PATTERN_REELS, WILD } from '../../../../rules/slots/gongs.ts';
import { sortByWin } from '../../../../rules/slots/sortByWin.ts';
import { BOUNCING_MOTION } from '../../framework/reels/ReelLook.ts';
import type { ColumnSpin, ReelLook } from '../../framework/reels/ReelLook.ts';
import { SlotReelGroupBase } from '../../framework/reels/SlotReelGroupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { PLATE_STAY_SECONDS } from '../bar/V88BigWinPlate.ts';
import { game } from '../game.ts';
import { symbolBackground, symbolFrames } from './ScrollItem.ts';
import { ScrollLine } from './ScrollLine.ts';
import { shownWays } from './shownWays.ts';

/** Seconds for which a winning symbol is off, and then on again, in one blink. */
const BLINK = { off: 0.4012, on: 0.3 };
/** From the start of one win's blinks to the next. */
const SECONDS_PER_WIN = 2 - BLINK.off;
const SECONDS_AFTER_WINS = 0.5;
/** The symbol from whose pictures the rows take their place. */
const MEASURED_SYMBOL = 3;

function reelLook(): ReelLook {
  const height = Math.max(symbolFrames(MEASURED_SYMBOL)[0]!.height, symbolBackground(MEASURED_SYMBOL)?.height ?? 0);
  return {
    atlas: atlas.item,
    columns: [0, 173, 344, 514.5, 686],
    firstRow: height / 2 - 23,
    rows: 3,
    pitch: ScrollLine.HEIGHT_ITEM,
    window: { x: -73, y: -25, width: 838, height: 478 },
    motion: BOUNCING_MOTION,
  };
}

export class CompoGroupScrollLine extends SlotReelGroupBase<ScrollLine> {
  protected readonly Column = ScrollLine;
  protected readonly look = reelLook();

  protected spinOf(reel: number): ColumnSpin {
    const spin = { passes: 1.5 * reel + PreLoaderConfig.NumberRepeatScroll };
    const rings = this._hasGongPattern && this.checkItemGongWin().includes(reel + 1);
    return rings ? { ...spin, onStop: () => game().soundController.playSoundScatter(reel + 1) } : spin;
  }

  /** The reels, counted from 1, whose result holds a wild or a gong. */
  checkItemGongWin(): number[] {
    return this.board.listResult.flatMap((symbols, reel) => (holdsGong(symbols) ? [reel + 1] : []));
  }

  private get _hasGongPattern(): boolean {
    return gongReels(this.board.listResult) >= PATTERN_REELS;
  }

  playAnimationWinLineStep(): void {
    const { resultData, typeWin } = this.board;
    const blinkSeconds = sortByWin(resultData).reduce((sum, win, index) => sum + this._addBlinks(win, index), 0);
    const countSeconds = game().componentController.compoButton.updateCoinWin(typeWin);
    this.winSteps.play(BLINK.off);
    this._playGongsAndWilds();
    this.checkStartSpin(typeWin === WinClass.normal ? blinkSeconds : countSeconds);
  }

  /** The largest win blinks three times, the others twice. Returns the seconds that the blinks take. */
  private _addBlinks(win: WinRecord, index: number): number {
    const start = index === 0 ? 0 : index * SECONDS_PER_WIN + 2 * BLINK.off;
    const blinks = index === 0 ? 3 : 2;
    for (let blink = 0; blink < blinks; blink++) {
      const at = start + blink * (BLINK.off + BLINK.on);
      this.winSteps.add(at, () => this.addClassWin(win.sbid, win.wcoin));
      this.winSteps.add(at + BLINK.off, () => this.playWinEffectReset());
    }
    return blinks * (BLINK.off + BLINK.on) - BLINK.on;
  }

  /** Shows one win on the panel, and hides its symbols. Wilds and gongs stay, since they play their movies. */
  addClassWin(symbol: number, coins: number): void {
    const panel = game().componentController.compoResultTop;
    const { cells, ways, reels } = shownWays(this.shown, symbol);
    panel.show();
    this.bringOut(this.cellsAt(cells));
    for (const cell of cells) {
      panel.showMatrixWinItem(this.look.rows * cell.reel + cell.row + 1);
      const item = this.cellAt(cell);
      if (item.type !== WILD && item.type !== GONG) item.hideItemWin();
    }
    panel.showInfoMatrixWinItem(ways, reels, symbol, coins);
  }

  playWinEffectReset(): void {
    for (const cell of this.visibleCells) cell.showItemWin();
  }

  private _playGongsAndWilds(): void {
    this.showWindow(false);
    if (this._hasGongPattern) for (const cell of findSymbol(this.shown, GONG)) this.cellAt(cell).playMovie();
    for (const cell of findSymbol(this.shown, WILD)) {
      this.cellAt(cell).playMovie();
      game().componentController.coinFlyPool.throwCoins(this.placeOf(cell));
    }
  }

  /** The bonus game waits until the win has been shown, and the announcement of free spins waits for the plate. */
  override checkStartSpin(seconds: number): void {
    const { isBounsGame, isStartFreeSpin, typeWin } = this.board;
    const display = game().displayController;
    const goOn = (): void => display.goOn('wins', display.pauseOf(seconds + SECONDS_AFTER_WINS));
    if (isBounsGame) display.schedule(seconds + SECONDS_AFTER_WINS, goOn);
    else if (isStartFreeSpin && typeWin !== WinClass.normal) display.schedule(seconds + PLATE_STAY_SECONDS, goOn);
    else goOn();
  }
}
