import { Rectangle } from 'pixi.js';
import { checkCollision } from '../../../core/utilities/lists.ts';

interface Boxed {
  /** Where it was when it was last moved. */
  readonly box: Rectangle;
  /** Moves the box. */
  getBoundingCollision(): Rectangle;
}

/** Cells of a level, each way. */
const CELLS = 16;

/**
 * Finds the boxes that touch another one. It is emptied and filled again on every frame, so it keeps its lists.
 * Hundreds of fish ask it for the bullets around them: a level looks only at those that begin in a cell in reach.
 */
export class QuadTree<T extends Boxed> {
  static readonly MAX_OBJECTS = 200;
  static readonly MAX_LEVELS = 1;

  /** In the order in which they came, with gaps where some were removed. */
  private readonly _listNodes: (T | undefined)[] = [];
  private _count = 0;
  private _removed = 0;
  /** The last node of each cell, and for each node the one that came there before it; −1 at the end. */
  private readonly _last = new Int32Array(CELLS * CELLS).fill(-1);
  private readonly _before: number[] = [];
  private _widest = 0;
  private _tallest = 0;
  /** Top right, top left, bottom left, bottom right; kept for the next split. */
  private _quarters: QuadTree<T>[] = [];
  private _isSplit = false;

  constructor(
    private readonly _level: number,
    private readonly _bounds: Rectangle,
  ) {}

  clear(): void {
    this._empty();
    this._isSplit = false;
    for (let i = 0; i < this._quarters.length; i++) this._quarters[i]!.clear();
  }

  insert(node: T): void {
    const box = node.getBoundingCollision();
    const quarter = this._isSplit ? this._quarterOf(box) : undefined;
    if (quarter) {
      quarter.insert(node);
      return;
    }
    this._add(node);
    const isFull = this._count > QuadTree.MAX_OBJECTS;
    if (isFull && this._level < QuadTree.MAX_LEVELS && !this._isSplit) this._split();
  }

  /** Writes the nodes that touch the box to the list, from its start, and gives their number. */
  retrieve(list: T[], box: Rectangle): number {
    const found = this._isSplit ? (this._quarterOf(box)?._collect(list, 0, box) ?? 0) : 0;
    return this._collect(list, found, box);
  }

  remove(node: T): boolean {
    const index = this._listNodes.indexOf(node);
    if (index >= 0 && index < this._count) {
      this._listNodes[index] = undefined;
      this._removed++;
      return true;
    }
    return this._isSplit && this._quarters.some((quarter) => quarter.remove(node));
  }

  isEmpty(): boolean {
    if (this._count > this._removed) return false;
    return !this._isSplit || this._quarters.every((quarter) => quarter.isEmpty());
  }

  private _empty(): void {
    this._count = this._removed = this._widest = this._tallest = 0;
    this._last.fill(-1);
  }

  private _add(node: T): void {
    const { x, y, width, height } = node.box;
    const cell = this._rowOf(y) * CELLS + this._columnOf(x);
    this._before[this._count] = this._last[cell]!;
    this._last[cell] = this._count;
    this._listNodes[this._count++] = node;
    if (width > this._widest) this._widest = width;
    if (height > this._tallest) this._tallest = height;
  }

  private _collect(list: T[], from: number, box: Rectangle): number {
    let found = from;
    const left = this._columnOf(box.x - this._widest);
    const right = this._columnOf(box.x + box.width);
    const bottom = this._rowOf(box.y + box.height);
    for (let row = this._rowOf(box.y - this._tallest); row <= bottom; row++) {
      for (let cell = row * CELLS + left; cell <= row * CELLS + right; cell++) {
        for (let i = this._last[cell]!; i >= 0; i = this._before[i]!) {
          const node = this._listNodes[i];
          if (node && checkCollision(node.box, box)) list[found++] = node;
        }
      }
    }
    return found;
  }

  private _columnOf(x: number): number {
    return cellAt((x - this._bounds.x) / this._bounds.width);
  }
  private _rowOf(y: number): number {
    return cellAt((y - this._bounds.y) / this._bounds.height);
  }

  private _split(): void {
    const nodes = this._listNodes.slice(0, this._count);
    if (!this._quarters.length) this._quarters = this._makeQuarters();
    this._empty();
    this._isSplit = true;
    for (const node of nodes) if (node) (this._quarterOf(node.box) ?? this)._add(node);
  }

  private _makeQuarters(): QuadTree<T>[] {
    const { x, y } = this._bounds;
    const [w, h] = [this._bounds.width / 2, this._bounds.height / 2];
    return [
      [x + w, y],
      [x, y],
      [x, y + h],
      [x + w, y + h],
    ].map(([left, top]) => new QuadTree<T>(this._level + 1, new Rectangle(left, top, w, h)));
  }

  /** The quarter that holds the box wholly; a box that touches a middle line belongs to none. */
  private _quarterOf(box: Rectangle): QuadTree<T> | undefined {
    const middleX = this._bounds.x + this._bounds.width / 2;
    const middleY = this._bounds.y + this._bounds.height / 2;
    const isLeft = box.x + box.width < middleX;
    const isTop = box.y + box.height < middleY;
    if (!isLeft && box.x <= middleX) return undefined;
    if (!isTop && box.y <= middleY) return undefined;
    return this._quarters[isTop ? (isLeft ? 1 : 0) : isLeft ? 2 : 3];
  }
}

/** Whatever lies beyond the edges counts to the cells there. */
function cellAt(share: number): number {
  if (share <= 0) return 0;
  return share < 1 ? Math.trunc(share * CELLS) : CELLS - 1;
}

/** Keeps the order and makes no new list. */
export function removeAt(list: unknown[], index: number): void {
  if (index < 0 || index >= list.length) return;
  for (let i = index + 1; i < list.length; i++) list[i - 1] = list[i];
  list.pop();
}
