import type { BoundsData, Matrix, Texture } from 'pixi.js';
import type { Quad } from './QuadLayer.ts';

/** The attributes of a vertex: position, texture coordinates, colour and texture index. */
export const CORNER = 6;

/** A specialized copy of the batcher's `updateElement`, whose generic code takes twice as long. */
export function packQuad(
  { _batcher: batcher, _attributeStart: start, _textureId }: Quad,
  { uvs }: Texture,
  { minX, minY, maxX, maxY }: BoundsData,
  { a, b, c, d, tx, ty }: Matrix,
  color: number,
): void {
  const { x0, y0, x1, y1, x2, y2, x3, y3 } = uvs;
  const { float32View: floats, uint32View: words } = batcher.attributeBuffer;
  const textureId = _textureId << 16;
  batcher.dirty = true;
  for (let at = start; at < start + 4 * CORNER; at += CORNER) {
    words[at + 4] = color;
    words[at + 5] = textureId;
  }
  let at = start;
  floats[at] = a * minX + c * minY + tx;
  floats[at + 1] = b * minX + d * minY + ty;
  floats[at + 2] = x0;
  floats[at + 3] = y0;
  at += CORNER;
  floats[at] = a * maxX + c * minY + tx;
  floats[at + 1] = b * maxX + d * minY + ty;
  floats[at + 2] = x1;
  floats[at + 3] = y1;
  at += CORNER;
  floats[at] = a * maxX + c * maxY + tx;
  floats[at + 1] = b * maxX + d * maxY + ty;
  floats[at + 2] = x2;
  floats[at + 3] = y2;
  at += CORNER;
  floats[at] = a * minX + c * maxY + tx;
  floats[at + 1] = b * minX + d * maxY + ty;
  floats[at + 2] = x3;
  floats[at + 3] = y3;
}

/** It takes no room on the screen. */
export function clearQuad({ _batcher: batcher, _attributeStart: start }: Quad): void {
  batcher.attributeBuffer.float32View.fill(0, start, start + 4 * CORNER);
  batcher.dirty = true;
}
