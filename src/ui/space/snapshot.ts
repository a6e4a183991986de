import { CanvasSource, RenderTexture, Texture } from 'pixi.js';
import type { Container, Rectangle } from 'pixi.js';
import { stage } from '../stage.ts';

/**
 * Draws a region of a container into a new texture, which the caller destroys. Blank where there is no renderer. It also
 * looks smooth where perspective makes it small.
 */
export function snapshot(target: Container, frame: Rectangle): Texture {
  const { width, height } = frame;
  const textureSourceOptions = { autoGenerateMipmaps: true, maxAnisotropy: 4 };
  return (
    stage.renderer?.generateTexture({ target, frame, textureSourceOptions }) ?? RenderTexture.create({ width, height })
  );
}

/** The same on a canvas, which is slower to make but outlasts the loss of the graphics context on a phone. */
export function lastingSnapshot(target: Container, frame: Rectangle): Texture {
  const { renderer } = stage;
  if (!renderer) return snapshot(target, frame);
  const resource = renderer.extract.canvas({ target, frame });
  return new Texture({ source: new CanvasSource({ resource, resolution: renderer.resolution }) });
}
