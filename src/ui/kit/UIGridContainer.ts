import type { ContainerChild } from 'pixi.js';
import { UIControl } from './UIControl.ts';

/** Places its children on a grid of so many rows, filled column by column, or of so many columns, filled row by row. */
export class UIGridContainer extends UIControl {
  private _row = 1;
  private _column = 0;
  private _widthCustom = 0;
  private _heightCustom = 0;
  private _space = 0;

  private isAdding = false;

  constructor(private readonly autoUpdate = false) {
    super();
    this.on('childRemoved', () => this._update());
    this.onRender = () => this._isDirty && this.updatePositionChild();
  }

  /** Width of every cell; 0 takes that of each child. */
  get widthCustom(): number {
    return this._widthCustom;
  }
  set widthCustom(value: number) {
    if (this._widthCustom === value) return;
    this._widthCustom = value;
    this._update();
  }
  get heightCustom(): number {
    return this._heightCustom;
  }
  set heightCustom(value: number) {
    if (this._heightCustom === value) return;
    this._heightCustom = value;
    this._update();
  }
  /** Gap between the cells, both ways. */
  get space(): number {
    return this._space;
  }
  set space(value: number) {
    if (this._space === value) return;
    this._space = value;
    this._update();
  }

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

  override addChild<U extends ContainerChild[]>(...children: U): U[0] {
    // The scene graph adds several children through this method one by one.
    const isOutermost = !this.isAdding;
    this.isAdding = true;
    const first = super.addChild(...children);
    if (isOutermost) {
      this.isAdding = false;
      this._update();
    }
    return first;
  }
  override addChildAt<U extends ContainerChild>(child: U, index: number): U {
    const added = super.addChildAt(child, index);
    this._update();
    return added;
  }

  updatePositionChild(): void {
    this._isDirty = false;
    const { _row: rows, _column: columns, _space: space } = this;
    if (!rows && !columns) return;
    this.children.forEach((child, index) => {
      const column = rows ? Math.floor(index / rows) : index % columns;
      const row = rows ? index % rows : Math.floor(index / columns);
      child.x = ((this._widthCustom || child.width) + space) * column;
      child.y = ((this._heightCustom || child.height) + space) * row;
    });
    this.emit('layout');
  }

  _update(): void {
    this._isDirty = true;
    if (this.autoUpdate) this.updatePositionChild();
  }
}
