import type { Rectangle } from 'pixi.js';
import type { EntityFish } from '../EntityFish.ts';

/** Whether any hit box of a fish is touched. */
export function hits(fish: EntityFish, isMet: (box: Rectangle) => boolean): boolean {
  const nodes = fish.getNodeTree();
  return 'owner' in nodes
    ? isMet(nodes.getBoundingCollision())
    : nodes.some((node) => isMet(node.getBoundingCollision()));
}
