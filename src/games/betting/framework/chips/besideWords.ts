import { Rectangle } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';

/** A little less than a chip, which may touch the words. */
const CHIP_SIZE = 20;
const MOST_TRIES = 60;

/**
 * Draws places for a chip until one leaves the words of its field legible, or gives up. A chip at `origin` would have
 * its top-left corner at the origin of the words' parent.
 */
export function besideWords(words: readonly Container[], origin: PointData, draw: () => PointData): PointData {
  const boxes = words.map((word) => {
    const { x, y, width, height } = word.getLocalBounds();
    const { scale } = word;
    return new Rectangle(word.x + x * scale.x, word.y + y * scale.y, width * scale.x, height * scale.y);
  });
  for (let tries = 1; ; tries++) {
    const place = draw();
    const chip = new Rectangle(place.x - origin.x, place.y - origin.y, CHIP_SIZE, CHIP_SIZE);
    if (tries === MOST_TRIES || !boxes.some((box) => box.intersects(chip))) return place;
  }
}
