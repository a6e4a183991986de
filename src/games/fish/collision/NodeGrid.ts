import type { Rectangle } from 'pixi.js';
import { checkCollision } from '../../../core/utilities/lists.ts';

interface Boxed {
  /** Where it was when it was last moved. */
  readonly box: Rectangle;
  /** Moves the box. */
  getBoundingCollision(): Rectangle;
}

/** Each way. The cells of a row must fit into the bits of a number. */
const CELLS = 16;

/**
 * Finds the boxes that touch another one: it looks only at those that begin in a cell in reach, as hundreds of fish ask
 * for the bullets around them. It is emptied and filled again on every frame, so it keeps its lists.
 */
export class NodeGrid<T extends Boxed> {
  /** In the order in which they came, with gaps where some were removed. */
  private readonly _nodes: (T | undefined)[] = [];
  private _count = 0;
  private _removed = 0;
  /** The last node of each cell, and for each node the one that came there before it; −1 at the end. */
  private readonly _last = new Int32Array(CELLS * CELLS).fill(-1);
  private readonly _before: number[] = [];
  /** For each row a bit for every cell with nodes: most fish swim where there are none. */
  private readonly _taken = new Int32Array(CELLS);
  private _widest = 0;
  private _tallest = 0;

  constructor(
    private readonly _width: number,
    private readonly _height: number,
  ) {}

  clear(): void {
    this._count = this._removed = this._widest = this._tallest = 0;
    this._last.fill(-1);
    this._taken.fill(0);
  }

  insert(node: T): void {
    const { x, y, width, height } = node.getBoundingCollision();
    const row = cellAt(y / this._height);
    const column = cellAt(x / this._width);
    const cell = row * CELLS + column;
    this._taken[row]! |= 1 << column;
    this._before[this._count] = this._last[cell]!;
    this._last[cell] = this._count;
    this._nodes[this._count++] = node;
    if (width > this._widest) this._widest = width;
    if (height > this._tallest) this._tallest = height;
  }

  /** Writes the nodes that touch the box to the list, from its start, and gives their number. */
  retrieve(list: T[], box: Rectangle): number {
    let found = 0;
    const left = cellAt((box.x - this._widest) / this._width);
    const right = cellAt((box.x + box.width) / this._width);
    const bottom = cellAt((box.y + box.height) / this._height);
    const inReach = (2 << right) - (1 << left);
    for (let row = cellAt((box.y - this._tallest) / this._height); row <= bottom; row++) {
      if (!(this._taken[row]! & inReach)) continue;
      for (let cell = row * CELLS + left; cell <= row * CELLS + right; cell++) {
        for (let i = this._last[cell]!; i >= 0; i = this._before[i]!) {
          const node = this._nodes[i];
          if (node && checkCollision(node.box, box)) list[found++] = node;
        }
      }
    }
    return found;
  }

  remove(node: T): void {
    const index = this._nodes.indexOf(node);
    if (index < 0 || index >= this._count) return;
    this._nodes[index] = undefined;
    this._removed++;
  }

  isEmpty(): boolean {
    return this._count === this._removed;
  }
}

/** Whatever lies beyond the edges counts to the cells there. */
function cellAt(share: number): number {
  if (share <= 0) return 0;
  return share < 1 ? Math.trunc(share * CELLS) : CELLS - 1;
}
