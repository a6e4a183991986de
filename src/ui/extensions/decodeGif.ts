import { parseGIF } from 'gifuct-js';
import { GifSource } from 'pixi.js/gif';

/**
 * Of all frames together: fifty of 320 × 320. Unpacking them stops a cheap phone for a second, and they fill 20 MB.
 */
const MOST_PIXELS = 5e6;
/** A frame of a single pixel takes as long to prepare. */
const SMALLEST_FRAME = 1000;

/** Unpacks an animated picture, unless that would stop the app: a tiny file can hold frames of any size. */
export function decodeGif(file: ArrayBuffer): GifSource {
  const { lsd: whole, frames } = parseGIF(file);
  let pixels = 0;
  for (const frame of frames) {
    if (!('image' in frame)) continue;
    // Each is unpacked in its own size, and then drawn onto the whole picture.
    const { width, height } = frame.image.descriptor;
    pixels += Math.max(SMALLEST_FRAME, width * height, whole.width * whole.height);
  }
  if (pixels > MOST_PIXELS) throw new Error('Too many pixels');
  return GifSource.from(file);
}
