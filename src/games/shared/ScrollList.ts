import { Container } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { ScrollArea } from '../../ui/themed/ScrollArea.ts';
import { ScrollBar } from '../../ui/themed/ScrollBar.ts';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface ScrollListLayout extends Box {
  /** Pixels between two rows. */
  gap?: number;
  /** A scroll bar as high as the list. The thumb's `x` is relative to the bar. */
  bar?: { x: number; y: number; track: Texture; thumb: Omit<Box, 'y'> & { texture: Texture } };
}

/** Rows under each other in a window that scrolls. */
export class ScrollList extends Container {
  readonly layoutGroup = new Container();
  readonly scrollArea = this.addChild(new ScrollArea(this.layoutGroup, { scrollX: false }));
  readonly scrollBar?: ScrollBar;
  private readonly _gap: number;

  constructor({ x, y, width, height, gap = 0, bar }: ScrollListLayout) {
    super();
    this._gap = gap;
    Object.assign(this.scrollArea, { x, y, width, height });
    if (!bar) return;
    const { texture, ...thumb } = bar.thumb;
    this.scrollBar = this.addChild(ScrollBar.FromTexture(this.scrollArea, [bar.track, texture])!);
    this.scrollBar.position.set(bar.x, bar.y);
    this.scrollBar.visible = false;
    Object.assign(this.scrollBar.thumb, thumb);
  }

  /** Destroys the rows shown so far. */
  setRows(rows: Container[]): void {
    for (const old of this.layoutGroup.removeChildren()) old.destroy({ children: true });
    let y = 0;
    for (const row of rows) {
      this.layoutGroup.addChild(row).y = y;
      y += row.height + this._gap;
    }
    this.layoutGroup.y = 0;
  }

  /** Scrolls to the top, and shows the bar only when it is needed. */
  updateScrollBar(isNeeded = this.layoutGroup.height > this.scrollArea.height): void {
    if (!this.scrollBar) return;
    this.scrollBar.visible = isNeeded;
    if (this.scrollBar.moveThumb(0, 0)) this.scrollBar.scrollToThumb();
  }
}
