import type { Texture } from 'pixi.js';
import type { Camera3D } from './Camera3D.ts';
import { Container3D } from './Container3D.ts';
import { WarpedSprite } from './WarpedSprite.ts';

/** Grid points along each side: enough to hide the seams, and few enough to be batched. */
const GRID = 5;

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
    const { orig, trim } = this.texture;
    const { width, height } = trim ?? orig;
    const left = (trim?.x ?? 0) - orig.width / 2;
    const top = (trim?.y ?? 0) - orig.height / 2;
    this._mesh.visible = camera.sees(this._toWorld.origin.z);
    this._mesh.warp((u, v) => this._toScreen(camera, left + u * width, top + v * height));
  }
}
