import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { ScrollItem } from './ScrollItem.ts';

/** Symbol 8 and the jackpot symbol are seen in results only. */
const ROLLING = [1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12, 13, 14];

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected readonly Cell = ScrollItem;
  protected readonly rollingSymbols: readonly number[] = ROLLING;
}
