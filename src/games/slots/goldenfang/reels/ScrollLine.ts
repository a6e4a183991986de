import { highSymbolsOf, LOW_SYMBOLS } from '../../../../rules/slots/symbolBet.ts';
import { LineBColumnBase } from '../../lineb/reels/LineBColumnBase.ts';
import { DRAGON, PHUC } from '../../lineb/symbols.ts';
import { game } from '../game.ts';
import { GoldenFangScrollItem } from './GoldenFangScrollItem.ts';

export class ScrollLine extends LineBColumnBase<GoldenFangScrollItem> {
  protected readonly Cell = GoldenFangScrollItem;

  /** The opening picture has dragons and Phuc in its middle row only. */
  private _isFirst = true;

  /** Low symbols are left out of free spins, and roll again from the last of them on. */
  protected get rollingSymbols(): readonly number[] {
    const { symbolBet, totalFreeSpin } = game().gameBoard;
    const high = highSymbolsOf(symbolBet);
    if (this._isFirst) return [...LOW_SYMBOLS, ...high];
    return totalFreeSpin > 0 ? [DRAGON, PHUC, ...high] : [DRAGON, PHUC, ...LOW_SYMBOLS, ...high];
  }

  override setItemFirst(symbol: number): void {
    super.setItemFirst(symbol);
    this._isFirst = false;
  }

  /** Turns the cells on which the collected dragons land into dragons. */
  showDragons(): void {
    for (const [reel, row] of game().gameBoard.listPositionDragon) {
      if (reel === this.id) this.visibleCells[row]!.changeIcon(DRAGON);
    }
  }
}
