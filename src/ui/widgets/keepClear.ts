import type { Container } from 'pixi.js';

/** Those that lie on something, on the screen or not. */
const placed = new Set<Container>();

/** Whoever floats above every screen gives way while this object shows: a popup's shade, a board full of buttons. */
export function keepClear<C extends Container>(object: C): C {
  object.on('added', () => placed.add(object));
  object.on('removed', () => placed.delete(object));
  return object;
}

/** Whether such an object shows on the stage on which `floating` lies. */
export function mustGiveWay(floating: Container): boolean {
  const stage = topOf(floating);
  return [...placed].some((object) => isShown(object) && topOf(object) === stage);
}

const topOf = (node: Container): Container => (node.parent ? topOf(node.parent) : node);
const isShown = (node: Container): boolean => node.visible && (!node.parent || isShown(node.parent));
