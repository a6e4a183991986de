import type { Draw } from '../../../../art/frames.ts';
import { surface } from '../../../../art/surface.ts';

const ROUNDS = 4;
const SHARPNESS = 0.0055;
const TURN = Math.PI * 2;
/** How far the waves travel in one round. */
const DRIFT = 0.6;

/**
 * The net of light that waves throw onto the ground. `phase` runs from 0 to 1 and joins there.
 * The pattern repeats `rounds` times from top to bottom.
 */
export function caustics(phase: number, strength = 1, rounds = 1): Draw {
  return (ctx, w, h) => {
    const size = Math.round(h / rounds);
    const canvas = surface(size, size);
    const inner = canvas.getContext('2d');
    const image = inner.createImageData(size, size);
    for (let y = 0; y < size; y++) {
      for (let x = 0; x < size; x++) {
        const light = lightAt((x / size) * TURN, (y / size) * TURN, phase * TURN) * strength;
        const at = (y * size + x) * 4;
        image.data[at] = 205;
        image.data[at + 1] = 245;
        image.data[at + 2] = 255;
        image.data[at + 3] = Math.min(255, light * 255);
      }
    }
    inner.putImageData(image, 0, 0);
    for (let y = 0; y < h; y += size) for (let x = 0; x < w; x += size) ctx.drawImage(canvas, x, y);
  };
}

/** Several folded waves over each other: where they agree, it is bright. The angle leads them round in a circle. */
function lightAt(u: number, v: number, angle: number): number {
  const times = [DRIFT * Math.cos(angle), 2 + DRIFT * Math.sin(angle)];
  const [px, py] = [(u % TURN) - 40 * TURN, (v % TURN) - 40 * TURN];
  let [x, y, sum] = [px, py, 1];
  for (let round = 0; round < ROUNDS; round++) {
    const t = times[round % 2]!;
    [x, y] = [px + Math.cos(t - x) + Math.sin(t + y), py + Math.sin(t - y) + Math.cos(t + x)];
    sum += 1 / Math.hypot(px / (Math.sin(x + t) / SHARPNESS), py / (Math.cos(y + t) / SHARPNESS));
  }
  return Math.abs(1.17 - (sum / ROUNDS) ** 1.4) ** 8;
}
