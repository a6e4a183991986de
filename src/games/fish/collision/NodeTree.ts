import { Rectangle } from 'pixi.js';
import type { PointData } from 'pixi.js';

/** What a node follows: a place in the room. */
export interface NodeOwner {
  id: number;
  readonly stageX: number;
  readonly stageY: number;
}

const FULL_SIZE: PointData = { x: 1, y: 1 };

/** An axis-aligned hit box around a bullet or a fish. */
export class NodeTree<T extends NodeOwner = NodeOwner> {
  /** Where the box was when it was last moved. */
  readonly box = new Rectangle();

  constructor(
    readonly owner: T,
    public width: number,
    public height: number,
    /** How much larger than its box the owner is drawn; below 0 where it is mirrored. */
    private readonly _scale = FULL_SIZE,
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
    const { owner, box, _scale: scale } = this;
    box.width = this.width * Math.abs(scale.x);
    box.height = this.height * Math.abs(scale.y);
    box.x = owner.stageX - box.width / 2;
    box.y = owner.stageY - box.height / 2;
    return box;
  }
}
