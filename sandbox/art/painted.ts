import type { ImageData } from '@napi-rs/canvas';

/** The part of a picture that isn't empty: left, top, width and height. Fainter pixels than `faint` don't count. */
export function painted({ data, width, height }: ImageData, faint = 0): [x: number, y: number, w: number, h: number] {
  const pixels = new Uint32Array(data.buffer);
  const seen = (at: number): boolean => pixels[at]! >>> 24 > faint;
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    const row = y * width;
    let x = 0;
    while (x < width && !seen(row + x)) x++;
    if (x === width) continue;
    let end = width - 1;
    while (!seen(row + end)) end--;
    left = Math.min(left, x);
    right = Math.max(right, end);
    top = Math.min(top, y);
    bottom = y;
  }
  return right < 0 ? [0, 0, 0, 0] : [left, top, right - left + 1, bottom - top + 1];
}
