import { Mesh, PlaneGeometry } from 'pixi.js';
import type { DestroyOptions, PointData, Texture } from 'pixi.js';

/** A texture on a grid whose points can be moved anywhere. */
export class WarpedSprite extends Mesh<PlaneGeometry> {
  private readonly _grid = Float32Array.from(this.geometry.uvs);
  private _covered?: Texture;

  constructor(texture: Texture, columns: number, rows: number) {
    super({ texture, geometry: new PlaneGeometry({ verticesX: columns, verticesY: rows }) });
  }

  /** `place` gets each grid point as a share of the texture's width and height, from 0 to 1. */
  warp(place: (u: number, v: number) => PointData): void {
    const { positions, uvs } = this.geometry;
    if (this._covered !== this.texture) {
      this._covered = this.texture;
      uvs.set(this._grid);
      leaveOutMargin(uvs, this.texture);
      this.geometry.getBuffer('aUV').update();
    }
    for (let i = 0; i < positions.length; i += 2) {
      const { x, y } = place(uvs[i]!, uvs[i + 1]!);
      positions[i] = x;
      positions[i + 1] = y;
    }
    this.geometry.getBuffer('aPosition').update();
  }

  override destroy(options?: DestroyOptions): void {
    if (this.destroyed) return;
    const { geometry } = this;
    super.destroy(options);
    geometry.destroy(true);
  }
}

/** For points that cover a whole picture: where a packer has cut off its margin, the page shows other pictures. */
export function leaveOutMargin(uvs: Float32Array, { orig, trim }: Texture): void {
  const { x, y, width, height } = trim ?? orig;
  for (let i = 0; i < uvs.length; i += 2) {
    uvs[i] = (x + uvs[i]! * width) / orig.width;
    uvs[i + 1] = (y + uvs[i + 1]! * height) / orig.height;
  }
}
