import type { Texture } from 'pixi.js';
import type { CDPSession, Page } from 'playwright';
import type { SceneScript } from '../sceneScript.ts';

declare const sceneScript: SceneScript;

interface PageGlobals {
  drawCalls?: number;
  gsap?: typeof import('gsap').gsap;
  __PIXI_DEVTOOLS__?: { stage: import('pixi.js').Container; renderer: import('pixi.js').Renderer };
}

/** Runs inside the page before its scripts: counts every call that draws. */
export function countDrawCalls(): void {
  const page = globalThis as PageGlobals;
  page.drawCalls = 0;
  const gl = WebGL2RenderingContext.prototype as unknown as Record<string, (...values: unknown[]) => unknown>;
  for (const name of ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced']) {
    const draw = gl[name];
    gl[name] = function (this: unknown, ...values: unknown[]) {
      page.drawCalls = (page.drawCalls ?? 0) + 1;
      return draw?.apply(this, values);
    };
  }
}

/** Draw calls of one frame, as the mean of several. */
export function drawCallsPerFrame(page: Page, frames = 30): Promise<number> {
  return page.evaluate(async (count) => {
    const scope = globalThis as PageGlobals;
    const ticker = scope.gsap!.ticker;
    const [calls, frame] = [scope.drawCalls!, ticker.frame];
    await new Promise<void>((resolve) => {
      const wait = () => {
        if (ticker.frame < frame + count) return;
        ticker.remove(wait);
        resolve();
      };
      ticker.add(wait);
    });
    return (scope.drawCalls! - calls) / (ticker.frame - frame);
  }, frames);
}

export interface Alive {
  objects: number;
  /** Without the gradients that texts share: one for each set of colours, such as the names' at each VIP level. */
  textures: number;
  /** Those that texts have taken from PixiJS's pool. It keeps as many for each size as were ever used at once. */
  'text textures': number;
  tweens: number;
  'ticker callbacks': number;
  'page listeners': number;
}

/** What is still held after the garbage has been collected. */
export async function countAlive(page: Page): Promise<Alive> {
  const session = await page.context().newCDPSession(page);
  const objects = await overInstances(session, 'Container', (all) => all.length);
  const textures = await overInstances(
    session,
    'Texture',
    (all) =>
      (all as Texture[]).filter(({ label, source }) => !label?.startsWith('texturePool') && source?.height !== 1)
        .length,
  );
  const ofTexts = await overInstances(
    session,
    'Texture',
    (all) =>
      (all as Texture[]).filter(({ label, source }) => label?.startsWith('texturePool') && source.resource).length,
  );
  // The counts above leave out garbage, but don't clear away the page's own: sockets and requests that have ended.
  await session.send('HeapProfiler.collectGarbage');
  const { jsEventListeners } = await session.send('Memory.getDOMCounters');
  const clock = await page.evaluate(() => {
    const { gsap } = globalThis as PageGlobals;
    const { _listeners } = gsap!.ticker as unknown as { _listeners: unknown[] };
    return { tweens: gsap!.globalTimeline.getChildren().length, callbacks: _listeners.length };
  });
  await session.detach();
  return {
    objects,
    textures,
    'text textures': ofTexts,
    tweens: clock.tweens,
    'ticker callbacks': clock.callbacks,
    'page listeners': jsEventListeners,
  };
}

/**
 * Lets the clock run `speed` times as fast for `seconds` of its time, and returns the fewest tweens of any frame. A busy
 * machine draws few frames in that time, so there are some hundred at least.
 */
export function fewestTweens(page: Page, seconds: number, speed: number): Promise<number> {
  return page.evaluate(
    async ([span, scale]) => {
      const timeline = (globalThis as PageGlobals).gsap!.globalTimeline;
      const end = timeline.time() + span;
      let fewest = Infinity;
      sceneScript.playAt(scale);
      for (let frames = 0; timeline.time() < end || frames < 400; frames++) {
        await new Promise(requestAnimationFrame);
        fewest = Math.min(fewest, timeline.getChildren(false).length);
      }
      sceneScript.playAt(1);
      return fewest;
    },
    [seconds, speed] as const,
  );
}

