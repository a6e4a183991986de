import { Rectangle, Sprite } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';

/** A little less than a chip, which may touch the words. */
const CHIP_SIZE = 20;
const MOST_TRIES = 40;

/**
 * Of some places for a chip, the one that hides least of a field's words and pictures. A chip at `origin` would have its
 * top-left corner at the origin of the field.
 */
export function besideWords(
  field: Container,
  words: readonly Container[],
  origin: PointData,
  draw: () => PointData,
): PointData {
  const boxes = words.map((word) => boxIn(field, word));
  const hiddenAt = ({ x, y }: PointData): number =>
    boxes.reduce((sum, box) => {
      const { width, height } = new Rectangle(x - origin.x, y - origin.y, CHIP_SIZE, CHIP_SIZE).fit(box);
      return sum + width * height;
    }, 0);
  let best = draw();
  let hidden = hiddenAt(best);
  for (let tries = 1; tries < MOST_TRIES && hidden > 0; tries++) {
    const place = draw();
    const more = hiddenAt(place);
    if (more < hidden) [best, hidden] = [place, more];
  }
  return best;
}

/** Without the clear margins of a picture. */
function boxIn(field: Container, word: Container): Rectangle {
  const { minX, minY, maxX, maxY } = word instanceof Sprite ? word.visualBounds : word.getLocalBounds();
  const { x, y } = field.toLocal({ x: minX, y: minY }, word);
  const end = field.toLocal({ x: maxX, y: maxY }, word);
  return new Rectangle(x, y, end.x - x, end.y - y);
}
