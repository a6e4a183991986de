import { Rectangle } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';

/** A little less than a chip, which may touch the words. */
const CHIP_SIZE = 20;
const MOST_TRIES = 60;

/**
 * Draws places for a chip until one leaves the words of its field legible, or gives up. A chip at `origin` would have
 * its top-left corner at the origin of the field.
 */
export function besideWords(
  field: Container,
  words: readonly Container[],
  origin: PointData,
  draw: () => PointData,
): PointData {
  const boxes = words.map((word) => {
    const { minX, minY, maxX, maxY } = word.getLocalBounds();
    const { x, y } = field.toLocal({ x: minX, y: minY }, word);
    const end = field.toLocal({ x: maxX, y: maxY }, word);
    return new Rectangle(x, y, end.x - x, end.y - y);
  });
  for (let tries = 1; ; tries++) {
    const place = draw();
    const chip = new Rectangle(place.x - origin.x, place.y - origin.y, CHIP_SIZE, CHIP_SIZE);
    if (tries === MOST_TRIES || !boxes.some((box) => box.intersects(chip))) return place;
  }
}
