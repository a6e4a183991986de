import { gsap } from 'gsap';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import type { ColumnSpin, ReelLook } from './ReelLook.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import type { SlotCellBase } from './SlotCellBase.ts';

const USUAL_CELLS = { count: 7, above: 2 };

/**
 * A reel: a column of cells behind a mask. A roll moves it over one short distance again and again with new symbols,
 * and each pass begins with the pictures that the last one ended with, so it needs no further cells.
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

  protected abstract readonly Cell: new () => Cell;

  /** The symbols that may pass by in a roll. */
  protected abstract get rollingSymbols(): readonly number[];

  protected build(): void {
    for (let index = 0; index < this._cells.count; index++) {
      const cell = this.addChild(new this.Cell());
      cell.init();
      cell.label = `item${index}`;
      cell.position.set(0, index * this.look.pitch);
      this.listItem.push(cell);
    }
    this.y = this.startY;
    this.randomItem();
  }

  private get _cells(): { count: number; above: number } {
    return this.look.cells ?? USUAL_CELLS;
  }

  private get _wrap(): number {
    const { to, from, wrap = to - from } = this.look.motion;
    return wrap;
  }

  /** The column's y at rest. */
  get startY(): number {
    return this.look.firstRow - this._cells.above * this.look.pitch;
  }

  /** The cells that are seen, from the top. */
  get visibleCells(): Cell[] {
    const { above } = this._cells;
    return this.listItem.slice(above, above + this.look.rows);
  }

  randomItem(): void {
    this.listItem.forEach((cell, index) => cell.changeIcon(this.randomSymbol(index)));
    this.hiddenItemOutsite();
  }

  /** Puts a symbol into the middle row, for the picture with which a game opens. */
  setItemFirst(id: number): void {
    const middle = this.visibleCells[Math.floor(this.look.rows / 2)]!;
    middle.changeIcon(id);
    this.addChild(middle);
  }

  /** Runs after each spin. Games whose neighbouring cells peek into the window override it. */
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
    this._halt();
    this._spin = spin;
    const { pass, windUp, to } = this.look.motion;
    const roll = pass * (spin.passes + 1);
    if (!windUp) {
      this._stop = this.after((spin.delay ?? 0) + roll, () => this._land());
      this._roll = this.keep(gsap.delayedCall(spin.delay ?? 0, () => this._startRoll()));
      return;
    }
    this._roll = gsap.to(this, {
      y: this._below(to),
      delay: spin.delay ?? 0,
      duration: (windUp.seconds ?? 0) + (windUp.secondsPerPass ?? 0) * spin.passes,
      ease: windUp.ease,
      onComplete: () => {
        this._copyHead();
        this._startRoll();
        this._stop = this.after(roll, () => this._land());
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
    slot().soundController.cue('playSoundScrollEnd');
  }

  /** The filler for a cell, counted from the top of the column. */
  protected randomSymbol(_index: number): number {
    const symbols = this.rollingSymbols;
    return symbols[NumberUtils.randRange(0, symbols.length - 1)]!;
  }

  private _startRoll(): void {
    const { pass, from, to } = this.look.motion;
    this._roll = gsap.fromTo(
      this,
      { y: this._below(from) },
      { y: this._below(to), duration: pass, ease: 'none', repeat: -1, onRepeat: () => this._shuffle() },
    );
  }

  /** Draws new symbols; the lower cells take over the pictures of the upper ones, so that the roll looks seamless. */
  private _shuffle(): void {
    const seen = this.listItem.map((cell) => cell.itemIcon.textures);
    this.listItem.forEach((cell, index) => cell.changeRollingIcon(this.randomSymbol(index)));
    const wrap = this._wrap;
    this.listItem.forEach((cell, index) => {
      const pictures = seen[index - wrap];
      if (pictures) cell.showPictures(pictures);
    });
  }

  /** Switches to the rolling pictures, and makes the lower cells repeat the upper ones. */
  private _copyHead(): void {
    for (const cell of this.listItem) cell.changeRollingIcon(cell.type);
    const wrap = this._wrap;
    for (let index = this.listItem.length - 1; index >= wrap; index--) {
      this.listItem[index]!.showPictures(this.listItem[index - wrap]!.itemIcon.textures);
    }
  }

  private _land(): void {
    const { settle, drop } = this.look.motion;
    const spin = this._spin;
    this._roll?.kill();
    this.playStopSound();
    this.y = this._below(drop);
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

  private _halt(): void {
    gsap.killTweensOf(this);
    this._roll?.kill();
    this._stop?.kill();
  }

  private _below(symbols: number): number {
    return this.startY + symbols * this.look.pitch;
  }
}
