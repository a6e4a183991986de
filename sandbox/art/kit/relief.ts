import type { Canvas } from '@napi-rs/canvas';
import type { Ctx, Draw } from '../frames.ts';
import { painted } from '../painted.ts';
import { surface } from '../surface.ts';
import { apart, onGrid } from './combine.ts';
import { soften } from './soften.ts';

/** How something flat is lit as if it were round. Lengths are in pixels of the frame. */
export interface Relief {
  /** How far the roundness reaches in from the edge. */
  round: number;
  /** The bright spots of wet or polished things, from 0 to 1. */
  shine?: number;
  /** How small and sharp the bright spots are. */
  polish?: number;
  /** How deep dark lines of the painting are cut in. */
  carve?: number;
  /** The light that comes round the edges from behind, from 0 to 1. */
  rim?: number;
  /** Colour of that light, as red, green and blue from 0 to 1. */
  rimColor?: readonly [number, number, number];
  /** How dark the side away from the light gets, from 0 to 1. */
  shade?: number;
  /** How much the thing mirrors sky and ground, from 0 to 1: gold, steel, glass. */
  metal?: number;
}

const LIGHT = [-0.25, -0.74, 0.62] as const;
/** What the water leaves of red, green and blue in the shade. */
const SHADE = [0.48, 0.6, 0.78] as const;
/** Half way between the light and the eye. */
const HALF = [-0.139, -0.411, 0.901] as const;

/** Heights above the page: steep at the edge, flat in the middle. */
function heights(alpha: Float32Array, w: number, h: number, round: number): Float32Array {
  const wide = soften(alpha, w, h, round);
  const near = soften(alpha, w, h, Math.max(1, round * 0.25));
  for (let i = 0; i < wide.length; i++) wide[i] = alpha[i] ? round * (2.3 * wide[i]! + 0.5 * near[i]!) : 0;
  return wide;
}

/** What polished metal mirrors, from straight up (-1) to straight down (1): sky, a dark horizon, light ground. */
function mirror(ny: number): number {
  const at = ny * 1.15 - 0.08;
  if (at < 0) return 0.5 + 0.75 * Math.min(1, -at * 1.5) ** 0.8;
  return at < 0.35 ? 0.5 - 0.28 * Math.sin((at / 0.35) * Math.PI * 0.5) : 0.22 + 0.75 * Math.min(1, (at - 0.35) * 1.7);
}

