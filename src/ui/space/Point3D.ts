export interface Point3DData {
  x: number;
  y: number;
  z: number;
}

/** A point in space: x to the right, y down, z away from the viewer. */
export class Point3D implements Point3DData {
  constructor(
    public x = 0,
    public y = 0,
    public z = 0,
  ) {}

  static clone({ x, y, z }: Point3DData): Point3D {
    return new Point3D(x, y, z);
  }

  set(x: number, y: number, z: number): this {
    this.x = x;
    this.y = y;
    this.z = z;
    return this;
  }

  stretch(factor: number): this {
    return this.set(this.x * factor, this.y * factor, this.z * factor);
  }
}
