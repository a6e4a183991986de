export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Pixels of the page for each of the shadows'. */
const COARSE = 8;
/** Alpha in the middle of a shadow. */
const DARKEST = 110;
/** Times as long as wide. What is longer is a beam, whose shadow would look like a plank. */
const LONGEST = 4;

/** A small picture of a page that has a soft shadow in place of each frame. */
export function frameShadows(page: { w: number; h: number }, frames: Iterable<Box>): ImageData {
  const shadows = new ImageData(Math.ceil(page.w / COARSE), Math.ceil(page.h / COARSE));
  for (const { x, y, w, h } of frames) {
    if (Math.max(w, h) > LONGEST * Math.min(w, h)) continue;
    for (let top = Math.floor(y / COARSE); top * COARSE < y + h; top++) {
      for (let left = Math.floor(x / COARSE); left * COARSE < x + w; left++) {
        // −1 to 1 from edge to edge.
        const across = (((left + 0.5) * COARSE - x) / w) * 2 - 1;
        const down = (((top + 0.5) * COARSE - y) / h) * 2 - 1;
        const at = (top * shadows.width + left) * 4 + 3;
        shadows.data[at] = Math.max(shadows.data[at]!, DARKEST * (1 - across ** 2 - down ** 2));
      }
    }
  }
  return shadows;
}
