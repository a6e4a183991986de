import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';

/**
 * Grows or shrinks a node about the middle of its picture. The node's position isn't touched,
 * so whoever moves it meanwhile finds it where it was put.
 */
export class PressEffect {
  private _resting?: { scaleX: number; scaleY: number; pivotX: number; pivotY: number };

  constructor(
    private readonly _node: Container,
    /** Middle of the picture in the node's own units. */
    private readonly _middle: () => PointData,
  ) {}

  /** `factor` counts from the node's own scale. */
  play(factor: number, duration: number): void {
    this._resting ??= this._rest();
    const { scaleX, scaleY } = this._resting;
    this._tween(scaleX * factor, scaleY * factor, duration);
  }

  reset(duration: number): void {
    if (!this._resting) return;
    const { scaleX, scaleY } = this._resting;
    if (duration > 0) this._tween(scaleX, scaleY, duration, () => this._restore());
    else this._restore();
  }

  /** Notes how the node stands and lets it scale about its middle from there. */
  private _rest(): NonNullable<typeof this._resting> {
    const { _node: node } = this;
    const resting = { scaleX: node.scaleX, scaleY: node.scaleY, pivotX: node.pivot.x, pivotY: node.pivot.y };
    const { x, y } = this._middle();
    node.updateLocalTransform();
    const { a, b, c, d } = node.localTransform;
    const originX = a * (x - resting.pivotX) + c * (y - resting.pivotY);
    const originY = b * (x - resting.pivotX) + d * (y - resting.pivotY);
    node.origin.set(originX, originY);
    node.pivot.set(x - originX, y - originY);
    return resting;
  }

  private _restore(): void {
    const { _node: node, _resting: resting } = this;
    if (!resting || node.destroyed) return;
    stopTweensOf(node, 'scaleX,scaleY');
    node.scale.set(resting.scaleX, resting.scaleY);
    node.pivot.set(resting.pivotX, resting.pivotY);
    node.origin.set(0, 0);
    this._resting = undefined;
  }

  private _tween(scaleX: number, scaleY: number, duration: number, onComplete?: () => void): void {
    stopTweensOf(this._node, 'scaleX,scaleY');
    gsap.to(this._node, { scaleX, scaleY, duration, ease: 'none', onComplete });
  }
}
