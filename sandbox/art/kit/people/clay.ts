import type { Canvas } from '@napi-rs/canvas';
import type { Ctx, Draw } from '../../frames.ts';
import { apart, lay } from '../combine.ts';
import type { Sheet } from '../combine.ts';
import { filled } from '../paint.ts';
import { rect } from '../shapes.ts';
import { soften } from '../soften.ts';
import type { Hit, Solid } from './solids.ts';

/** How a surface answers to light. */
export interface Matter {
  /** Colour of its shade, as shares of red, green and blue. */
  shade: readonly [number, number, number];
  /** How far the light creeps round into the shade, as in skin. */
  wrap?: number;
  shine?: number;
  /** How small its bright spots are. */
  polish?: number;
  /** Light from behind along the side away from the lamp. */
  rim?: number;
  metal?: number;
}

export const SKIN: Matter = { shade: [0.74, 0.5, 0.46], wrap: 0.45, shine: 0.12, polish: 12, rim: 0.3 };
export const HAIR: Matter = { shade: [0.36, 0.3, 0.4], wrap: 0.1, shine: 0.3, polish: 9, rim: 0.4 };
export const WHITE_HAIR: Matter = { ...HAIR, shade: [0.72, 0.72, 0.8], shine: 0.12 };
export const CLOTH: Matter = { shade: [0.42, 0.34, 0.5], wrap: 0.2, shine: 0.1, polish: 6, rim: 0.35 };
/** Wet or cut stones. */
export const GLASS: Matter = { shade: [0.3, 0.2, 0.3], shine: 1.2, polish: 30, rim: 0.8 };
export const METAL: Matter = { shade: [0.5, 0.32, 0.24], shine: 0.7, polish: 22, rim: 0.5, metal: 1 };

export const GOLD = '#ffc23a';
export const STEEL = '#c0cade';

/** Blood shines through the shade of a human skin only. */
export const fleshOf = (skin: string): Matter => {
  const [red, green, blue] = [1, 3, 5].map((at) => parseInt(skin.slice(at, at + 2), 16)) as [number, number, number];
  return red > green && red > blue ? SKIN : { ...SKIN, shade: [0.62, 0.72, 0.76] };
};

/** The lamp hangs above left, before the figure. */
const LAMP = [-0.36, -0.6, 0.714] as const;
/** Half way between the lamp and the eye. */
const HALF = [-0.194, -0.324, 0.926] as const;
/** Colour of the light from behind. */
const BACK = [0.75, 0.85, 1] as const;

/** Steps smaller than this don't catch the light. */
const FINEST = 1.4;

interface Surface {
  heights: Float32Array;
  cover: Float32Array;
}

function build(
  solids: readonly Solid[],
  [ox, oy]: readonly [x: number, y: number],
  w: number,
  h: number,
  scale: number,
): Surface {
  const heights = new Float32Array(w * h).fill(-1e4);
  const cover = new Float32Array(w * h);
  const hit: Hit = { z: 0, inside: 0 };
  for (const { box, probe, melt, swells } of solids) {
    const left = Math.max(0, Math.floor((box[0] - ox) * scale) - 1);
    const top = Math.max(0, Math.floor((box[1] - oy) * scale) - 1);
    const right = Math.min(w, Math.ceil((box[2] - ox) * scale) + 1);
    const bottom = Math.min(h, Math.ceil((box[3] - oy) * scale) + 1);
    for (let y = top; y < bottom; y++) {
      for (let x = left; x < right; x++) {
        const i = y * w + x;
        probe((x + 0.5) / scale + ox, (y + 0.5) / scale + oy, hit);
        if (swells) {
          heights[i]! += hit.z;
          continue;
        }
        if (hit.inside <= 0) continue;
        cover[i] = Math.max(cover[i]!, Math.min(1, hit.inside * scale));
        const own = heights[i]!;
        const apart = Math.abs(own - hit.z);
        const soft = melt && apart < melt ? (melt - apart) ** 2 / (4 * melt) : 0;
        heights[i] = Math.max(own, hit.z) + soft;
      }
    }
  }
  return { heights, cover };
}

/** What polished metal mirrors: sky above, a dark horizon, light ground. */
function mirror(ny: number): number {
  if (ny < -0.2) return 0.78 + 0.5 * Math.min(1, (-ny - 0.2) * 1.6);
  return ny < 0.3 ? 0.5 - 1.4 * ny : 0.08 + 0.8 * (ny - 0.3);
}