/** The pixels of all textures that are in memory, at four bytes each. */
export async function textureMegabytes(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  const bytes = await overInstances(session, 'Texture', (all) => {
    const sources = new Set(
      (all as Texture[])
        .map((texture) => texture.source)
        .filter((source) => source && !source.destroyed && !('isAsleep' in source && source.isAsleep)),
    );
    return [...sources].reduce((sum, source) => sum + 4 * source.pixelWidth * source.pixelHeight, 0);
  });
  await session.detach();
  return bytes / 2 ** 20;
}

/** Runs `measure` in the page over all living instances of a class. The classes aren't global, but the scene has one of each. */
async function overInstances(
  session: CDPSession,
  kind: 'Container' | 'Texture',
  measure: (instances: unknown[]) => number,
): Promise<number> {
  const find = (wanted: string): object | undefined => {
    const { stage, renderer } = (globalThis as PageGlobals).__PIXI_DEVTOOLS__!;
    if (wanted === 'Texture') {
      // Without a frame the stage would be shifted to its bounds, and the next tap would miss.
      const texture = renderer.generateTexture({ target: stage, frame: renderer.screen });
      const kindOfTexture = Object.getPrototypeOf(Object.getPrototypeOf(texture)) as object;
      texture.destroy(true);
      return kindOfTexture;
    }
    let found: object | undefined;
    for (let at = Object.getPrototypeOf(stage) as object; 'addChild' in at; at = Object.getPrototypeOf(at)) found = at;
    return found;
  };
  const { result } = await session.send('Runtime.evaluate', { expression: `(${find.toString()})('${kind}')` });
  const { objects } = await session.send('Runtime.queryObjects', { prototypeObjectId: result.objectId! });
  const { result: list } = await session.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: `function () { return (${measure.toString()})(this.filter((item) => !item.destroyed)); }`,
  });
  await session.send('Runtime.releaseObject', { objectId: objects.objectId! });
  return list.value as number;
}

/** Frames after which the browser has compiled the callers of the functions that `scriptTime` changes anew. */
const WARM_UP = 100;

/**
 * Milliseconds of script in a frame: everything runs, but nothing reaches the (here very slow) graphics.
 * Only the time in which the page itself was busy counts, so other programs don't disturb.
 */
export async function scriptTime(page: Page, frames = 300): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const gl = await page.evaluateHandle(() => {
    const drawing = WebGL2RenderingContext.prototype as unknown as Record<string, unknown>;
    const draws = ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced', 'clear'];
    const own = Object.fromEntries([...draws, 'bufferData', 'bufferSubData'].map((name) => [name, drawing[name]]));
    for (const name in own) drawing[name] = () => undefined;
    return { restore: () => Object.assign(drawing, own) };
  });
  await runFrames(page, WARM_UP);
  const before = await busySeconds(session);
  await runFrames(page, frames);
  const after = await busySeconds(session);
  await gl.evaluate(({ restore }) => void restore());
  await session.detach();
  return ((after - before) * 1000) / frames;
}

function runFrames(page: Page, frames: number): Promise<void> {
  return page.evaluate((count) => {
    const { ticker } = (globalThis as PageGlobals).gsap!;
    for (let i = 0; i < count; i++) ticker.tick();
    // Each of these frames has put off the page's next own frame by one frame's time.
    ticker.fps(60);
  }, frames);
}

async function busySeconds(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')!.value;
}

interface Drawn {
  visible: boolean;
  renderPipeId?: string;
  children: readonly Drawn[];
  /** How many a layer draws by itself; in some buttons a record. */
  pictures?: unknown;
}

/** Pictures, texts and particles that are drawn now, without the containers around them. */
export function spritesShown(page: Page): Promise<number> {
  return page.evaluate(() => {
    const count = (node: Drawn): number => {
      if (!node.visible) return 0;
      const own = typeof node.pictures === 'number' ? node.pictures : Number(Boolean(node.renderPipeId));
      return node.children.reduce((sum, one) => sum + count(one), own);
    };
    return count((globalThis as PageGlobals).__PIXI_DEVTOOLS__!.stage as unknown as Drawn);
  });
}
