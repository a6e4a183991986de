import { CanvasSource, DOMAdapter, Texture } from 'pixi.js';
import type { ICanvasRenderingContext2D } from 'pixi.js';

type Paint = (context: ICanvasRenderingContext2D) => void;

/** Phones have two pixels and more where the design has one. */
const RESOLUTION = 2;

/**
 * A picture that the app draws itself, at first use and once for all who show it. Unlike a rendered texture
 * it's still there when the phone has taken the graphics card away for a while.
 */
export function drawnTexture(width: number, height: number, paint: Paint): () => Texture {
  let texture: Texture | undefined;
  return () => (texture ??= draw(width, height, paint));
}

function draw(width: number, height: number, paint: Paint): Texture {
  const canvas = DOMAdapter.get().createCanvas(width * RESOLUTION, height * RESOLUTION);
  const context = canvas.getContext('2d')!;
  context.scale(RESOLUTION, RESOLUTION);
  paint(context);
  return new Texture({ source: new CanvasSource({ resource: canvas, resolution: RESOLUTION }) });
}
