import type { Container, WebGLRenderer } from 'pixi.js';
import { restorePictures } from '../net/resources/Picture.ts';

declare global {
  namespace PixiMixins {
    interface ContainerEvents {
      /** Whatever was drawn into a texture has gone and must be drawn again. */
      contextRestored: [];
    }
  }
}

/** A phone may take the graphics context from an app in the background, and with it all that was drawn into textures. */
export function redrawAfterContextLoss(renderer: WebGLRenderer, root: Container): void {
  const redraw = (node: Container): void => {
    if (node.isCachedAsTexture) node.updateCacheTexture();
    node.emit('contextRestored');
    node.children.forEach(redraw);
  };
  renderer.canvas.addEventListener('webglcontextrestored', () => {
    // By itself the renderer forgets only the first 16 textures that it has bound, and others would show as black boxes.
    renderer.texture.resetState();
    void restorePictures(renderer).then(() => redraw(root));
  });
}
