import type { Canvas } from '@napi-rs/canvas';
import type { Frames } from './frames.ts';
import type { Packing, Place } from './packFrames.ts';
import { packFrames } from './packFrames.ts';
import { surface } from './surface.ts';

export interface AtlasPage extends Packing {
  canvas: Canvas;
}

function repeatEdges(canvas: Canvas, { x, y, w, h }: Place): void {
  const ctx = canvas.getContext('2d');
  ctx.drawImage(canvas, x, y, 1, h, x - 1, y, 1, h);
  ctx.drawImage(canvas, x + w - 1, y, 1, h, x + w, y, 1, h);
  ctx.drawImage(canvas, x - 1, y, w + 2, 1, x - 1, y - 1, w + 2, 1);
  ctx.drawImage(canvas, x - 1, y + h - 1, w + 2, 1, x - 1, y + h, w + 2, 1);
}

/** Paints all frames on one page. */
export function renderAtlas(frames: Frames): AtlasPage {
  const packing = packFrames(frames);
  const canvas = surface(packing.w, packing.h);
  const ctx = canvas.getContext('2d');
  for (const place of packing.places) {
    const { w, h, draw, bleed } = frames[place.name]!;
    ctx.save();
    ctx.beginPath();
    ctx.rect(place.x, place.y, w, h);
    ctx.clip();
    ctx.translate(place.x, place.y);
    draw(ctx, w, h);
    ctx.restore();
    if (bleed) repeatEdges(canvas, place);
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
