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
  private readonly watched = new Set<Container>();
  private readonly away = new Set<Container>();
  private rows: Row[] = [];
  private changed = true;
  private rested = 0;
  /** Where the content stood when the rows were last chosen. */
  private chosenAt = { x: 0, y: 0 };

  constructor(
    private readonly content: Container,
    /** Size of the window. */
    private readonly view: { x: number; y: number },
  ) {
    this.watch(content);
  }

  /** The rows must be looked at in the next frame. */
  invalidate(): void {
    this.changed = true;
  }

  /** Tells whether the content may have changed. `moving` content only has its rows chosen anew. */
  onFrame(moving: boolean): boolean {
    const looks = this.changed || (!moving && this.rows.length > 0 && ++this.rested > REST);
    if (looks) this.measure();
    const { x, y } = this.content;
    // The rows reach one screen further than the window on every side.
    const wayX = Math.abs(x - this.chosenAt.x);
    const wayY = Math.abs(y - this.chosenAt.y);
    if (looks || wayX > this.view.x / 2 || wayY > this.view.y / 2) this.choose();
    return looks;
  }

  private measure(): void {
    this.changed = false;
    this.rested = 0;
    this.rows = [];
    this.addRows(this.content, 0, 0);
    for (const child of this.content.children) {
      if (child.renderPipeId) continue;
      this.watch(child);
      const plain = !child.effects?.length && child.scale.x === 1 && child.scale.y === 1;
      if (plain) this.addRows(child, child.x - child.pivot.x, child.y - child.pivot.y);
    }
    // Moving one matrix is cheaper than the transforms of a thousand rows.
    if (this.rows.length) this.content.isRenderGroup = true;
  }

  private addRows(list: Container, x: number, y: number): void {
    if (list.children.length <= LONG_LIST) {
      for (const row of list.children) this.show(row);
      return;
    }
    for (const node of list.children) {
      const { minX, minY, maxX, maxY } = node.getLocalBounds();
      const [left, top] = [x + node.x, y + node.y];
      this.rows.push({
        node,
        left: left + minX * node.scale.x,
        top: top + minY * node.scale.y,
        right: left + maxX * node.scale.x,
        bottom: top + maxY * node.scale.y,
      });
    }
  }

  private choose(): void {
    const { x, y } = this.content;
    const { x: width, y: height } = this.view;
    this.chosenAt = { x, y };
    for (const { node, left, top, right, bottom } of this.rows) {
      const seen = right + x >= -width && left + x <= 2 * width && bottom + y >= -height && top + y <= 2 * height;
      if (seen) this.show(node);
      else if (node.renderable && !node.destroyed) {
        node.renderable = false;
        this.away.add(node);
      }
    }
  }

  private show(row: Container): void {
    if (this.away.delete(row) && !row.destroyed) row.renderable = true;
  }

  private watch(list: Container): void {
    if (this.watched.has(list)) return;
    this.watched.add(list);
    list.on('childAdded', () => this.invalidate());
    list.on('layout', () => this.invalidate());
    list.on('childRemoved', (row: Container) => {
      this.invalidate();
      // Rows are pooled: elsewhere they must be seen again.
      this.show(row);
    });
  }
}
