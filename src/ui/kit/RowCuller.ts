import type { Container } from 'pixi.js';

/** Shorter lists are drawn whole. */
const LONG_LIST = 40;
/** Frames between two checks of a long list, whose rows may move without notice. */
const REST = 30;

interface Row {
  node: Container;
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/**
 * Takes the rows of a long list that are out of sight out of drawing and hit testing.
 * The rows are the children of the content, or those of a list in it.
 */
export class RowCuller {
  private readonly _watched = new Set<Container>();
  private readonly _away = new Set<Container>();
  private _rows: Row[] = [];
  private _changed = true;
  private _rested = 0;
  /** Where the content stood when the rows were last chosen. */
  private _chosenAt = { x: 0, y: 0 };

  constructor(
    private readonly _content: Container,
    /** Size of the window. */
    private readonly _view: { x: number; y: number },
  ) {
    this._watch(_content);
  }

  /** The rows must be looked at in the next frame. */
  invalidate(): void {
    this._changed = true;
  }

  /** Tells whether the content may have changed. `moving` content only has its rows chosen anew. */
  onFrame(moving: boolean): boolean {
    const looks = this._changed || (!moving && this._rows.length > 0 && ++this._rested > REST);
    if (looks) this._measure();
    const { x, y } = this._content;
    // The rows reach one screen further than the window on every side.
    const wayX = Math.abs(x - this._chosenAt.x);
    const wayY = Math.abs(y - this._chosenAt.y);
    if (looks || wayX > this._view.x / 2 || wayY > this._view.y / 2) this._choose();
    return looks;
  }

  private _measure(): void {
    this._changed = false;
    this._rested = 0;
    this._rows = [];
    this._addRows(this._content, 0, 0);
    for (const child of this._content.children) {
      if (child.renderPipeId) continue;
      this._watch(child);
      const plain = !child.effects?.length && child.scale.x === 1 && child.scale.y === 1;
      if (plain) this._addRows(child, child.x - child.pivot.x, child.y - child.pivot.y);
    }
    // Moving one matrix is cheaper than the transforms of a thousand rows.
    if (this._rows.length) this._content.isRenderGroup = true;
  }

  private _addRows(list: Container, x: number, y: number): void {
    if (list.children.length <= LONG_LIST) {
      for (const row of list.children) this._show(row);
      return;
    }
    for (const node of list.children) {
      const { minX, minY, maxX, maxY } = node.getLocalBounds();
      const [left, top] = [x + node.x, y + node.y];
      this._rows.push({
        node,
        left: left + minX * node.scale.x,
        top: top + minY * node.scale.y,
        right: left + maxX * node.scale.x,
        bottom: top + maxY * node.scale.y,
      });
    }
  }

  private _choose(): void {
    const { x, y } = this._content;
    const { x: width, y: height } = this._view;
    this._chosenAt = { x, y };
    for (const { node, left, top, right, bottom } of this._rows) {
      const seen = right + x >= -width && left + x <= 2 * width && bottom + y >= -height && top + y <= 2 * height;
      if (seen) this._show(node);
      else if (node.renderable && !node.destroyed) {
        node.renderable = false;
        this._away.add(node);
      }
    }
  }

  private _show(row: Container): void {
    if (this._away.delete(row) && !row.destroyed) row.renderable = true;
  }

  private _watch(list: Container): void {
    if (this._watched.has(list)) return;
    this._watched.add(list);
    list.on('childAdded', () => this.invalidate());
    list.on('layout', () => this.invalidate());
    list.on('childRemoved', (row: Container) => {
      this.invalidate();
      // Rows are pooled: elsewhere they must be seen again.
      this._show(row);
    });
  }
}
