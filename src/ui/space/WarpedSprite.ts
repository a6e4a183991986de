import { Mesh, PlaneGeometry } from 'pixi.js';
import type { DestroyOptions, PointData, Texture } from 'pixi.js';

/** A texture on a grid whose points can be moved anywhere. */
export class WarpedSprite extends Mesh<PlaneGeometry> {
  constructor(texture: Texture, columns: number, rows: number) {
    super({ texture, geometry: new PlaneGeometry({ verticesX: columns, verticesY: rows }) });
  }

  /** `place` gets each grid point as a share of the texture's width and height, from 0 to 1. */
  warp(place: (u: number, v: number) => PointData): void {
    const { positions, uvs } = this.geometry;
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
