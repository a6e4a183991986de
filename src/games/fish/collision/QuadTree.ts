import { Rectangle } from 'pixi.js';
import { removeElementFromArray } from '../../../core/utilities/lists.ts';

interface Boxed {
  /** Where it was when it was last moved. */
  readonly box: Rectangle;
  /** Moves the box. */
  getBoundingCollision(): Rectangle;
}

/** Finds the boxes near another one. It is emptied and filled again on every frame, so it keeps its lists. */
export class QuadTree<T extends Boxed> {
  /** A level with more nodes splits. */
  static readonly MAX_OBJECTS = 200;
  static readonly MAX_LEVELS = 1;

  private readonly _listNodes: T[] = [];
  /** Top right, top left, bottom left, bottom right; they stay for the next split. */
  private _nodesQuadTree: QuadTree<T>[] = [];
  private _isSplit = false;

  constructor(
    private readonly _level: number,
    private readonly _bounds: Rectangle,
  ) {}

  clear(): void {
    this._listNodes.length = 0;
    if (this._isSplit) for (const quarter of this._nodesQuadTree) quarter.clear();
    this._isSplit = false;
  }

  insert(node: T): void {
    const box = node.getBoundingCollision();
    const quarter = this._isSplit ? this._nodesQuadTree[this.getIndex(box)] : undefined;
    if (quarter) return quarter.insert(node);
    this._listNodes.push(node);
    const isFull = this._listNodes.length > QuadTree.MAX_OBJECTS;
    if (isFull && this._level < QuadTree.MAX_LEVELS && !this._isSplit) this.split();
  }

  /** The nodes that may touch the box. An unsplit tree returns its own list, which must not be changed. */
  retrieve(list: T[], box: Rectangle): readonly T[] {
    if (!this._isSplit) return this._listNodes;
    list.length = 0;
    const quarter = this._nodesQuadTree[this.getIndex(box)];
    if (quarter) for (const node of quarter._listNodes) list.push(node);
    for (const node of this._listNodes) list.push(node);
    return list;
  }

  remove(node: T): boolean {
    if (removeElementFromArray(this._listNodes, node)) return true;
    return this._isSplit && this._nodesQuadTree.some((quarter) => quarter.remove(node));
  }

  isEmpty(): boolean {
    if (this._listNodes.length > 0) return false;
    return !this._isSplit || this._nodesQuadTree.every((quarter) => quarter.isEmpty());
  }

  split(): void {
    this._isSplit = true;
    if (!this._nodesQuadTree.length) this._nodesQuadTree = this._makeQuarters();
    const nodes = this._listNodes;
    let kept = 0;
    for (const node of nodes) {
      const quarter = this._nodesQuadTree[this.getIndex(node.box)];
      if (quarter) quarter.insert(node);
      else nodes[kept++] = node;
    }
    nodes.length = kept;
  }

  /** The quarter that holds the box wholly; −1 for a box that touches a middle line. */
  getIndex(box: Rectangle): number {
    const middleX = this._bounds.x + this._bounds.width / 2;
    const middleY = this._bounds.y + this._bounds.height / 2;
    const isLeft = box.x + box.width < middleX;
    const isTop = box.y + box.height < middleY;
    if ((!isLeft && box.x <= middleX) || (!isTop && box.y <= middleY)) return -1;
    if (isTop) return isLeft ? 1 : 0;
    return isLeft ? 2 : 3;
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
}
