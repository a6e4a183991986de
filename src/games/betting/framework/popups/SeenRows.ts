import { Container, Rectangle } from 'pixi.js';

export interface Row {
  /** To the top of the next row. */
  height: number;
  make(): Container;
}

/** What is seen of the rows. */
interface RowWindow {
  height: number;
  /** How far the rows have been scrolled up. */
  scrolled(): number;
}

/** Rows under each other that exist only while they are in sight: those of a long visit take too long to make. */
export class SeenRows extends Container {
  private _rows: readonly Row[] = [];
  private readonly _made = new Map<Row, Container>();
  private _shownAt = 0;

  constructor(private readonly _window: RowWindow) {
    super({ label: 'rows' });
    this.boundsArea = new Rectangle();
    this.onRender = () => {
      if (_window.scrolled() !== this._shownAt) this._show();
    };
  }

  /** Rows that were there before stay as they are. */
  setRows(rows: readonly Row[]): void {
    this._rows = rows;
    const height = rows.reduce((sum, row) => sum + row.height, 0);
    this.boundsArea = new Rectangle(0, 0, height && 1, height);
    this._show();
  }

  private _show(): void {
    const top = (this._shownAt = this._window.scrolled());
    const gone = new Set(this._made.keys());
    let y = 0;
    for (const row of this._rows) {
      if (y + row.height > top && y < top + this._window.height) {
        gone.delete(row);
        this._madeOf(row).y = y;
      }
      y += row.height;
    }
    for (const row of gone) {
      this._made.get(row)!.destroy({ children: true });
      this._made.delete(row);
    }
  }

  private _madeOf(row: Row): Container {
    const made = this._made.get(row) ?? this.addChild(row.make());
    this._made.set(row, made);
    return made;
  }
}
