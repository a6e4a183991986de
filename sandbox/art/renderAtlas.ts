import type { Canvas } from '@napi-rs/canvas';
import type { Ctx, Draw, Frame, Frames } from './frames.ts';
import type { Packing, Place } from './packFrames.ts';
import { packFrames } from './packFrames.ts';
import { surface } from './surface.ts';

export interface AtlasPage extends Packing {
  canvas: Canvas;
}

/** One pixel larger on all sides, then the picture itself on top. */
function paintWithEdges(ctx: Ctx, { x, y, w, h }: Place, draw: Draw): void {
  const own = surface(w, h);
  draw(own.getContext('2d'), w, h);
  ctx.drawImage(own, x - 1, y - 1, w + 2, h + 2);
  ctx.clearRect(x, y, w, h);
  ctx.drawImage(own, x, y);
}

/** Paints all frames on one page. */
export function renderAtlas(frames: Frames): AtlasPage {
  const packing = packFrames(frames);
  const canvas = surface(packing.w, packing.h);
  const ctx = canvas.getContext('2d');
  const drawn = new Set<Frame>();
  for (const place of packing.places) {
    const frame = frames[place.name]!;
    if (drawn.has(frame)) continue;
    drawn.add(frame);
    const { w, h, draw, bleed } = frame;
    if (bleed) {
      paintWithEdges(ctx, place, draw);
      continue;
    }
    ctx.save();
    ctx.beginPath();
    ctx.rect(place.x, place.y, w, h);
    ctx.clip();
    ctx.translate(place.x, place.y);
    draw(ctx, w, h);
    ctx.restore();
  }
  return { ...packing, canvas };
}

/** The description of a page in the form that PixiJS reads. */
export function atlasJson(packing: Packing, image: string): string {
  const frames: Record<string, object> = {};
  for (const { name, x, y, w, h } of packing.places) {
    frames[`${name}.png`] = {
      frame: { x, y, w, h },
      rotated: false,
      trimmed: false,
      spriteSourceSize: { x: 0, y: 0, w, h },
      sourceSize: { w, h },
    };
  }
  const meta = { image, format: 'RGBA8888', size: { w: packing.w, h: packing.h }, scale: '1' };
  return JSON.stringify({ frames, meta });
}
