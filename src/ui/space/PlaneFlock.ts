import { Matrix } from 'pixi.js';
import { Flock } from '../particles/Flock.ts';
import type { Camera3D } from './Camera3D.ts';
import type { Plane3D } from './Plane3D.ts';

/** A flock of planes in the space of the camera above it. */
export class PlaneFlock extends Flock<Plane3D> {
  private readonly _place = new Matrix();

  project(camera: Camera3D): void {
    for (const plane of this.members.children) plane.project(camera, false);
  }

  protected override placeOf({ localTransform }: Plane3D): Matrix {
    return this._place.appendFrom(localTransform, this.relativeGroupTransform);
  }
}
