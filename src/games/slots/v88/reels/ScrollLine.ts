import { GONG, WILD } from '../../../../rules/slots/gongs.ts';
import { highSymbolsOf, LOW_SYMBOLS } from '../../../../rules/slots/symbolBet.ts';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { game } from '../game.ts';
import { ScrollItem } from './ScrollItem.ts';

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected readonly Cell = ScrollItem;
  static readonly HEIGHT_ITEM = 158;

  /** The bet item chooses the high symbols, and free spins have no low ones. */
  protected get rollingSymbols(): readonly number[] {
    const { isFreeSpin, totalRowBet } = game().gameBoard;
    return [WILD, GONG, ...(isFreeSpin ? [] : LOW_SYMBOLS), ...highSymbolsOf(totalRowBet)];
  }

  getChildByID(symbol: number): ScrollItem | undefined {
    return this.visibleCells.find(({ type }) => type === symbol);
  }
}
