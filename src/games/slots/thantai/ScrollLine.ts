/*
 * Fills a reel column with ScrollItem cells and tells the base which symbols may roll by.
 */
import { SlotColumnBase } from '../framework/reels/SlotColumnBase.ts';
import { game } from './game.ts';
import { ScrollItem } from './ScrollItem.ts';
import { symbols } from './symbols.ts';

/**
 * Symbol ids from 1 up to and including symbols.lowest: 3 would give [1, 2, 3]. Shared by all
 * columns.
 */
const rolling = Array.from({ length: symbols.lowest }, (_, index) => index + 1);

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected makeCell(): ScrollItem {
    return new ScrollItem();
  }

  /** The bonus game has its own sounds. */
  protected override playStopSound(): void {
    if (!game().gameBoard.isMiniGame) super.playStopSound();
  }

  protected get rollingSymbols(): readonly number[] {
    return rolling;
  }
}
