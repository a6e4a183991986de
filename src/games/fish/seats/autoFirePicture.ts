import type { Texture } from 'pixi.js';
import { drawnTexture } from '../../../ui/drawnTexture.ts';

export const AUTO_FIRE_SIZE = 50;
const MIDDLE = AUTO_FIRE_SIZE / 2;
const ORBIT = 14;
/** Radians of each of the two arrows round the middle, without its head. */
const TURN = 2.1;
const HEAD = 5;

/** Two arrows that chase each other, round the sign for what a press does. No atlas of the room has such a button. */
const picture = (face: [string, string], isRunning: boolean): (() => Texture) =>
  drawnTexture(AUTO_FIRE_SIZE, AUTO_FIRE_SIZE, (context) => {
    const disc = (radius: number, top: string, bottom: string): void => {
      const fill = context.createLinearGradient(0, MIDDLE - radius, 0, MIDDLE + radius);
      fill.addColorStop(0, top);
      fill.addColorStop(1, bottom);
      context.fillStyle = fill;
      context.beginPath();
      context.arc(MIDDLE, MIDDLE, radius, 0, 2 * Math.PI);
      context.fill();
    };
    disc(24, '#ffe9a0', '#c47a10');
    disc(21, ...face);
    context.fillStyle = context.strokeStyle = '#ffffff';
    context.lineWidth = 3;
    context.translate(MIDDLE, MIDDLE);
    for (let arrow = 0; arrow < 2; arrow++) {
      context.rotate(Math.PI);
      context.beginPath();
      context.arc(0, 0, ORBIT, -TURN, 0);
      context.stroke();
      context.beginPath();
      context.moveTo(ORBIT - HEAD, 0);
      context.lineTo(ORBIT + HEAD, 0);
      context.lineTo(ORBIT, HEAD + 2);
      context.fill();
    }
    context.beginPath();
    if (isRunning) {
      context.rect(-5, -5, 10, 10);
    } else {
      context.moveTo(-4, -6);
      context.lineTo(7, 0);
      context.lineTo(-4, 6);
    }
    context.fill();
  });

export const startPicture = picture(['#7a54e0', '#3a1a8c'], false);
export const stopPicture = picture(['#4fd06a', '#0f7a34'], true);