/** Takes the finest steps out of the surface, and tells how high it is on average around each point. */
function settle({ heights, cover }: Surface, w: number, h: number, scale: number): Float32Array {
  let lowest = 1e4;
  for (let i = 0; i < heights.length; i++) if (cover[i]) lowest = Math.min(lowest, heights[i]!);
  const filled = new Float32Array(w * h);
  for (let i = 0; i < heights.length; i++) {
    heights[i] = cover[i] ? heights[i]! - lowest : 0;
    filled[i] = cover[i] ? 1 : 0;
  }
  const around = soften(heights, w, h, 9 * scale);
  const near = soften(heights, w, h, FINEST * scale);
  const share = soften(filled, w, h, FINEST * scale);
  for (let i = 0; i < near.length; i++) if (cover[i]) heights[i] = near[i]! / share[i]!;
  return around;
}

function light(canvas: Canvas, surface: Surface, matter: Matter, scale: number): void {
  const [w, h] = [canvas.width, canvas.height];
  const around = settle(surface, w, h, scale);
  const { heights, cover } = surface;
  const own = canvas.getContext('2d');
  const image = own.getImageData(0, 0, w, h);
  const { data } = image;
  const { shade, wrap = 0, shine = 0.2, polish = 10, rim = 0.3, metal = 0 } = matter;
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      const i = y * w + x;
      const p = i * 4;
      if (!cover[i]) {
        data[p + 3] = 0;
        continue;
      }
      const z = heights[i]!;
      const beyond = z - 1.5 / scale;
      const left = x > 0 && cover[i - 1] ? heights[i - 1]! : beyond;
      const right = x < w - 1 && cover[i + 1] ? heights[i + 1]! : beyond;
      const up = y > 0 && cover[i - w] ? heights[i - w]! : beyond;
      const down = y < h - 1 && cover[i + w] ? heights[i + w]! : beyond;
      let nx = (left - right) * scale * 0.5;
      let ny = (up - down) * scale * 0.5;
      const nz = 1 / Math.sqrt(1 + nx * nx + ny * ny);
      nx *= nz;
      ny *= nz;
      const facing = nx * LAMP[0] + ny * LAMP[1] + nz * LAMP[2];
      const lit = Math.max(0, Math.min(1, (facing + wrap) / (0.85 + wrap)));
      // What lies lower than its surroundings gets less of the sky.
      const hidden = Math.max(0, Math.min(1, (around[i]! - z) / (9 + wrap * 10)));
      const day = lit * lit * (3 - 2 * lit) * (1 - 0.75 * hidden);
      const gloss = shine * Math.max(0, nx * HALF[0] + ny * HALF[1] + nz * HALF[2]) ** polish * (1 - hidden);
      const edge = (1 - nz) ** 2;
      const back = rim * edge * Math.max(0, nx * 0.8 + ny * 0.25) * (1 - hidden);
      const outline = nz < 0.3 ? 0.55 + 1.5 * nz : 1;
      const sky = metal && mirror(ny * 0.85 + nx * 0.5);
      for (let c = 0; c < 3; c++) {
        const tone = data[p + c]! / 255;
        let value = tone * (shade[c]! * (0.75 + 0.25 * tone) * (1 - day) + day);
        if (metal) value = tone * (0.22 + 0.72 * sky) + 0.3 * Math.max(0, sky - 0.85);
        data[p + c] = 255 * (value * outline + gloss * (0.5 + tone * 0.5) + back * BACK[c]!);
      }
      data[p + 3] = 255 * cover[i]!;
    }
  }
  own.putImageData(image, 0, 0);
}

/** From this area on a finer picture isn't worth its time. */
const LARGE = 120_000;

/**
 * Forms the solids, gives them the colours that `paint` lays over them, and lights them. It paints where the solids
 * are, whatever the box.
 */
export function clay(matter: Matter, solids: readonly Solid[], paint: Draw | string): (ctx: Ctx) => void {
  const left = Math.floor(Math.min(...solids.map(({ box }) => box[0]))) - 1;
  const top = Math.floor(Math.min(...solids.map(({ box }) => box[1]))) - 1;
  const width = Math.ceil(Math.max(...solids.map(({ box }) => box[2]))) + 1 - left;
  const height = Math.ceil(Math.max(...solids.map(({ box }) => box[3]))) + 1 - top;
  const form = (ctx: Ctx): Sheet => {
    const sheet = apart(
      ctx,
      width,
      height,
      (own) => {
        own.translate(-left, -top);
        own.lineCap = own.lineJoin = 'round';
        if (typeof paint !== 'string') return paint(own, width, height);
        filled(own, rect(left, top, width, height), paint);
      },
      width * height > LARGE ? 1 : 1.5,
    );
    const { canvas } = sheet;
    const scale = canvas.width / sheet.w;
    light(canvas, build(solids, [left, top], canvas.width, canvas.height, scale), matter, scale);
    return sheet;
  };
  // Kept for the next time, as long as the size stays.
  let last: { size: number; sheet: Sheet } | undefined;
  return (ctx) => {
    const { a, b } = ctx.getTransform();
    const size = Math.hypot(a, b);
    if (last?.size !== size) last = { size, sheet: form(ctx) };
    lay(ctx, last.sheet, left, top);
  };
}
