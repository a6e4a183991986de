import { BLANK, isBigShip, isFullReel } from '../../../../rules/slots/super777.ts';
import type { ColumnSpin } from '../../framework/reels/ReelLook.ts';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { FILLER, FULL_REEL, HEIGHT_ITEM } from './reelLook.ts';
import { ScrollItem } from './ScrollItem.ts';

/** A reel on which symbols alternate with blank stops. Its layout follows from each result alone. */
export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected readonly Cell = ScrollItem;
  protected readonly rollingSymbols = FILLER;

  protected override randomSymbol(index: number): number {
    return index % 2 === 0 ? super.randomSymbol(index) : BLANK;
  }

  get isScrollFullItem(): boolean {
    return isFullReel(this._symbols);
  }

  checkListLineHaveShip(): boolean {
    return isBigShip(this._symbols);
  }

  override playEffectScroll(spin: ColumnSpin): void {
    // The reel winds up as it stands; the layout of its last result ends where the fast passes begin.
    this.after(this.look.motion.windUp?.seconds ?? 0, () => this._layOut(false, false));
    super.playEffectScroll(spin);
  }

  override showResult(): void {
    super.showResult();
    const [above, below] = this._neighbours;
    const symbols = this._symbols;
    above.changeIcon(this._peekingBeside(symbols[0]));
    below.changeIcon(this._peekingBeside(symbols.at(-1)));
    this._layOut(this.isScrollFullItem, this.checkListLineHaveShip());
  }

  override hiddenItemOutsite(): void {
    super.hiddenItemOutsite();
    for (const cell of this._neighbours) cell.visible = true;
  }

  private get _symbols(): number[] {
    return this.visibleCells.map(({ type }) => type);
  }

  /** The two cells that peek into the window. */
  private get _neighbours(): [above: ScrollItem, below: ScrollItem] {
    const first = this.listItem.indexOf(this.visibleCells[0]!);
    return [this.listItem[first - 1]!, this.listItem[first + this.look.rows]!];
  }

  private _peekingBeside(symbol?: number): number {
    return symbol === BLANK ? super.randomSymbol(0) : BLANK;
  }

  private _layOut(isFull: boolean, isShip: boolean): void {
    const cells = this.visibleCells;
    const lowest = cells.at(-1)!;
    cells.forEach((cell, row) => {
      cell.scaleWhenFullItem(isFull);
      cell.y = this.listItem.indexOf(cell) * HEIGHT_ITEM + (isFull ? FULL_REEL.lower[row]! : 0);
      cell.renderable = !isShip || cell === lowest;
    });
    if (isShip) lowest.changeIconSpecial();
  }
}
