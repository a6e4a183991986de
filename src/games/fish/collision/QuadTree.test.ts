import { Rectangle } from 'pixi.js';
import { expect, test } from 'vitest';
import { QuadTree } from './QuadTree.ts';

const nodeAt = (x: number, y: number) => {
  const box = new Rectangle(x, y, 10, 10);
  return { box, getBoundingCollision: () => box };
};
const topLeft = new Rectangle(10, 10, 20, 20);

test('a crowd of bullets is split by quarters', () => {
  const tree = new QuadTree<ReturnType<typeof nodeAt>>(0, new Rectangle(0, 0, 1280, 720));
  const onTheLine = nodeAt(640, 100);
  const inTheCorner = nodeAt(0, 0);
  const nodes = [onTheLine, inTheCorner, ...Array.from({ length: 198 }, () => nodeAt(1000, 600))];
  for (const node of nodes) tree.insert(node);
  expect(tree.retrieve([], topLeft)).toEqual(nodes);

  tree.insert(nodeAt(1000, 600));
  expect(tree.retrieve([], topLeft)).toEqual([inTheCorner, onTheLine]);
  expect(tree.retrieve([], new Rectangle(630, 10, 20, 20))).toEqual([onTheLine]);

  tree.remove(inTheCorner);
  tree.remove(nodeAt(0, 0));
  expect(tree.retrieve([], topLeft)).toEqual([onTheLine]);

  tree.clear();
  expect(tree.isEmpty()).toBe(true);
  tree.insert(inTheCorner);
  expect(tree.retrieve([], new Rectangle(1000, 600, 20, 20))).toEqual([inTheCorner]);
});
