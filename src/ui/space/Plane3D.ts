import { Container } from 'pixi.js';
import type { Camera3D } from './Camera3D.ts';
import { Container3D } from './Container3D.ts';

/**
 * Ordinary sprites and texts on a small plane in space. The perspective is exact at the node's origin and affine around
 * it, which cannot be told apart on something as small as a chip and lets hundreds of them share one batch.
 */
export class Plane3D extends Container3D {
  readonly content = this.addChild(new Container());

  protected override _draw(camera: Camera3D): void {
    const { x, y } = this._toScreen(camera, 0, 0);
    const { x: rightX, y: rightY } = this._toScreen(camera, 1, 0);
    const down = this._toScreen(camera, 0, 1);
    const { content } = this;
    content.visible = camera.sees(this._toWorld.origin.z);
    content.position.set(x, y);
    content.scale.set(Math.hypot(rightX - x, rightY - y), Math.hypot(down.x - x, down.y - y));
    content.skew.set(Math.atan2(down.x - x, down.y - y), Math.atan2(rightY - y, rightX - x));
  }
}
