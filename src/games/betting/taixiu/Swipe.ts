import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type {} from './game.ts';

export type SwipeDirection = 'left' | 'right';

/** Follows one pointer from its press, and reports a sideways swipe at most once for each gesture. */
export class Swipe {
  /** The last gesture moved too far for a tap. Stays set until the next press, since the tap comes after the release. */
  hasMoved = false;
  private _start?: PointData & { pointerId: number };

  press(pointerId: number, { x, y }: PointData): void {
    this._start = { pointerId, x, y };
    this.hasMoved = false;
  }

  /** Undefined while the distance is too short, and for a mostly vertical move. */
  move(pointerId: number, { x, y }: PointData): SwipeDirection | undefined {
    if (this._start?.pointerId !== pointerId) return undefined;
    const [dx, dy] = [x - this._start.x, y - this._start.y];
    if (Math.abs(dx) + Math.abs(dy) <= (PreLoaderConfig.DistancePointToTween ?? Infinity)) return undefined;
    this.cancel();
    this.hasMoved = true;
    if (Math.abs(dx) <= Math.abs(dy)) return undefined;
    return dx < 0 ? 'left' : 'right';
  }

  cancel(): void {
    this._start = undefined;
  }
}
