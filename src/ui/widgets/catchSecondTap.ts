import { Circle } from 'pixi.js';
import type { Container } from 'pixi.js';
import { awaitSecondTap, DOUBLE_TAP, REACH } from '../../core/awaitSecondTap.ts';
import { takeTaps } from './takeTaps.ts';

/** Something on this layer has opened or closed, and the second tap of a double tap must do nothing. */
export function catchSecondTap(layer: Container): void {
  let top = layer;
  while (top.parent) top = top.parent;
  awaitSecondTap((x, y) => takeTaps(top, new Circle(x, y, REACH), DOUBLE_TAP));
}
