/*
 * Gives the base column its cells and the symbols that may roll past. The list is built once and
 * shared by the columns, hence readonly.
 */
import { SlotColumnBase } from '../framework/reels/SlotColumnBase.ts';
import { ScrollItem } from './ScrollItem.ts';
import { symbols } from './symbols.ts';

/** The jackpot symbol is seen in results only. */
const rolling = [symbols.wild, symbols.scatter, symbols.dragon, ...symbols.beasts, ...symbols.plain];

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected makeCell(): ScrollItem {
    return new ScrollItem();
  }

  protected get rollingSymbols(): readonly number[] {
    return rolling;
  }
}
