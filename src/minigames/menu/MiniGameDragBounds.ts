import type { Bounds, Container } from 'pixi.js';
import { slideTo } from '../shared/slideTo.ts';

/** Edges in stage pixels: `x` and `y` are the left and the top one, `width` and `height` the right and the bottom one. */
export interface Bounding {
  x: number;
  y: number;
  width: number;
  height: number;
}

const SLIDE_SECONDS = 0.5;

/** How far something from `start` to `end` must move to lie between two edges; the first edge wins. */
function wayInside(start: number, end: number, firstEdge: number, lastEdge: number): number {
  return start < firstEdge ? firstEdge - start : Math.min(0, lastEdge - end);
}

/** Brings one draggable object back when it is dropped partly outside. */
export class MiniGameDragBounds {
  /** Whether the children take input when no drag is running. */
  readonly childrenTakeInput: boolean;

  constructor(
    readonly object: Container,
    private _bounding: Bounding,
  ) {
    object.interactive = true;
    this.childrenTakeInput = object.interactiveChildren ?? true;
  }

  get bounding(): Bounding {
    return this._bounding;
  }

  setBounding(left: number, top: number, right: number, bottom: number): void {
    this._bounding = { x: left, y: top, width: right, height: bottom };
  }

  tweenToBounding(dropped: Bounds): void {
    const { object, bounding } = this;
    const dx = wayInside(dropped.left, dropped.right, bounding.x, bounding.width);
    const dy = wayInside(dropped.top, dropped.bottom, bounding.y, bounding.height);
    if (dx || dy) slideTo(object, { x: object.x + dx, y: object.y + dy }, SLIDE_SECONDS);
  }
}
