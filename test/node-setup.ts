import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { createRequire } from 'node:module';

// Lets the scene graph run in plain Node: containers, bounds, text and tweens, without a picture.
const font = '@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-400-normal.woff2';
GlobalFonts.registerFromPath(createRequire(import.meta.url).resolve(font), 'Arial');

Object.defineProperty(globalThis, 'navigator', {
  value: { userAgent: 'node', platform: 'linux', maxTouchPoints: 0, language: 'en' },
  configurable: true,
});

// Tweens along a path work without a page, but only say so when asked.
Object.assign((await import('gsap/MotionPathPlugin')).MotionPathPlugin, { headless: true });

const { DOMAdapter, Ticker } = await import('pixi.js');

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
Ticker.shared.autoStart = false;
Ticker.system.autoStart = false;
