import { gsap } from 'gsap';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import type { ColumnSpin, ReelLook } from './ReelLook.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import type { SlotCellBase } from './SlotCellBase.ts';

/** Cells above the window; with those below it they fill it while the column moves. */
const above = 2;
const cellsInAll = 7;

/**
 * A reel: a column of cells behind a window. It never has more cells than these: a roll is one short way,
 * gone again and again with other symbols, and each pass begins with what the last one ended with.
 */
export abstract class SlotColumnBase<Cell extends SlotCellBase = SlotCellBase> extends SlotCompo {
  listItem: Cell[] = [];

  private _roll?: gsap.core.Tween;
  private _stop?: Delay;
  private _spin?: ColumnSpin;

  constructor(
    /** The reel of the result that it shows, from 0 at the left. */
    public id: number,
    protected readonly look: ReelLook,
  ) {
    super();
  }

  protected abstract makeCell(): Cell;

  /** The symbols that a roll shows. */
  protected abstract get rollingSymbols(): readonly number[];

  protected build(): void {
    for (let index = 0; index < cellsInAll; index++) {
      const cell = this.addChild(this.makeCell());
      cell.init();
      cell.label = `item${index}`;
      cell.position.set(0, index * this.look.pitch);
      this.listItem.push(cell);
    }
    this.y = this.startY;
    this.randomItem();
  }

  /** The place of rest. */
  get startY(): number {
    return this.look.firstRow - above * this.look.pitch;
  }

  /** The cells that are seen, from the top. */
  get visibleCells(): Cell[] {
    return this.listItem.slice(above, above + this.look.rows);
  }

  randomItem(): void {
    for (const cell of this.listItem) cell.changeIcon(this.randomSymbol());
    this.hiddenItemOutsite();
  }

  /** What stands in the middle when the game opens. */
  setItemFirst(id: number): void {
    const middle = this.visibleCells[Math.floor(this.look.rows / 2)]!;
    middle.changeIcon(id);
    this.addChild(middle);
  }

  hiddenItemOutsite(): void {
    const visible = this.visibleCells;
    for (const cell of this.listItem) cell.visible = visible.includes(cell);
  }

  /** Ends the effects of the last wins; from now on the column may move. */
  stopEffect(): void {
    for (const cell of this.listItem) {
      cell.stopEffect();
      cell.visible = true;
    }
  }

  /** Turns until the spin's passes are over, and stops on the result. */
  playEffectScroll(spin: ColumnSpin): void {
    this.halt();
    this._spin = spin;
    const { pass, windUp, to } = this.look.motion;
    const roll = pass * (spin.passes + 1);
    if (!windUp) {
      this._stop = this.after((spin.delay ?? 0) + roll, () => this.stop());
      this._roll = this.keep(gsap.delayedCall(spin.delay ?? 0, () => this.roll()));
      return;
    }
    this._roll = gsap.to(this, {
      y: this.below(to),
      delay: spin.delay ?? 0,
      duration: windUp.secondsPerPass * spin.passes,
      ease: windUp.ease,
      onComplete: () => {
        this.copyHead();
        this.roll();
        this._stop = this.after(roll, () => this.stop());
      },
    });
  }

  /** The running roll goes on at another speed, and ends when it would have ended. */
  changePass(seconds: number): void {
    this._roll?.timeScale(this.look.motion.pass / seconds);
  }

  /** Puts the reel's share of the result into the window. */
  showResult(): void {
    const symbols = slot().gameBoard.listResult[this.id] ?? [];
    this.visibleCells.forEach((cell, row) => cell.changeIcon(symbols[row] ?? cell.type));
  }

  protected playStopSound(): void {
    slot().soundController.cue('scrollEnd');
  }

  protected randomSymbol(): number {
    const symbols = this.rollingSymbols;
    return symbols[NumberUtils.randRange(0, symbols.length - 1)]!;
  }

  private roll(): void {
    const { pass, from, to } = this.look.motion;
    this._roll = gsap.fromTo(
      this,
      { y: this.below(from) },
      { y: this.below(to), duration: pass, ease: 'none', repeat: -1, onRepeat: () => this.shuffle() },
    );
  }

  /** New symbols, but the lower cells show what the upper ones have just shown a pass higher. */
  private shuffle(): void {
    const seen = this.listItem.map((cell) => cell.itemIcon.textures);
    for (const cell of this.listItem) cell.changeRollingIcon(this.randomSymbol());
    const { to, from } = this.look.motion;
    this.listItem.forEach((cell, index) => {
      const pictures = seen[index - (to - from)];
      if (pictures) cell.showPictures(pictures);
    });
  }

  /** From now on all is a blur, and the lower cells repeat the upper ones. */
  private copyHead(): void {
    for (const cell of this.listItem) cell.changeRollingIcon(cell.type);
    const { to, from } = this.look.motion;
    for (let index = cellsInAll - 1; index >= to - from; index--) {
      this.listItem[index]!.showPictures(this.listItem[index - (to - from)]!.itemIcon.textures);
    }
  }

  private stop(): void {
    const { settle, drop } = this.look.motion;
    const spin = this._spin;
    this._roll?.kill();
    this.playStopSound();
    this.y = this.below(drop);
    if (spin?.isFake) for (const cell of this.visibleCells) cell.changeIcon(cell.type);
    else this.showResult();
    spin?.onStop?.();
    gsap.to(this, {
      y: this.startY,
      duration: spin?.settleSeconds ?? settle.seconds,
      ease: settle.ease,
      onComplete: () => {
        this.hiddenItemOutsite();
        spin?.onSettled?.();
      },
    });
  }

  private halt(): void {
    gsap.killTweensOf(this);
    this._roll?.kill();
    this._stop?.kill();
  }

  private below(symbols: number): number {
    return this.startY + symbols * this.look.pitch;
  }
}
