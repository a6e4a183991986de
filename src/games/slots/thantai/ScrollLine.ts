import { SlotColumnBase } from '../framework/reels/SlotColumnBase.ts';
import { ScrollItem } from './ScrollItem.ts';
import { symbols } from './symbols.ts';

const rolling = Array.from({ length: symbols.lowest }, (_, index) => index + 1);

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected makeCell(): ScrollItem {
    return new ScrollItem();
  }

  protected get rollingSymbols(): readonly number[] {
    return rolling;
  }
}
