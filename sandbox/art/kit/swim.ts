import type { Canvas } from '@napi-rs/canvas';
import type { Draw } from '../frames.ts';
import { lay } from './combine.ts';
import { still } from './still.ts';
import { surface } from '../surface.ts';

const TURN = Math.PI * 2;

/** How a body beats while it swims to the right. */
export interface Swim {
  /** How far the tail swings towards the eye and away from it, as a share of the length. */
  beat?: number;
  /** How many waves run along the body. */
  waves?: number;
  /** How far the tail swings up and down, as a share of the length. */
  wag?: number;
}

interface Columns {
  /** For each column of the frame the column of the still picture. */
  from: Float32Array;
  /** How much nearer it is to the eye. */
  near: Float32Array;
  lift: Float32Array;
  light: Float32Array;
}

/**
 * The fish swings its tail sideways, so from its side we see it turn away, come nearer and catch the light:
 * every column of the picture is moved, stretched and lit on its own.
 */
function columns(w: number, phase: number, { beat = 0.11, waves = 0.8, wag = 0.012 }: Swim): Columns {
  const [from, near, lift, light] = [0, 1, 2, 3].map(() => new Float32Array(w)) as [
    Float32Array,
    Float32Array,
    Float32Array,
    Float32Array,
  ];
  const swing = (u: number): number => beat * (0.06 + u * u * 1.1) * Math.sin(TURN * (phase - u * waves));
  let u = 0;
  for (let x = w - 1; x >= 0; x--) {
    const slope = (swing(u + 0.01) - swing(u)) / 0.01;
    from[x] = (1 - u) * w;
    near[x] = 1 + swing(u) * 0.8;
    lift[x] = w * wag * u * u * Math.sin(TURN * (phase - u * waves * 0.7) + 0.6) * 2;
    light[x] = 1 - slope * 0.42;
    u += Math.sqrt(1 + slope * slope * 0.55) / w / 1.012;
  }
  return { from, near, lift, light };
}

/** The pixels of a still picture, read once for all its frames. */
const read = new WeakMap<Canvas, Uint8ClampedArray>();
function pixelsOf(canvas: Canvas): Uint8ClampedArray {
  const known = read.get(canvas);
  if (known) return known;
  const { data } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  read.set(canvas, data);
  return data;
}

/** Swim pictures of a body that is painted once; `phase` runs round from 0 to 1. */
export function swimming(draw: Draw, swim: Swim = {}): (phase: number) => Draw {
  const body = still(draw, 2);
  return (phase) => (ctx, w, h) => {
    const sheet = body(ctx, w, h);
    const source = sheet.canvas;
    const [sw, sh] = [source.width, source.height];
    const from = pixelsOf(source);
    const canvas = surface(sw / 2, sh / 2);
    const [cw, ch] = [canvas.width, canvas.height];
    const own = canvas.getContext('2d');
    const image = own.createImageData(cw, ch);
    const to = image.data;
    const { from: cols, near, lift, light } = columns(cw, phase, swim);
    for (let x = 0; x < cw; x++) {
      const sx = Math.min(sw - 2, Math.max(0, cols[x]! * 2 - 0.5));
      const x0 = Math.floor(sx);
      const fx = sx - x0;
      for (let y = 0; y < ch; y++) {
        const sy = (ch / 2 + (y + 0.5 - ch / 2 - lift[x]!) / near[x]!) * 2 - 0.5;
        if (sy < 0 || sy >= sh - 1) continue;
        const y0 = Math.floor(sy);
        const fy = sy - y0;
        const a = (y0 * sw + x0) * 4;
        const b = a + sw * 4;
        const wa = (1 - fx) * (1 - fy) * from[a + 3]!;
        const wb = fx * (1 - fy) * from[a + 7]!;
        const wc = (1 - fx) * fy * from[b + 3]!;
        const wd = fx * fy * from[b + 7]!;
        const alpha = wa + wb + wc + wd;
        if (alpha < 0.5) continue;
        const p = (y * cw + x) * 4;
        const share = light[x]! / alpha;
        for (let c = 0; c < 3; c++) {
          to[p + c] = (from[a + c]! * wa + from[a + 4 + c]! * wb + from[b + c]! * wc + from[b + 4 + c]! * wd) * share;
        }
        to[p + 3] = alpha;
      }
    }
    own.putImageData(image, 0, 0);
    lay(ctx, { canvas, w: sheet.w, h: sheet.h });
  };
}
