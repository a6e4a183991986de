import type { Texture } from 'pixi.js';
import type { Camera3D } from './Camera3D.ts';
import { Container3D } from './Container3D.ts';
import type { Point3D } from './Point3D.ts';
import { WarpedSprite } from './WarpedSprite.ts';

/** Grid points along each side: enough to hide the seams, and few enough to be batched. */
const GRID = 5;
/** In pixels. Seen from its edge, a thinner picture would be a dotted line. */
const THINNEST = 2;

/** A texture in true perspective, centred on the node. */
export class Sprite3D extends Container3D {
  private readonly _mesh: WarpedSprite;

  constructor(texture: Texture) {
    super();
    this._mesh = this.addChild(new WarpedSprite(texture, GRID, GRID));
  }

  get texture(): Texture {
    return this._mesh.texture;
  }
  set texture(texture: Texture) {
    this._mesh.texture = texture;
    this._invalidate();
  }

  protected override _draw(camera: Camera3D): void {
    const { width, height } = this.texture;
    const place = (u: number, v: number): Point3D => this._toScreen(camera, (u - 0.5) * width, (v - 0.5) * height);
    this._mesh.visible = camera.sees(this._toWorld.origin.z) && thicknessOf(place) > THINNEST;
    this._mesh.warp(place);
  }
}

function thicknessOf(place: (u: number, v: number) => Point3D): number {
  const { x, y } = place(0, 0);
  const { x: rightX, y: rightY } = place(1, 0);
  const down = place(0, 1);
  const area = Math.abs((rightX - x) * (down.y - y) - (rightY - y) * (down.x - x));
  return area / Math.max(Math.hypot(rightX - x, rightY - y), Math.hypot(down.x - x, down.y - y));
}
