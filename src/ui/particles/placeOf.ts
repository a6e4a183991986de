import type { Container, Matrix } from 'pixi.js';

/**
 * Where something without a pivot is, as its `updateLocalTransform` would find out. That one meets every kind of
 * object on the screen, for which the browser reaches each field by a search. Only members of crowds come here.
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
