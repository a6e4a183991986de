import { Point3D } from './Point3D.ts';
import type { Point3DData } from './Point3D.ts';

/** An affine transform in space, kept as the images of the origin and of the three unit vectors. */
export class Transform3D {
  readonly origin = new Point3D();
  readonly axisX = new Point3D(1, 0, 0);
  readonly axisY = new Point3D(0, 1, 0);
  readonly axisZ = new Point3D(0, 0, 1);

  /** Scales, rotates about Z, Y and X in this order (radians), then translates. */
  compose(position: Point3DData, euler: Point3DData, scale: Point3DData): void {
    this.origin.set(position.x, position.y, position.z);
    rotate(this.axisX.set(scale.x, 0, 0), euler);
    rotate(this.axisY.set(0, scale.y, 0), euler);
    rotate(this.axisZ.set(0, 0, scale.z), euler);
  }

  /** Makes this transform run first and `outer` after it. */
  prepend(outer: Transform3D): void {
    outer.apply(this.origin);
    outer._applyToVector(this.axisX);
    outer._applyToVector(this.axisY);
    outer._applyToVector(this.axisZ);
  }

  /** Transforms the point in place. */
  apply(point: Point3D): Point3D {
    const { x, y, z } = this._applyToVector(point);
    return point.set(x + this.origin.x, y + this.origin.y, z + this.origin.z);
  }

  private _applyToVector(vector: Point3D): Point3D {
    const { axisX, axisY, axisZ } = this;
    const { x, y, z } = vector;
    return vector.set(
      x * axisX.x + y * axisY.x + z * axisZ.x,
      x * axisX.y + y * axisY.y + z * axisZ.y,
      x * axisX.z + y * axisY.z + z * axisZ.z,
    );
  }
}

function rotate(vector: Point3D, euler: Point3DData): void {
  rotateInPlane(vector, 'x', 'y', euler.z);
  rotateInPlane(vector, 'z', 'x', euler.y);
  rotateInPlane(vector, 'y', 'z', euler.x);
}

function rotateInPlane(vector: Point3D, from: keyof Point3DData, to: keyof Point3DData, angle: number): void {
  if (angle === 0) return;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const first = vector[from];
  vector[from] = first * cos - vector[to] * sin;
  vector[to] = first * sin + vector[to] * cos;
}
