import type { Texture } from 'pixi.js';
import { drawnTexture } from '../../../../lobby/overlays/drawnTexture.ts';

const SIZE = 52;

/** The game's atlases have no pictures for the two step buttons, so they are drawn here. */
const stepPicture = (isUp: boolean): (() => Texture) =>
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
    disc(20, '#b98aff', '#6a2bd0', '#3a1488');
    context.fillStyle = '#ffffff';
    context.fillRect(middle - 11, middle - 3, 22, 6);
    if (isUp) context.fillRect(middle - 3, middle - 11, 6, 22);
  });

export const betUpPicture = stepPicture(true);
export const betDownPicture = stepPicture(false);
