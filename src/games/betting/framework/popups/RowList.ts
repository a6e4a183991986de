import { Container } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { ScrollBar } from '../../../../ui/themed/ScrollBar.ts';

export interface RowListLook {
  /** Holds `scrollBG` and `scrollThumb`. */
  atlas: string;
  width: number;
  height: number;
  /** From the top of one row to the top of the next; without it each row takes its own height. */
  pitch?: number;
}

const THUMB = { width: 9, height: 221 };

/** Rows under each other in a scrolling window, with a scroll bar at its right edge. */
export class RowList extends Container {
  readonly rows = new Container({ label: 'rows' });
  /** Hidden until its owner shows it. */
  readonly scrollBar: ScrollBar;
  private readonly _area = this.addChild(new ScrollArea(this.rows, { scrollX: false }));

  constructor(private readonly _look: RowListLook) {
    super();
    const { atlas, width, height } = _look;
    Object.assign(this._area, { width, height });
    const pictures = [texture(atlas, 'scrollBG'), texture(atlas, 'scrollThumb')];
    this.scrollBar = this.addChild(ScrollBar.FromTexture(this._area, pictures)!);
    Object.assign(this.scrollBar.thumb, THUMB);
    Object.assign(this.scrollBar, { x: width - THUMB.width, visible: false });
  }

  get overflows(): boolean {
    return this.rows.height > this._look.height;
  }

  /** Replaces the rows and scrolls to the top. */
  setRows(rows: readonly Container[]): void {
    for (const old of this.rows.removeChildren()) old.destroy({ children: true });
    let y = 0;
    for (const row of rows) {
      this.rows.addChild(row).y = y;
      y += this._look.pitch ?? row.height;
    }
    this.rows.y = 0;
    this.scrollBar.followContent();
  }
}
