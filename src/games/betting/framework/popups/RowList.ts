import { Container } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { ScrollBar } from '../../../../ui/themed/ScrollBar.ts';
import { SeenRows } from './SeenRows.ts';
import type { Row } from './SeenRows.ts';

export interface RowListLook {
  /** Holds `scrollBG` and `scrollThumb`. */
  atlas: string;
  width: number;
  height: number;
}

const THUMB = { width: 9, height: 221 };

/** Rows under each other in a scrolling window, with a scroll bar at its right edge. */
export class RowList extends Container {
  /** Hidden until its owner shows it. */
  readonly scrollBar: ScrollBar;
  private readonly _rows: SeenRows;

  constructor(private readonly _look: RowListLook) {
    super();
    const { atlas, width, height } = _look;
    this._rows = new SeenRows({ height, scrolled: () => -this._rows.y });
    const area = this.addChild(new ScrollArea(this._rows, { scrollX: false }));
    Object.assign(area, { width, height });
    const pictures = [texture(atlas, 'scrollBG'), texture(atlas, 'scrollThumb')];
    this.scrollBar = this.addChild(ScrollBar.FromTexture(area, pictures)!);
    Object.assign(this.scrollBar.thumb, THUMB);
    Object.assign(this.scrollBar, { x: width - THUMB.width, visible: false });
  }

  get overflows(): boolean {
    return this._rows.height > this._look.height;
  }

  /** Replaces the rows and scrolls to the top. */
  setRows(rows: readonly Row[]): void {
    this._rows.y = 0;
    this._rows.setRows(rows);
    this.scrollBar.followContent();
  }
}
