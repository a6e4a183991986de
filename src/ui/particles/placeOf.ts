import type { Container, Matrix } from 'pixi.js';

/**
 * The transform of a node without a pivot, as `updateLocalTransform` computes it. That method is called for every class
 * of node, which makes its property access slow; this one is used for flock members only.
 */
export function placeOf(member: Container): Matrix {
  const { _position: position, _scale: scale, localTransform: place } = member;
  const { x: width, y: height } = scale;
  place.a = member._cx * width;
  place.b = member._sx * width;
  place.c = member._cy * height;
  place.d = member._sy * height;
  place.tx = position.x;
  place.ty = position.y;
  return place;
}
