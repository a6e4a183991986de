import { RenderTexture } from 'pixi.js';
import type { Container, Rectangle, Texture } from 'pixi.js';
import { stage } from '../stage.ts';

/** Draws a region of a container into a new texture, which the caller destroys. Blank where there is no renderer. */
export function snapshot(target: Container, frame: Rectangle): Texture {
  const { width, height } = frame;
  return stage.renderer?.generateTexture({ target, frame }) ?? RenderTexture.create({ width, height });
}
