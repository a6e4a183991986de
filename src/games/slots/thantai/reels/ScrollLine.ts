import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { game } from '../game.ts';
import { ScrollItem } from './ScrollItem.ts';
import { rollingSymbols } from '../symbols.ts';

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected readonly Cell = ScrollItem;
  protected readonly rollingSymbols: readonly number[] = rollingSymbols;

  /** The bonus game has its own sounds. */
  protected override playStopSound(): void {
    if (!game().displayController.isInBonusGame) super.playStopSound();
  }
}