/** Lights the canvas in place and tells which part is painted; `scale` is its number of pixels for one of the frame. */
function lightUp(canvas: Canvas, look: Relief, scale = 1): ReturnType<typeof painted> {
  const ctx = canvas.getContext('2d');
  const wide = canvas.width;
  const image = ctx.getImageData(0, 0, wide, canvas.height);
  const [left0, top0, w, h] = painted(image);
  if (!w) return [0, 0, 0, 0];
  const data = image.data;
  const alpha = new Float32Array(w * h);
  for (let y = 0; y < h; y++) {
    const row = ((y + top0) * wide + left0) * 4 + 3;
    for (let x = 0; x < w; x++) alpha[y * w + x] = data[row + x * 4]! / 255;
  }
  const high = heights(alpha, w, h, look.round * scale);
  const carve = ((look.carve ?? 0) * scale) / 255;
  if (carve) {
    for (let y = 0; y < h; y++) {
      const row = ((y + top0) * wide + left0) * 4;
      for (let x = 0; x < w; x++) {
        const p = row + x * 4;
        if (alpha[y * w + x]) high[y * w + x]! += (data[p]! * 0.3 + data[p + 1]! * 0.59 + data[p + 2]! * 0.11) * carve;
      }
    }
  }
  const { shine = 0.5, polish = 26, rim = 0.4, rimColor = [0.45, 0.8, 1], shade = 0.8, metal = 0 } = look;
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      const i = y * w + x;
      if (!alpha[i]) continue;
      const p = ((y + top0) * wide + x + left0) * 4;
      const own = high[i]!;
      const left = x > 0 && alpha[i - 1]! > 0.4 ? high[i - 1]! : own - scale;
      const right = x < w - 1 && alpha[i + 1]! > 0.4 ? high[i + 1]! : own - scale;
      const up = y > 0 && alpha[i - w]! > 0.4 ? high[i - w]! : own - scale;
      const down = y < h - 1 && alpha[i + w]! > 0.4 ? high[i + w]! : own - scale;
      let [nx, ny] = [(left - right) * 0.5, (up - down) * 0.5];
      const nz = 1 / Math.sqrt(1 + nx * nx + ny * ny);
      nx *= nz;
      ny *= nz;
      const lit = Math.max(0, (nx * LIGHT[0] + ny * LIGHT[1] + nz * LIGHT[2] + 0.45) / 1.45);
      const spot = Math.max(0, nx * HALF[0] + ny * HALF[1] + nz * HALF[2]);
      const gloss = shine * spot ** polish;
      const edge = 1 - nz;
      const back = rim * edge * edge * (0.35 + 0.65 * Math.max(0, ny));
      const depth = shade * Math.max(0, 1 - lit / 0.62);
      const bloom = Math.max(0, lit - 0.62);
      const sky = metal && mirror(ny * 0.9 + nx * 0.6);
      for (let c = 0; c < 3; c++) {
        let tone = data[p + c]! / 255;
        if (metal) {
          const dim = tone * tone * 0.45;
          const bright =
            sky < 0.5 ? dim + (tone - dim) * sky * 2 : tone + (0.32 + tone * 0.72 - tone) * (sky - 0.5) * 1.3;
          tone += (bright - tone) * metal;
        }
        // Colours stay strong in the shade: they darken towards themselves, not towards grey.
        tone += (tone * tone * SHADE[c]! - tone) * depth;
        tone += (tone * 0.45 + 0.12) * bloom;
        data[p + c] = (tone + gloss + rimColor[c]! * back) * 255;
      }
    }
  }
  ctx.putImageData(image, 0, 0, left0, top0, w, h);
  return [left0, top0, w, h];
}

const SMALL = 0.1;

/** About where a recipe paints, found on a tiny canvas: most parts of a large figure fill little of its box. */
function whereabouts(draw: Draw, w: number, h: number): ReturnType<typeof painted> {
  const canvas = surface(w * SMALL + 1, h * SMALL + 1);
  const ctx = canvas.getContext('2d');
  ctx.scale(SMALL, SMALL);
  draw(ctx, w, h);
  const [x, y, width, height] = painted(ctx.getImageData(0, 0, canvas.width, canvas.height));
  if (!width) return [0, 0, 0, 0];
  const [left, top] = [Math.max(0, (x - 1) / SMALL), Math.max(0, (y - 1) / SMALL)];
  return [left, top, Math.min(w, (x + width + 1) / SMALL) - left, Math.min(h, (y + height + 1) / SMALL) - top];
}

/** Paints something flat and lights it as if it were round. */
export function relief(look: Relief, draw: Draw): Draw {
  return (ctx, w, h) => {
    const [left, top, wide, high] = w * h > 40_000 ? whereabouts(draw, w, h) : [0, 0, w, h];
    if (!wide) return;
    const sheet = apart(ctx, wide, high, (own) => {
      own.translate(-left, -top);
      draw(own, w, h);
    });
    const scale = sheet.canvas.width / sheet.w;
    const [x, y, width, height] = lightUp(sheet.canvas, look, scale);
    // Only the painted area, since a shadow over the whole canvas is slow.
    if (!width) return;
    ctx.drawImage(sheet.canvas, x, y, width, height, left + x / scale, top + y / scale, width / scale, height / scale);
  };
}

/** The same for what is painted on the grid of `onGrid`. */
export const embossed = (look: Relief, paint: (ctx: Ctx) => void): Draw => relief(look, onGrid(paint));
