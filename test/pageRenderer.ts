import { WebGLRenderer } from 'pixi.js';
import { afterAll, beforeAll } from 'vitest';
import { setupRenderer } from '../src/ui/stage.ts';

/** For browser tests: the renderer of one test file, set up as in the app, with its canvas in the page's corner. */
export function pageRenderer(): WebGLRenderer {
  const renderer = new WebGLRenderer();
  beforeAll(async () => {
    await renderer.init({ width: 1280, height: 720 });
    document.body.style.margin = '0';
    document.body.append(renderer.canvas);
    setupRenderer(renderer);
  });
  afterAll(() => {
    renderer.canvas.remove();
    renderer.destroy();
  });
  return renderer;
}
