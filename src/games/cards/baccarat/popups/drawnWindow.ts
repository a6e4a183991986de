/*
 * Draws a popup's window on a canvas, as a gradient face with a title band and a golden rim, and
 * wraps the texture in a sprite. The rim lies outside the given size, so the texture is 12 larger
 * each way and windowSprite shifts it back by 6.
 */
import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';

const [RIM, RADIUS, BAND] = [6, 16, 50];
const GOLD = ['#fff3c4', '#ffd75e', '#c97a14', '#ffd266'];
const FACE = ['#6b1530', '#3d0c1d', '#230611'];
const TITLE = ['#a82a4c', '#6b1530'];

/** The golden frame and the face of a window of that size, with a band for its title. */
export function drawnWindow(width: number, height: number): () => Texture {
  return drawnTexture(width + 2 * RIM, height + 2 * RIM, (context) => {
    const shade = (colors: string[], to: number) => {
      const gradient = context.createLinearGradient(0, 0, 0, to);
      colors.forEach((color, i) => gradient.addColorStop(i / (colors.length - 1), color));
      return gradient;
    };
    context.translate(RIM, RIM);
    context.roundRect(-RIM / 2, -RIM / 2, width + RIM, height + RIM, RADIUS);
    context.fillStyle = shade(FACE, height);
    context.fill();
    // The clip keeps the band inside the rounded corners. It must be lifted before the stroke, or
    // the outer half of the rim would be cut off; the path itself survives the restore.
    context.save();
    context.clip();
    context.fillStyle = shade(TITLE, BAND);
    context.fillRect(-RIM, -RIM, width + 2 * RIM, BAND + RIM);
    context.restore();
    context.lineWidth = RIM;
    context.strokeStyle = shade(GOLD, height);
    context.stroke();
  });
}

export const windowSprite = (texture: Texture): Sprite => new Sprite({ texture, x: -RIM, y: -RIM });
