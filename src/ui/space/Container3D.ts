import '../extensions/display.ts';
import { Container } from 'pixi.js';
import type { Camera3D } from './Camera3D.ts';
import { Point3D } from './Point3D.ts';
import { Transform3D } from './Transform3D.ts';

/** The properties that place a node in space. Angles are radians. */
export type Pose3D = Pick<Container3D, 'x' | 'y' | 'z' | `euler${Axis}` | `scale3d${Axis}`>;
type Axis = 'X' | 'Y' | 'Z';

const corner = new Point3D();

/**
 * A node in the space of a `Camera3D`. Its pose is a set of flat numbers, so that tweens can move it; unlike on other
 * containers, `x` and `y` are not rounded. Nodes are drawn in child order, whatever their depth.
 */
export class Container3D extends Container {
  /** From the node's own space to the camera's, as last projected. */
  protected readonly _toWorld = new Transform3D();

  private readonly _position3d = new Point3D();
  private readonly _euler = new Point3D();
  private readonly _scale3d = new Point3D(1, 1, 1);
  /** The parent under which the node was last projected; undefined when its pose has changed since. */
  private _projectedUnder?: Container | null;

  override get x(): number {
    return this._position3d.x;
  }
  override set x(value: number) {
    this._change(this._position3d, 'x', value);
  }
  override get y(): number {
    return this._position3d.y;
  }
  override set y(value: number) {
    this._change(this._position3d, 'y', value);
  }
  get z(): number {
    return this._position3d.z;
  }
  set z(value: number) {
    this._change(this._position3d, 'z', value);
  }

  get eulerX(): number {
    return this._euler.x;
  }
  set eulerX(value: number) {
    this._change(this._euler, 'x', value);
  }
  get eulerY(): number {
    return this._euler.y;
  }
  set eulerY(value: number) {
    this._change(this._euler, 'y', value);
  }
  get eulerZ(): number {
    return this._euler.z;
  }
  set eulerZ(value: number) {
    this._change(this._euler, 'z', value);
  }

  get scale3dX(): number {
    return this._scale3d.x;
  }
  set scale3dX(value: number) {
    this._change(this._scale3d, 'x', value);
  }
  get scale3dY(): number {
    return this._scale3d.y;
  }
  set scale3dY(value: number) {
    this._change(this._scale3d, 'y', value);
  }
  get scale3dZ(): number {
    return this._scale3d.z;
  }
  set scale3dZ(value: number) {
    this._change(this._scale3d, 'z', value);
  }

  setPose(pose: Partial<Pose3D>): this {
    return Object.assign(this, pose);
  }

  get pose(): Pose3D {
    const { x, y, z, eulerX, eulerY, eulerZ, scale3dX, scale3dY, scale3dZ } = this;
    return { x, y, z, eulerX, eulerY, eulerZ, scale3dX, scale3dY, scale3dZ };
  }

  /** Takes the pose that is this share of the way from one to the other. */
  setPoseBetween(from: Pose3D, to: Pose3D, share: number): void {
    const between = (start: number, end: number): number => start + (end - start) * share;
    this._position3d.set(between(from.x, to.x), between(from.y, to.y), between(from.z, to.z));
    this._euler.set(between(from.eulerX, to.eulerX), between(from.eulerY, to.eulerY), between(from.eulerZ, to.eulerZ));
    this._scale3d.set(
      between(from.scale3dX, to.scale3dX),
      between(from.scale3dY, to.scale3dY),
      between(from.scale3dZ, to.scale3dZ),
    );
    this._invalidate();
  }

  /** Whether the camera sees the front of the node's x-y plane. */
  isFrontFace(camera: Camera3D): boolean {
    this._updateAncestry();
    const { x, y } = this._toScreen(camera, 0, 0);
    const { x: rightX, y: rightY } = this._toScreen(camera, 1, 0);
    const down = this._toScreen(camera, 0, 1);
    return (rightX - x) * (down.y - y) > (rightY - y) * (down.x - x);
  }

  /** Called by the camera on every frame. Only nodes that have moved, or whose parent has, are projected anew. */
  project(camera: Camera3D, hasParentMoved: boolean): void {
    if (hasParentMoved) this._invalidate();
    if (!this.visible) return;
    const hasMoved = this._projectedUnder !== this.parent;
    if (hasMoved) {
      this._projectedUnder = this.parent;
      this._updateToWorld();
      this._draw?.(camera);
    }
    for (const child of this.children) if (child instanceof Container3D) child.project(camera, hasMoved);
  }

  /** Puts the node's own picture on the screen. */
  protected _draw?(camera: Camera3D): void;

  /** The screen position of a point of the node's plane. The result is reused by the next call. */
  protected _toScreen(camera: Camera3D, x: number, y: number): Point3D {
    return camera.toScreen(this._toWorld.apply(corner.set(x, y, 0)));
  }

  protected _invalidate(): void {
    this._projectedUnder = undefined;
  }

  private _change(point: Point3D, axis: 'x' | 'y' | 'z', value: number): void {
    point[axis] = value;
    this._invalidate();
  }

  private _updateAncestry(): void {
    if (this.parent instanceof Container3D) this.parent._updateAncestry();
    this._updateToWorld();
  }

  private _updateToWorld(): void {
    this._toWorld.compose(this._position3d, this._euler, this._scale3d);
    if (this.parent instanceof Container3D) this._toWorld.prepend(this.parent._toWorld);
  }
}

/** The same scale along all three axes, as part of a pose. */
export const scale3d = (scale: number) => ({ scale3dX: scale, scale3dY: scale, scale3dZ: scale });
