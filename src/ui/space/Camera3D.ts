import { Container } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { Container3D } from './Container3D.ts';
import { PlaneFlock } from './PlaneFlock.ts';
import type { Point3D } from './Point3D.ts';

export interface Lens {
  /** The point that the camera looks at, both on the screen and in the plane z = 0. */
  centre: PointData;
  /** Distance from the eye to the plane z = 0, in which one unit is one pixel. */
  focus: number;
  /** Only what lies between these two distances from the eye is drawn. */
  near: number;
  far: number;
}

/** A perspective camera: it draws the `Container3D` nodes below it. */
export class Camera3D extends Container {
  constructor(private readonly _lens: Lens) {
    super();
    this.onRender = () => this.project();
  }

  project(): void {
    for (const child of this.children)
      if (child instanceof Container3D || child instanceof PlaneFlock) child.project(this, false);
  }

  /** Turns x and y of a point in space into screen coordinates, in place. */
  toScreen(point: Point3D): Point3D {
    const { centre, focus, near } = this._lens;
    const scale = focus / Math.max(near, focus + point.z);
    return point.set(centre.x + (point.x - centre.x) * scale, centre.y + (point.y - centre.y) * scale, point.z);
  }

  sees(z: number): boolean {
    const { focus, near, far } = this._lens;
    return focus + z >= near && focus + z <= far;
  }
}
