import type { Container } from 'pixi.js';

/** Those that lie on something, on the screen or not, and whether they are passing ones. */
const placed = new Map<Container, boolean>();

/**
 * Whoever floats above every screen gives way while this object shows: a popup's shade, a board full of buttons. Passing
 * objects, such as the notice of a win, don't interrupt what is in use.
 */
export function keepClear<C extends Container>(object: C, isPassing = false): C {
  object.on('added', () => placed.set(object, isPassing));
  object.on('removed', () => placed.delete(object));
  return object;
}

/** Whether such an object shows on the stage on which `floating` lies. */
export function mustGiveWay(floating: Container, isInUse = false): boolean {
  const stage = topOf(floating);
  return [...placed].some(
    ([object, isPassing]) => !(isPassing && isInUse) && isShown(object) && topOf(object) === stage,
  );
}

const topOf = (node: Container): Container => (node.parent ? topOf(node.parent) : node);
const isShown = (node: Container): boolean => node.visible && (!node.parent || isShown(node.parent));
