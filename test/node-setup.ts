import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { createRequire } from 'node:module';
import { afterAll, vi } from 'vitest';

// The files of a thread share the packages, which take longer to load than most tests run.
// The app's own modules are new in each file, and nothing that an earlier one left may go on.
vi.resetModules();
vi.useRealTimers();
vi.restoreAllMocks();
vi.unstubAllGlobals();

const timers: NodeJS.Timeout[] = [];
for (const name of ['setTimeout', 'setInterval'] as const) {
  const apply = (start: (handler: TimerHandler) => unknown, _this: unknown, args: [TimerHandler]): NodeJS.Timeout => {
    const timer = start(...args) as NodeJS.Timeout;
    timers.push(timer);
    return timer;
  };
  vi.stubGlobal(name, new Proxy(globalThis[name], { apply }));
}

// Lets the scene graph run in plain Node: containers, bounds, text and tweens, without a picture.
const font = '@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-400-normal.woff2';
if (!GlobalFonts.has('Arial')) {
  GlobalFonts.registerFromPath(createRequire(import.meta.url).resolve(font), 'Arial');
}

Object.defineProperty(globalThis, 'navigator', {
  value: { userAgent: 'node', platform: 'linux', maxTouchPoints: 0, language: 'en' },
  configurable: true,
});

const { gsap } = await import('gsap');
// Tweens along a path work without a page, but only say so when asked.
Object.assign((await import('gsap/MotionPathPlugin')).MotionPathPlugin, { headless: true });

const { AbstractText, Container, DOMAdapter, Ticker } = await import('pixi.js');

/** As the package made them: what the app adds to them belongs to one file. */
const scope = globalThis as { plainClasses?: Map<object, PropertyDescriptorMap> };
scope.plainClasses ??= new Map(
  [Container.prototype, AbstractText.prototype].map((made) => [made, Object.getOwnPropertyDescriptors(made)]),
);
for (const [made, plain] of scope.plainClasses) {
  for (const key of Reflect.ownKeys(made)) if (!(key in plain)) Reflect.deleteProperty(made, key);
  Object.defineProperties(made, plain);
}

DOMAdapter.set({
  createCanvas: ((width = 1, height = 1) => createCanvas(width, height)) as never,
  createImage: (() => ({})) as never,
  getCanvasRenderingContext2D: (() => createCanvas(1, 1).getContext('2d').constructor) as never,
  getWebGLRenderingContext: (() => class {}) as never,
  getNavigator: () => globalThis.navigator as never,
  getBaseUrl: () => 'http://localhost/',
  getFontFaceSet: () => null,
  fetch: (url, options) => fetch(url, options),
  parseXML: () => {
    throw new Error('no XML in Node');
  },
});
// A new shared clock: movies that an earlier file left playing hang on the old one.
Reflect.set(Ticker, '_shared', undefined);
Ticker.shared.autoStart = false;
Ticker.system.autoStart = false;

afterAll(() => {
  gsap.ticker.sleep();
  gsap.globalTimeline.clear();
  for (const timer of timers) clearTimeout(timer);
});
