import { Container } from 'pixi.js';

/** Whether an object is the other one or belongs to it. Everything lies within null, the bare ground. */
export const isWithin = (node: unknown, whole: unknown): boolean =>
  node === whole || (!!node && isWithin(node instanceof Container ? node.parent : null, whole));
