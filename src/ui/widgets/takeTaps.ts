import { Container } from 'pixi.js';
import type { Circle, Rectangle } from 'pixi.js';

/** Takes all taps in an area of the layer for some milliseconds, above what lies there now. */
export function takeTaps(layer: Container, area: Circle | Rectangle, time: number): void {
  const taker = layer.addChild(new Container({ label: 'takenTaps', eventMode: 'static' }));
  taker.hitArea = area;
  // Not on the animations' clock, which runs late while frames are slow.
  setTimeout(() => taker.destroy(), time);
}
