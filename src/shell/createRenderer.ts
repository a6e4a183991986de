// The renderer collects its extensions when it starts, so those that games need are registered here.
import 'pixi.js/mesh';
// The renderer would fetch these by itself, in several requests.
import 'pixi.js/filters';
import { gsap } from 'gsap';
import { Container, Ticker, WebGLRenderer } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { redrawAfterContextLoss } from '../ui/contextLoss.ts';
import { setupRenderer } from '../ui/stage.ts';

/** The root of everything that is drawn. */
export class Stage extends Container {
  /** Size of the canvas box in page pixels when the app started. */
  stageWidth = 0;
  stageHeight = 0;
}

export interface Drawing {
  renderer: WebGLRenderer;
  stage: Stage;
}

export async function createRenderer(canvas: HTMLCanvasElement, box: HTMLElement): Promise<Drawing> {
  // One clock for everything: GSAP's ticker, which also drives rendering.
  Ticker.shared.autoStart = false;
  Ticker.shared.stop();
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas,
    width: AppInfo.appRealWidth,
    height: AppInfo.appRealHeight,
    resolution: 1,
    antialias: false,
    backgroundAlpha: 0,
    preserveDrawingBuffer: true,
    roundPixels: true,
    eventMode: 'static',
    skipExtensionImports: true,
  });
  setupRenderer(renderer);

  const stage = new Stage();
  stage.eventMode = 'static';
  redrawAfterContextLoss(renderer, stage);
  const { paddingLeft, paddingRight, paddingTop, paddingBottom } = getComputedStyle(box);
  stage.stageWidth = box.clientWidth - parseFloat(paddingLeft) - parseFloat(paddingRight);
  stage.stageHeight = box.clientHeight - parseFloat(paddingTop) - parseFloat(paddingBottom);
  if (import.meta.env.MODE !== 'production')
    Object.assign(globalThis, { __PIXI_DEVTOOLS__: { stage, renderer }, gsap });
  return { renderer, stage };
}
