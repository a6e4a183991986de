import type { Camera3D } from './Camera3D.ts';
import { Container3D } from './Container3D.ts';

/**
 * Ordinary sprites and texts on a small plane in space. The perspective is exact at the node's origin and affine around
 * it, which cannot be told apart on something as small as a chip and lets hundreds of them share one batch.
 */
export class Plane3D extends Container3D {
  protected override _draw(camera: Camera3D): void {
    const { x, y } = this._toScreen(camera, 0, 0);
    const { x: rightX, y: rightY } = this._toScreen(camera, 1, 0);
    const down = this._toScreen(camera, 0, 1);
    if (camera.sees(this._toWorld.origin.z))
      this.localTransform.set(rightX - x, rightY - y, down.x - x, down.y - y, x, y);
    else this.localTransform.set(0, 0, 0, 0, 0, 0);
    this._onUpdate();
  }

  /** The camera has set it. */
  override updateLocalTransform(): void {}
}
