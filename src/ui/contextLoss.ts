import type { Container, WebGLRenderer } from 'pixi.js';
import { Timer } from '../core/Timer.ts';
import { reloadPage } from '../core/utilities/reloadPage.ts';
import { restorePictures } from '../net/resources/Picture.ts';
import { stage } from './stage.ts';

declare global {
  namespace PixiMixins {
    interface ContainerEvents {
      /** Whatever was drawn into a texture has gone and must be drawn again. */
      contextRestored: [];
    }
  }
}

/** Seconds in view until a lost context is one that the phone gives to a new page only. */
const LONGEST_LOSS = 30;
/** How many times the context has come back and not yet all pictures. It may be lost again meanwhile. */
let restoring = 0;
let missed: (() => void)[] = [];

/** False if everything can be drawn now. Otherwise calls `draw` as soon as the context and all pictures are back. */
export function drawAfterContextLoss(draw: () => void): boolean {
  const isLost = restoring > 0 || (stage.renderer as WebGLRenderer).context.isLost;
  if (isLost) missed.push(draw);
  return isLost;
}

/** A phone may take the graphics context from an app in the background, and with it all that was drawn into textures. */
export function redrawAfterContextLoss(renderer: WebGLRenderer, root: Container): void {
  const redraw = (node: Container): void => {
    if (node.isCachedAsTexture) node.updateCacheTexture();
    node.emit('contextRestored');
    node.children.forEach(redraw);
  };
  const loss = new Timer(1000, LONGEST_LOSS, null, () => void reloadPage(() => renderer.context.isLost));
  renderer.canvas.addEventListener('webglcontextlost', () => loss.Start());
  renderer.canvas.addEventListener('webglcontextrestored', () => {
    loss.Stop();
    // By itself the renderer forgets only the first 16 textures that it has bound, and others would show as black boxes.
    renderer.texture.resetState();
    restoring++;
    void restorePictures(renderer).then(() => {
      if (--restoring) return;
      redraw(root);
      const draws = missed;
      missed = [];
      for (const draw of draws) draw();
      layOutAnew(renderer.canvas);
    });
  });
}

/** Until that happens, iPhones before iOS 16.4 show nothing of a context that has come back. */
function layOutAnew(canvas: HTMLCanvasElement): void {
  const { display } = canvas.style;
  canvas.style.display = 'none';
  canvas.getBoundingClientRect();
  canvas.style.display = display;
}
