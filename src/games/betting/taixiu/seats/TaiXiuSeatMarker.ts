import { Sprite } from 'pixi.js';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';

const RADIUS = 30;
const LINE_WIDTH = 4;
const SIZE = 2 * RADIUS + LINE_WIDTH;

const disc = drawnTexture(SIZE, SIZE, (context) => {
  Object.assign(context, { fillStyle: '#000000', strokeStyle: '#ffffff', lineWidth: LINE_WIDTH });
  context.arc(SIZE / 2, SIZE / 2, RADIUS, 0, 2 * Math.PI);
  context.fill();
  context.stroke();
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
