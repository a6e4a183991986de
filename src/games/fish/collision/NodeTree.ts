import { Rectangle } from 'pixi.js';

/** What a node follows: a place in the room, and how much larger than its box it is drawn. */
export interface NodeOwner {
  id: number;
  readonly stageX: number;
  readonly stageY: number;
  readonly hitScaleX?: number;
  readonly hitScaleY?: number;
}

/** A box around its owner in which bullets and fish meet. It never turns. */
export class NodeTree<T extends NodeOwner = NodeOwner> {
  /** Where the box was when it was last moved. */
  readonly box = new Rectangle();

  constructor(
    readonly owner: T,
    public width: number,
    public height: number,
  ) {}

  get id(): number {
    return this.owner.id;
  }

  updateSize(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }

  /** Moves the box to its owner. */
  getBoundingCollision(): Rectangle {
    const { owner, box } = this;
    box.width = this.width * Math.abs(owner.hitScaleX ?? 1);
    box.height = this.height * Math.abs(owner.hitScaleY ?? 1);
    box.x = owner.stageX - box.width / 2;
    box.y = owner.stageY - box.height / 2;
    return box;
  }
}
