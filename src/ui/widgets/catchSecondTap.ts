import { Circle } from 'pixi.js';
import type { Container } from 'pixi.js';
import { stage } from '../stage.ts';
import { takeTaps } from './takeTaps.ts';

/** Milliseconds in which nobody has seen yet what a tap has changed: further ones still belong to it. */
const DOUBLE_TAP = 600;
/** Milliseconds that a slow phone needs from the finger to the popup. */
const LATE = 1500;
/** How far apart they may lie, in stage pixels. */
const REACH = 40;

/**
 * Something on this layer has opened or closed. If a tap did it, whoever taps twice doesn't mean what lies under the
 * finger now, be it a bet or the shade that closes a new popup, so the second tap is taken here.
 */
export function catchSecondTap(layer: Container): void {
  const { x, y, at, isDown } = stage.lastTap;
  if (performance.now() - at > LATE) return;
  let top = layer;
  while (top.parent) top = top.parent;
  const take = (): void => takeTaps(top, new Circle(x, y, REACH), DOUBLE_TAP);
  // A tap that is still under way counts, whatever has changed beneath it.
  if (isDown) globalThis.addEventListener('pointerup', take, { once: true });
  else take();
}
