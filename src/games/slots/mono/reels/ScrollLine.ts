import { gsap } from 'gsap';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { game } from '../game.ts';
import { ScrollItem } from './ScrollItem.ts';
import { BIG_ROWS, BOTTOM_LINE, checkItemBig, checkItemFullLine, ORDINARY_SYMBOLS, WILD } from './symbols.ts';
import type { BigSymbolPart } from './symbols.ts';

/** Cells above the window, and as many below it. */
export const OUTER_CELLS = 2;
/** The one symbol that `getTotalItemById` leaves out. */
const NEVER_COUNTED = 8;

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected readonly Cell = ScrollItem;
  protected readonly rollingSymbols: readonly number[] = ORDINARY_SYMBOLS;

  /** The window's mask hides the outer cells. */
  override hiddenItemOutsite(): void {}

  showItem(): void {
    for (const cell of this.listItem) cell.visible = true;
  }

  /** The cells below the top row that hold this symbol or the wild. */
  getTotalItemById(symbol: number): number {
    const cells = this.visibleCells.slice(1);
    return cells.filter(({ type }) => type !== NEVER_COUNTED && (type === symbol || type === WILD)).length;
  }

  override showResult(): void {
    super.showResult();
    const notes = game().gameBoard.listMoneyReelResult[this.id] ?? [];
    this.visibleCells.forEach((cell, row) => cell.showMoney(notes[row] ?? 0));
    const part = checkItemFullLine(this.visibleCells.map(({ type }) => type));
    if (part.position) this._checkItemBigShowOnRollLine(part);
  }

  override stopEffect(): void {
    super.stopEffect();
    // Otherwise each covered cell would roll away with a tall picture of its own.
    this.listItem.forEach((cell, index) => {
      if (checkItemBig(cell.type)) cell.changeIcon(this.randomSymbol(index));
    });
  }

  /** Drops the column into the window from above. */
  playEffectScrollFakeHideStartFree(): void {
    this.visible = true;
    const from = this.startY - BIG_ROWS * this.look.pitch;
    gsap.fromTo(this, { y: from }, { y: this.startY, duration: 0.4, ease: 'back.out(2)' });
  }

  /** The cell at the window's edge shows the tall picture, behind the banknotes of the cells that it covers. */
  private _checkItemBigShowOnRollLine({ position, count }: BigSymbolPart): void {
    const { rows, pitch } = this.look;
    const [firstRow, ownRow] = position === BOTTOM_LINE ? [rows - count, rows - 1] : [count - BIG_ROWS, 0];
    const own = this.visibleCells[ownRow]!;
    this.listItem.forEach((cell, index) => {
      const row = index - OUTER_CELLS;
      cell.itemIcon.visible = cell === own || row < firstRow || row >= firstRow + BIG_ROWS;
    });
    own.itemIcon.y = (firstRow + (BIG_ROWS - 1) / 2 - ownRow) * pitch;
    this.setChildIndex(own, 0);
  }
}
