import type { Container } from 'pixi.js';

/** In radians: less than a pixel at the nose of a large fish. */
const LEAST_TURN = 0.008;

/** Rotating is the most expensive part of a move, so invisibly small turns are skipped. Returns whether it turned. */
export function turn(node: Container, rotation: number): boolean {
  if (Math.abs(rotation - node.rotation) <= LEAST_TURN) return false;
  node.rotation = rotation;
  return true;
}
