import { CanvasSource, RenderTexture, Texture } from 'pixi.js';
import type { Container, Rectangle } from 'pixi.js';
import { drawAfterContextLoss } from '../contextLoss.ts';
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

/**
 * The same on a canvas, which is slower to make but outlasts the loss of the graphics context on a phone. The container
 * is destroyed when it has been drawn: at once, unless the context is away just now.
 */
export function lastingSnapshot(target: Container, frame: Rectangle): Texture {
  const { renderer } = stage;
  if (!renderer) {
    const blank = snapshot(target, frame);
    target.destroy({ children: true });
    return blank;
  }
  const source = new CanvasSource({ resolution: renderer.resolution });
  const draw = (): void => {
    if (!source.destroyed) {
      source.resource = renderer.extract.canvas({ target, frame }) as HTMLCanvasElement;
      source.update();
    }
    if (!drawAfterContextLoss(draw)) target.destroy({ children: true });
  };
  draw();
  return new Texture({ source });
}
