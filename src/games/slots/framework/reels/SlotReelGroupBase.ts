import { gsap } from 'gsap';
import { Container, Graphics } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { Board, Cell } from '../../../../rules/slots/board.ts';
import type { Payline } from '../../../../rules/slots/lineWins.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';
import type { SlotBoardBase } from '../SlotBoardBase.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import type { SlotDisplayBase } from '../SlotDisplayBase.ts';
import type { ColumnSpin, ReelLook } from './ReelLook.ts';
import type { SlotColumnBase } from './SlotColumnBase.ts';
import { WinStepTimeline } from './WinStepTimeline.ts';

type CellOf<Column extends SlotColumnBase> = Column['listItem'][number];

/** Seconds in which the jackpot's symbols celebrate, before it is told how much they are worth. */
const jackpotShown = 2;
const jackpot = 100;
/** The place of the reels on their layer: over whatever was laid there first, under the bars. */
const layerPlace = 1;

/**
 * The reels behind their window. This class turns and stops them and shows a jackpot; what wins look like and what
 * follows them is the game's: see `LineReelGroup` for the usual course.
 */
export abstract class SlotReelGroupBase<Column extends SlotColumnBase = SlotColumnBase> extends SlotCompo {
  /** From the left. */
  listLineScroll: Column[] = [];
  containerScroll!: Container;
  protected abstract readonly look: ReelLook;
  protected readonly winSteps = new WinStepTimeline();

  private _window!: Graphics;
  private _nextSpin?: Delay;

  protected abstract makeColumn(index: number): Column;

  /** How a reel turns to the result that is on the board now. */
  protected abstract spinOf(reel: number): ColumnSpin;

  /** The reels stand still, and a jackpot, if there was one, has been celebrated. */
  protected abstract showWins(): void;

  protected get board(): SlotBoardBase {
    return slot().gameBoard;
  }
  protected get display(): SlotDisplayBase {
    return slot().displayController;
  }

  protected build(): void {
    this.eventMode = 'none';
    const { columns, window } = this.look;
    this.containerScroll = this.addChild(new Container({ label: 'containerScroll' }));
    this.listLineScroll = columns.map((x, index) => this.addColumn(index, x));
    this._window = this.addChild(new Graphics().rect(window.x, window.y, window.width, window.height).fill(0xffffff));
    this.showWindow(true);
  }

  protected addColumn(index: number, x: number): Column {
    const column = this.containerScroll.addChild(this.makeColumn(index));
    column.label = `line${index}`;
    column.x = x;
    column.init();
    return column;
  }

  /** Off, large effects may reach over the frame. */
  showWindow(on: boolean): void {
    this._window.visible = on;
    this.containerScroll.mask = on ? this._window : null;
  }

  /** Turns the reels to the result on the board. */
  playTurning(): void {
    this.resetItem();
    this.display.updateItemClick(false);
    const columns = this.columnsToTurn;
    let turning = columns.length;
    for (const column of columns) {
      const spin = this.spinOf(column.id);
      const onSettled = (): void => {
        spin.onSettled?.();
        if (--turning === 0) this.showResult();
      };
      column.playEffectScroll({ ...spin, onSettled });
    }
  }

  /** All columns start at once; the result is shown when the last of them stands still. */
  protected get columnsToTurn(): Column[] {
    return this.listLineScroll;
  }

  /** Goes on from the result on the board without turning to it. */
  resume(): void {
    for (const column of this.listLineScroll) column.showResult();
    this.showWins();
  }

  /** Asks for the spin that belongs to this one. */
  protected requestNext(): void {
    this.board.isInScroll = false;
    slot().requestController.sendRollNormal();
  }

  private showResult(): void {
    if (!this.board.isWinJackpot) {
      this.showWins();
      return;
    }
    for (const cell of this.visibleCells) if (cell.type === jackpot) cell.playMovieWinJackpot();
    const goOn = (): void => {
      this.board.isWinJackpot = false;
      // How large it was has been seen.
      this.board.typeWin = WinClass.normal;
      this.showWins();
    };
    const { compoExplosive } = slot().componentController;
    this.after(jackpotShown, () => {
      if (compoExplosive) compoExplosive.showEffect(640, 360, this.board.jackpotWin, goOn);
      else goOn();
    });
  }

  /** Takes everything away that the last result has shown. */
  resetItem(): void {
    this.display.resetStartMatch();
    for (const column of this.listLineScroll) column.stopEffect();
    this.winSteps.clear();
    this.parent?.setChildIndex(this, Math.min(layerPlace, this.parent.children.length - 1));
    this.showWindow(true);
    this.board.playedSoundLineWin = false;
  }

  cellAt({ reel, row }: Cell): CellOf<Column> {
    return this.listLineScroll[reel]!.visibleCells[row]!;
  }

  get visibleCells(): CellOf<Column>[] {
    return this.listLineScroll.flatMap((column) => column.visibleCells);
  }

  /** The symbols as they stand there, whatever the server's result was. */
  protected get shown(): Board {
    return this.listLineScroll.map((column) => column.visibleCells.map((cell) => cell.type));
  }

  /** The middle of a line's cells, as its layer sees them. */
  courseOf(line: Payline): PointData[] {
    const { columns, firstRow, pitch } = this.look;
    return line.map((row, reel) => ({ x: this.x + columns[reel]!, y: this.y + firstRow + (row - 1) * pitch }));
  }

  pauseTimeLineWinStep(): void {
    this.winSteps.pause();
  }
  resumeTimeLineWinStep(): void {
    this.winSteps.resume();
  }

  // The next automatic or free spin: one at most waits.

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

  /** The popup that announced free spins has gone: the first one begins. */
  playTurningFakeHideStartFree(): void {
    this.display.startSpin();
  }

  /** A heavy stop shakes the reels. */
  protected shake(distance = 20): void {
    gsap.killTweensOf(this, 'y');
    this.y = this._restY ??= this.y;
    gsap.to(this, { y: this.y + distance, duration: 0.08, ease: 'none', yoyo: true, repeat: 1 });
  }
  private _restY?: number;

  override destroy(): void {
    this.winSteps.clear();
    super.destroy();
  }
}
