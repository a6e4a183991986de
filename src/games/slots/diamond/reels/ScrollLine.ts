import { gsap } from 'gsap';
import type { ColumnSpin } from '../../framework/reels/ReelLook.ts';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { game } from '../game.ts';
import { FILLER, HEIGHT_ITEM, SCATTER, WILD } from './reelLook.ts';
import { ScrollItem } from './ScrollItem.ts';
import { wildLayoutOf } from './wildLayout.ts';
import type { WildLayout } from './wildLayout.ts';

export const FILL_SECONDS = 0.5;
const MIDDLE_ROW = 1;
/** The only reel on which scatters pass by in a roll. */
const SCATTER_REEL = 1;

/** A reel whose wilds are parts of one tall picture, which can slide over the whole reel. */
export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected readonly Cell = ScrollItem;
  private _wild?: WildLayout | undefined;

  protected get rollingSymbols(): readonly number[] {
    return this.id === SCATTER_REEL ? [SCATTER, ...FILLER] : FILLER;
  }

  override playEffectScroll(spin: ColumnSpin): void {
    // Each wild cell would show the whole tall picture when it is uncovered.
    for (const cell of this.visibleCells) if (!cell.renderable) cell.changeIcon(this.randomSymbol(0));
    this.resetPositionAllItem();
    super.playEffectScroll(spin);
  }

  override showResult(): void {
    const { listResult, listRateDiamond } = game().gameBoard;
    const symbols = listResult[this.id] ?? [];
    const rates = listRateDiamond[this.id] ?? [];
    const cells = this.visibleCells;
    this.resetPositionAllItem();
    cells.forEach((cell, row) => cell.changeIcon(symbols[row] ?? cell.type, rates[row]));
    this.checkFillItemWild(symbols);
  }

  /** Lets one wild picture cover all wild rows of the reel. */
  checkFillItemWild(symbols: readonly number[]): void {
    const cells = this.visibleCells;
    this._wild = wildLayoutOf(symbols);
    if (!this._wild) return;
    cells[this._wild.row]!.y = this._rowY(this._wild.middle);
    for (const row of this._wild.hidden) cells[row]!.renderable = false;
  }

  /** Slides the wild over the whole reel, if the result says so. */
  playEffectFillWild(): void {
    if (!this._isFilled || !this._wild || this._wild.middle === MIDDLE_ROW) return;
    const wild = this.visibleCells[this._wild.row]!;
    const onComplete = (): void => {
      for (const cell of this.visibleCells) cell.renderable = cell === wild;
    };
    gsap.to(wild, { y: this._rowY(MIDDLE_ROW), duration: FILL_SECONDS, ease: 'none', onComplete });
  }

  /** This reel's factor in a symbol's number of ways. */
  getTotalItemById(symbol: number): number {
    return this._isFilled ? this.look.rows : Math.max(1, this.cellsFor(symbol).length);
  }

  /** The cells that show the symbol or a wild, covered ones included. */
  cellsFor(symbol: number): ScrollItem[] {
    return this.visibleCells.filter(({ type }) => type === symbol || type === WILD);
  }

  resetPositionAllItem(): void {
    this.listItem.forEach((cell, index) => {
      gsap.killTweensOf(cell);
      cell.y = index * HEIGHT_ITEM;
      cell.renderable = true;
    });
  }

  playEffectScrollFakeHideStartFree(): void {
    this.visible = true;
    gsap.fromTo(this, { y: this.startY - 4 * HEIGHT_ITEM }, { y: this.startY, duration: 0.4, ease: 'back.out(2)' });
  }

  private get _isFilled(): boolean {
    return game().gameBoard.fillUpColumn.includes(this.id);
  }

  private _rowY(row: number): number {
    return row * HEIGHT_ITEM - this.startY;
  }
}
