import { Rectangle, Texture } from 'pixi.js';
import type { ICanvasRenderingContext2D } from 'pixi.js';
import { drawnTexture } from '../../../ui/drawnTexture.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

const [WIDTH, HEIGHT] = [100, 80];
const FRAMES = 8;
const STARS = 4;
const TURN = 2 * Math.PI;

/** All frames side by side. In one round each star moves on to the place of the next. */
const strip = drawnTexture(FRAMES * WIDTH, HEIGHT, (context) => {
  for (let frame = 0; frame < FRAMES; frame++) {
    for (let star = 0; star < STARS; star++) {
      const angle = ((star + frame / FRAMES) * TURN) / STARS;
      const x = WIDTH * (frame + 0.5 + 0.33 * Math.cos(angle));
      const y = HEIGHT * (0.5 + 0.24 * Math.sin(angle));
      drawStar(context, x, y, 12 + 4 * Math.sin(angle));
    }
  }
});
let frames: Texture[] | undefined;

/** Stars that circle over a stunned fish or gun. */
export class FishStunEffect extends MovieClip {
  constructor() {
    super((frames ??= cutFrames()), { anchor: 0.5, animationSpeed: 0.3 });
  }

  /** So many pixels wide. */
  startEffectStun(size = WIDTH): void {
    this.scale.set(size / WIDTH);
    this.gotoAndPlay(0);
  }

  dispose(): void {
    this.destroy();
  }
}

function cutFrames(): Texture[] {
  const { source } = strip();
  return Array.from(
    { length: FRAMES },
    (_, i) => new Texture({ source, frame: new Rectangle(i * WIDTH, 0, WIDTH, HEIGHT) }),
  );
}

function drawStar(context: ICanvasRenderingContext2D, x: number, y: number, radius: number): void {
  context.beginPath();
  for (let corner = 0; corner < 10; corner++) {
    const reach = corner % 2 ? radius / 2 : radius;
    const angle = (corner * TURN) / 10;
    context.lineTo(x + reach * Math.sin(angle), y - reach * Math.cos(angle));
  }
  context.closePath();
  context.lineJoin = 'round';
  context.lineWidth = 3;
  context.strokeStyle = '#b85a00';
  context.stroke();
  context.fillStyle = '#ffe64a';
  context.fill();
}
