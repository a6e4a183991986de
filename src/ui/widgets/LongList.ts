import type { Container } from 'pixi.js';
import { ScrollArea } from '../themed/ScrollArea.ts';

/** A list that may be longer than its room. Then it is dragged behind a window. */
export class LongList extends ScrollArea {
  constructor(rows: Container, width: number, height: number, room: number) {
    const isLonger = height > room;
    super(rows, { mask: isLonger, scrollX: false, scrollY: isLonger });
    this.width = width;
    this.height = Math.min(height, room);
  }
}
