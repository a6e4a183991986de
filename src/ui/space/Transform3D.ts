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
    const [cosX, cosY, cosZ] = [Math.cos(euler.x), Math.cos(euler.y), Math.cos(euler.z)];
    const [sinX, sinY, sinZ] = [Math.sin(euler.x), Math.sin(euler.y), Math.sin(euler.z)];
    this.origin.set(position.x, position.y, position.z);
    this.axisX.set(cosY * cosZ, cosX * sinZ + sinX * sinY * cosZ, sinX * sinZ - cosX * sinY * cosZ).stretch(scale.x);
    this.axisY.set(-cosY * sinZ, cosX * cosZ - sinX * sinY * sinZ, sinX * cosZ + cosX * sinY * sinZ).stretch(scale.y);
    this.axisZ.set(sinY, -sinX * cosY, cosX * cosY).stretch(scale.z);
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
