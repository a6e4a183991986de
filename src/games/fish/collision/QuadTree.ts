import { Rectangle } from 'pixi.js';

interface Boxed {
  getBoundingCollision(): Rectangle;
}

/** Finds the boxes near another one. It is emptied and filled again on every frame. */
export class QuadTree<T extends Boxed> {
  static readonly MAX_OBJECTS = 200;
  static readonly MAX_LEVELS = 1;

  private readonly _listNodes: T[] = [];
  /** Top right, top left, bottom left, bottom right; kept for the next split. */
  private _quarters: QuadTree<T>[] = [];
  private _isSplit = false;

  constructor(
    private readonly _level: number,
    private readonly _bounds: Rectangle,
  ) {}

  clear(): void {
    this._listNodes.length = 0;
    this._isSplit = false;
    for (const quarter of this._quarters) quarter.clear();
  }

  insert(node: T): void {
    const quarter = this._isSplit ? this._quarterOf(node.getBoundingCollision()) : undefined;
    if (quarter) {
      quarter.insert(node);
      return;
    }
    this._listNodes.push(node);
    const isFull = this._listNodes.length > QuadTree.MAX_OBJECTS;
    if (isFull && this._level < QuadTree.MAX_LEVELS && !this._isSplit) this._split();
  }

  /** Everything that may touch the box. An unsplit tree lends its own list, which must not be changed. */
  retrieve(list: T[], box: Rectangle): readonly T[] {
    if (!this._isSplit) return this._listNodes;
    list.length = 0;
    const quarter = this._quarterOf(box);
    if (quarter) for (const node of quarter._listNodes) list.push(node);
    for (const node of this._listNodes) list.push(node);
    return list;
  }

  remove(node: T): boolean {
    const index = this._listNodes.indexOf(node);
    if (index >= 0) {
      removeAt(this._listNodes, index);
      return true;
    }
    return this._isSplit && this._quarters.some((quarter) => quarter.remove(node));
  }

  isEmpty(): boolean {
    if (this._listNodes.length > 0) return false;
    return !this._isSplit || this._quarters.every((quarter) => quarter.isEmpty());
  }

  private _split(): void {
    this._isSplit = true;
    if (!this._quarters.length) this._quarters = this._makeQuarters();
    const nodes = this._listNodes;
    let kept = 0;
    for (const node of nodes) {
      const quarter = this._quarterOf(node.getBoundingCollision());
      if (quarter) quarter.insert(node);
      else nodes[kept++] = node;
    }
    nodes.length = kept;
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

/** Keeps the order and makes no new list. */
export function removeAt(list: unknown[], index: number): void {
  if (index < 0 || index >= list.length) return;
  list.copyWithin(index, index + 1);
  list.pop();
}
