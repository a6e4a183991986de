import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';

/**
 * Grows or shrinks a node about the middle of its picture. The node's position isn't touched,
 * so whoever moves it meanwhile finds it where it was put.
 */
export class PressEffect {
  private resting?: { scaleX: number; scaleY: number; pivotX: number; pivotY: number };

  constructor(
    private readonly node: Container,
    /** Middle of the picture in the node's own units. */
    private readonly middle: () => PointData,
  ) {}

  /** `factor` counts from the node's own scale. */
  play(factor: number, duration: number): void {
    this.resting ??= this.rest();
    const { scaleX, scaleY } = this.resting;
    this.tween(scaleX * factor, scaleY * factor, duration);
  }

  reset(duration: number): void {
    if (!this.resting) return;
    const { scaleX, scaleY } = this.resting;
    if (duration > 0) this.tween(scaleX, scaleY, duration, () => this.restore());
    else this.restore();
  }

  /** Notes how the node stands and lets it scale about its middle from there. */
  private rest(): NonNullable<typeof this.resting> {
    const { node } = this;
    const resting = { scaleX: node.scaleX, scaleY: node.scaleY, pivotX: node.pivot.x, pivotY: node.pivot.y };
    const { x, y } = this.middle();
    node.updateLocalTransform();
    const { a, b, c, d } = node.localTransform;
    const originX = a * (x - resting.pivotX) + c * (y - resting.pivotY);
    const originY = b * (x - resting.pivotX) + d * (y - resting.pivotY);
    node.origin.set(originX, originY);
    node.pivot.set(x - originX, y - originY);
    return resting;
  }

  private restore(): void {
    const { node, resting } = this;
    if (!resting || node.destroyed) return;
    stopTweensOf(node, 'scaleX,scaleY');
    node.scale.set(resting.scaleX, resting.scaleY);
    node.pivot.set(resting.pivotX, resting.pivotY);
    node.origin.set(0, 0);
    this.resting = undefined;
  }

  private tween(scaleX: number, scaleY: number, duration: number, onComplete?: () => void): void {
    stopTweensOf(this.node, 'scaleX,scaleY');
    gsap.to(this.node, { scaleX, scaleY, duration, ease: 'none', onComplete });
  }
}
