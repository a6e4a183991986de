import type { Container } from 'pixi.js';

/** Shorter lists are drawn whole. */
const LONG_LIST = 40;
/** Frames after a change of the rows in which they may still be laid out. */
const SETTLING = 2;
/** Frames between two looks at lists that seem not to change. */
const REST = 15;

/**
 * Takes the rows of a long list that are out of sight out of drawing and hit testing.
 * The rows are the children of the content, or those of a list in it.
 */
export class RowCuller {
  private readonly lists = new Set<Container>();
  private readonly away = new Set<Container>();
  private wait = 0;

  constructor(
    private readonly content: Container,
    /** Size of the window. */
    private readonly view: { x: number; y: number },
  ) {
    this.watch(content);
  }

  /** The rows must be looked at in the next frame. */
  invalidate(): void {
    this.wait = Math.min(this.wait, 0);
  }

  /** Tells whether it looked at the rows in this frame. */
  onFrame(): boolean {
    if (this.wait-- > 0) return false;
    if (this.wait <= -SETTLING) this.wait = REST;
    this.update();
    return true;
  }

  private update(): void {
    this.cull(this.content, 0, 0);
    for (const child of this.content.children) {
      const plain = !child.renderPipeId && !child.effects?.length && child.scale.x === 1 && child.scale.y === 1;
      if (plain && child.children.length > LONG_LIST) this.watch(child);
      if (this.lists.has(child)) this.cull(child, child.x - child.pivot.x, child.y - child.pivot.y);
    }
  }

  private cull(list: Container, x: number, y: number): void {
    if (list.children.length <= LONG_LIST && !this.away.size) return;
    const { x: width, y: height } = this.view;
    // One more screen on every side, so that a quick fling doesn't run into empty rows.
    const left = -this.content.x - x - width;
    const top = -this.content.y - y - height;
    for (const row of list.children) {
      const { minX, minY, maxX, maxY } = row.getLocalBounds();
      const seen =
        row.x + maxX * row.scale.x >= left &&
        row.x + minX * row.scale.x <= left + 3 * width &&
        row.y + maxY * row.scale.y >= top &&
        row.y + minY * row.scale.y <= top + 3 * height;
      if (seen) this.show(row);
      else if (row.renderable) {
        row.renderable = false;
        this.away.add(row);
      }
    }
  }

  private show(row: Container): void {
    if (this.away.delete(row) && !row.destroyed) row.renderable = true;
  }

  private watch(list: Container): void {
    if (this.lists.has(list)) return;
    this.lists.add(list);
    // Moving one matrix is cheaper than the transforms of a thousand rows.
    if (list !== this.content) this.content.isRenderGroup = true;
    list.on('childAdded', () => this.invalidate());
    list.on('childRemoved', (row: Container) => {
      this.invalidate();
      // Rows are pooled: elsewhere they must be seen again.
      this.show(row);
      this.lists.delete(row);
    });
  }
}
