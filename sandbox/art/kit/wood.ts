import type { Draw } from '../frames.ts';
import { surface } from '../surface.ts';
import { mix } from './color.ts';
import { clouds } from './noise.ts';

/** How many shades the grain has. */
const SHADES = 32;

/** Polished boards from left to right, each with a grain of its own. */
export function wood(deep: string, pale: string, board = 90): Draw {
  const shades = Array.from({ length: SHADES }, (_, i) => {
    const color = mix(deep, pale, i / (SHADES - 1));
    return [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  });
  return (ctx, w, h) => {
    const canvas = surface(w, h);
    const own = canvas.getContext('2d');
    const image = own.getImageData(0, 0, canvas.width, canvas.height);
    const { data, width, height } = image;
    for (let y = 0; y < height; y++) {
      const row = Math.floor(y / board);
      const joint = y % board < 1.5 ? 0.25 : 1;
      for (let x = 0; x < width; x++) {
        const wave = clouds(x * 0.003 + row * 7.3, y * 0.02 + row * 3.1, 2) * 9;
        const grain = 0.5 + 0.5 * Math.sin((wave + y * 0.045) * 5);
        const tone = (0.3 * grain + 0.7 * clouds(x * 0.006 + row * 11, y * 0.16, 2)) * joint;
        const shade = shades[Math.floor(tone * (SHADES - 1))]!;
        const p = (y * width + x) * 4;
        for (let c = 0; c < 3; c++) data[p + c] = shade[c]!;
        data[p + 3] = 255;
      }
    }
    own.putImageData(image, 0, 0);
    ctx.drawImage(canvas, 0, 0, w, h);
  };
}
