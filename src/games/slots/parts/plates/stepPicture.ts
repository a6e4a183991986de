import type { Texture } from 'pixi.js';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';

const SIZE = 52;

/** A round plus or minus button, for games whose atlases have none. `face` runs from top to bottom. Keep it in a constant. */
export const stepPicture = (isUp: boolean, face: string[]): (() => Texture) =>
  drawnTexture(SIZE, SIZE, (context) => {
    const middle = SIZE / 2;
    const disc = (radius: number, ...colors: string[]): void => {
      const fill = context.createLinearGradient(0, middle - radius, 0, middle + radius);
      colors.forEach((color, index) => fill.addColorStop(index / (colors.length - 1), color));
      context.fillStyle = fill;
      context.beginPath();
      context.arc(middle, middle, radius, 0, 2 * Math.PI);
      context.fill();
    };
    disc(24, '#fffbe0', '#f2a91c', '#8a4a06');
    disc(21, '#1c0a4a', '#1c0a4a');
    disc(20, ...face);
    context.fillStyle = '#ffffff';
    context.fillRect(middle - 11, middle - 3, 22, 6);
    if (isUp) context.fillRect(middle - 3, middle - 11, 6, 22);
  });
