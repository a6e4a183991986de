import type { Rectangle } from 'pixi.js';
import type { EntityFish } from '../EntityFish.ts';

/** Whether any hit box of a fish is touched. */
export function hits(fish: EntityFish, isMet: (box: Rectangle) => boolean): boolean {
  return fish.getNodeTree().some((node) => isMet(node.getBoundingCollision()));
}
