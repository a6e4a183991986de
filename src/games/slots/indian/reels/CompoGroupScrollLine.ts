import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import type { WinRecord } from '../../../../net/protocol/slots.ts';
import { countedCells, indianSymbols, winningCells } from '../../../../rules/slots/columnChoice.ts';
import type { ColumnSpin } from '../../framework/reels/ReelLook.ts';
import { SlotReelGroupBase } from '../../framework/reels/SlotReelGroupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { game } from '../game.ts';
import type { IndianDisplayController } from '../IndianDisplayController.ts';
import type { IndianGameBoard } from '../IndianGameBoard.ts';
import { reelLook } from './reelLook.ts';
import { ScrollLine } from './ScrollLine.ts';

/** The shades over the top and the bottom row. `xs` holds their place for one to five chosen columns. */
const SHADE = { xs: [72, 216, 356, 504, 648], ys: [60, 330], width: 580, height: 136, seconds: 0.5 };
const FEWEST_SCATTERS = 3;
/** Seconds from one win's highlight to the next, and between two rounds of highlights. */
const STEP_SECONDS = 1;
const ROUND_PAUSE = 0.5;
/** Within a run all highlights fit into `highlights` seconds, and the step ends `rest` seconds after them. */
const FREE_SECONDS = { highlights: 2, rest: 0.3 };
const SECONDS_TO_NEXT_SPIN = 1;

/** Five reels of three rows. Right of the chosen columns only the middle row counts, and the other two are shaded. */
export class CompoGroupScrollLine extends SlotReelGroupBase<ScrollLine, IndianGameBoard, IndianDisplayController> {
  protected readonly Column = ScrollLine;
  protected readonly look = reelLook();
  private _shades: Sprite[] = [];

  protected override build(): void {
    super.build();
    const { scatter, wilds } = indianSymbols;
    for (const column of this.listLineScroll) column.setItemFirst(column.id % 2 === 0 ? scatter : wilds[0]!);
    const { xs, ys, width, height } = SHADE;
    const look = { texture: Texture.WHITE, tint: 0, alpha: 0.5, width, height, x: xs[this.board.totalRowBet - 1] ?? 0 };
    this._shades = ys.map((y) => this.containerScroll.addChild(new Sprite({ ...look, y, label: 'maskLineChoice' })));
  }

  protected spinOf(reel: number): ColumnSpin {
    return { passes: 1.5 * reel + 6 };
  }

  /** `lastColumn` is the last chosen column, from 0. */
  updatePositionMaskLineChoice(lastColumn: number): void {
    const x = SHADE.xs[Math.min(lastColumn, SHADE.xs.length - 1)] ?? 0;
    for (const shade of this._shades) gsap.to(shade, { x, duration: SHADE.seconds, ease: 'none', overwrite: true });
  }

  playAnimationWinLineStep(): void {
    const { board } = this;
    if (board.locationItemScatter.length >= FEWEST_SCATTERS && board.totalFreeSpin > 0) {
      for (const cell of this.bringOut(this.cellsAt(board.countedScatters))) cell.playEffectScatter();
    }
    this._collectBonusSymbols();
    if (board.isStartFreeSpin) {
      this.display.goOn('wins');
      return;
    }
    if (board.spinWin > 0) game().componentController.compoButton.updateCoinWin();
    if (board.isFreeSpin && !board.isEndFree) this._showFreeWins();
    else this._showWins();
  }

  playBonusGameItemsEffect(): void {
    const cells = countedCells(this.shown, this.board.playedColumns, indianSymbols.bonus);
    for (const cell of cells.flat()) this.cellAt(cell).playEffect();
  }

  private _collectBonusSymbols(): void {
    if (!this.board.isBonusLine) {
      this.display.showMeter();
      return;
    }
    this.playBonusGameItemsEffect();
    this.display.effectCollectMiniGame.showEffect();
  }

  /** In manual play the highlights repeat until the next spin, and the player need not wait for them. */
  private _showWins(): void {
    const { board, display } = this;
    const { resultData: wins, isEndFree, isAutoSpin, typeWin } = board;
    wins.forEach((win, index) => this.winSteps.add((index + 1) * STEP_SECONDS, () => this._playItemWinEffect(win)));
    this.winSteps.play(isAutoSpin ? undefined : ROUND_PAUSE);
    const seconds = (wins.length + 1) * STEP_SECONDS;
    if (isEndFree) {
      display.schedule(seconds, () => display.goOn('wins'));
      return;
    }
    if (board.spinWin > 0 && typeWin !== WinClass.normal) display.effectWin.showEffectWin(typeWin, board.coinWin);
    display.goOn('wins', seconds + SECONDS_TO_NEXT_SPIN);
  }

  private _showFreeWins(): void {
    const { display } = this;
    const { resultData: wins, countedScatters } = this.board;
    const step = Math.min(STEP_SECONDS, FREE_SECONDS.highlights / Math.max(1, wins.length));
    wins.forEach((win, index) => display.schedule(index * step, () => this._playItemWinEffect(win)));
    if (countedScatters.length > 0) {
      const release = display.hold();
      display.extraSpins.play(countedScatters, () => release(0));
    }
    display.schedule(wins.length * step + FREE_SECONDS.rest, () => display.goOn('wins', SECONDS_TO_NEXT_SPIN));
  }

  /** Lights the cells of one win and shows it in the result box. */
  private _playItemWinEffect({ sbid, wcoin }: WinRecord): void {
    const columns = winningCells(this.shown, this.board.playedColumns, sbid);
    for (const cell of this.bringOut(this.cellsAt(columns.flat()))) cell.playEffect();
    this.display.showItemsWinAndCoinWinForLine(wcoin, sbid, columns.length);
  }
}
