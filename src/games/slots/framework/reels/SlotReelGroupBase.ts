import { gsap } from 'gsap';
import { Container, Graphics } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { slot } from '../slot.ts';
import type { SlotBoardBase } from '../SlotBoardBase.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import type { SlotDisplayBase } from '../SlotDisplayBase.ts';
import type { ColumnSpin, ReelLook } from './ReelLook.ts';
import type { SlotCellBase } from './SlotCellBase.ts';
import type { SlotColumnBase } from './SlotColumnBase.ts';
import { WinStepTimeline } from './WinStepTimeline.ts';

/** The place of the reels on their layer: over whatever was laid there first, under the bars. */
const layerPlace = 1;

/**
 * The reels behind their window. This class turns and stops them; what a result shows and what follows it
 * is the game's: see `LineReelGroup` for the usual course.
 */
export abstract class SlotReelGroupBase extends SlotCompo {
  listLineScroll: SlotColumnBase[] = [];
  containerScroll!: Container;
  protected abstract readonly look: ReelLook;
  protected readonly winSteps = new WinStepTimeline();

  private _window!: Graphics;
  private _nextSpin?: Delay;

  protected abstract makeColumn(index: number): SlotColumnBase;

  /** How a column turns to the result that is on the board now. */
  protected abstract spinOf(index: number): ColumnSpin;

  /** All columns stand still. */
  protected abstract showResult(): void;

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
    this.listLineScroll = columns.map((x, index) => {
      const column = this.containerScroll.addChild(this.makeColumn(index));
      column.label = `line${index}`;
      column.x = x;
      column.init();
      return column;
    });
    this._window = this.addChild(new Graphics().rect(window.x, window.y, window.width, window.height).fill(0xffffff));
    this.showWindow(true);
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
    this.turn(this.listLineScroll);
  }

  /** All these columns start at once; the result is shown when the last of them stands still. */
  protected turn(columns: SlotColumnBase[]): void {
    let turning = columns.length;
    for (const column of columns) {
      const spin = this.spinOf(this.listLineScroll.indexOf(column));
      const onSettled = (): void => {
        spin.onSettled?.();
        if (--turning === 0) this.showResult();
      };
      column.playEffectScroll({ ...spin, onSettled });
    }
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

  cellAt({ reel, row }: Cell): SlotCellBase {
    return this.listLineScroll[reel]!.visibleCells[row]!;
  }

  get visibleCells(): SlotCellBase[] {
    return this.listLineScroll.flatMap((column) => column.visibleCells);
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
