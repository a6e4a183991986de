import { Sprite } from 'pixi.js';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';

const RADIUS = 30;
const LINE_WIDTH = 4;
const SIZE = 2 * RADIUS + LINE_WIDTH;

const disc = drawnTexture(SIZE, SIZE, (context) => {
  const middle = SIZE / 2;
  Object.assign(context, { fillStyle: '#000000', strokeStyle: '#ffffff', lineWidth: LINE_WIDTH });
  context.arc(middle, middle, RADIUS, 0, 2 * Math.PI);
  context.fill();
  context.stroke();
  // Head and shoulders, or the disc would look like a missing picture.
  Object.assign(context, { fillStyle: '#4d5a66' });
  context.beginPath();
  context.arc(middle, middle - 8, 9, 0, 2 * Math.PI);
  context.moveTo(middle - 16, middle + 19);
  context.arc(middle, middle + 19, 16, Math.PI, 2 * Math.PI);
  context.fill();
});

/** The disc on an empty seat. */
export class TaiXiuSeatMarker extends Sprite {
  static readonly SIZE_RADIUS_BLACK = RADIUS;
  /** Half the size of a seat. */
  static readonly SIZE_RADIUS_WHITE = 34;

  constructor() {
    super({ texture: disc(), eventMode: 'none' });
  }
}
