import type { Container, PointData } from 'pixi.js';

/** A little less than a chip, which may touch the words. */
const CHIP_SIZE = 20;
const MOST_TRIES = 60;

/**
 * Draws places for a chip until one leaves the words of its field legible, or gives up. `cornerOf` tells where the
 * chip's top-left corner would lie in the words' parent.
 */
export function besideWords<P>(words: readonly Container[], draw: () => P, cornerOf: (place: P) => PointData): P {
  const boxes = words.map((word) => {
    const { minX, minY, maxX, maxY } = word.getLocalBounds();
    const { x, y, scale } = word;
    return { left: x + minX * scale.x, right: x + maxX * scale.x, top: y + minY * scale.y, bottom: y + maxY * scale.y };
  });
  for (let tries = 1; ; tries++) {
    const place = draw();
    const { x, y } = cornerOf(place);
    const hidesWords = boxes.some(
      ({ left, right, top, bottom }) => x < right && x + CHIP_SIZE > left && y < bottom && y + CHIP_SIZE > top,
    );
    if (!hidesWords || tries === MOST_TRIES) return place;
  }
}
