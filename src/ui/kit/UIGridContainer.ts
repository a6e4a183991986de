import { UILayoutContainer } from './UILayoutContainer.ts';

/** Places its children on a grid of so many rows, filled column by column, or of so many columns, filled row by row. */
export class UIGridContainer extends UILayoutContainer {
  private _row = 1;
  private _column = 0;

  /** From now on so many rows; one more without a number. */
  addRow(rows?: number): void {
    this._column = 0;
    this._row = rows || this._row + 1;
    this._update();
  }
  addColumn(columns?: number): void {
    this._row = 0;
    this._column = columns || this._column + 1;
    this._update();
  }

  protected placeChildren(): void {
    const { _row: rows, _column: columns, space } = this;
    this.children.forEach((child, index) => {
      const column = rows ? Math.floor(index / rows) : index % columns;
      const row = rows ? index % rows : Math.floor(index / columns);
      child.x = ((this.widthCustom || child.width) + space) * column;
      child.y = ((this.heightCustom || child.height) + space) * row;
    });
  }
}
