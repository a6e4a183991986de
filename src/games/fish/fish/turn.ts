import type { Container } from 'pixi.js';

/** In radians: less than a pixel at the nose of a large fish. */
const LEAST_TURN = 0.008;

/** Turning costs more than the rest of a swim or a flight, and nobody sees a smaller turn. Tells whether it turned. */
export function turn(node: Container, rotation: number): boolean {
  if (Math.abs(rotation - node.rotation) <= LEAST_TURN) return false;
  node.rotation = rotation;
  return true;
}
