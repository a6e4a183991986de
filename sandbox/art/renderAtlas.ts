import type { Canvas } from '@napi-rs/canvas';
import type { Ctx, Draw, Frame, Frames } from './frames.ts';
import type { Packing, Place } from './packFrames.ts';
import { packFrames } from './packFrames.ts';
import { surface } from './surface.ts';
import type { Cut } from './trimFrames.ts';
import { trimFrames } from './trimFrames.ts';

export interface AtlasPage extends Packing {
  canvas: Canvas;
  fine: number;
  cuts: Map<string, Cut>;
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
export function renderAtlas(whole: Frames): AtlasPage {
  const fine = Object.values(whole)[0]?.fine ?? 1;
  const frames = trimFrames(whole, fine);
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
  const cuts = new Map(Object.entries(frames).flatMap(([name, { cut }]) => (cut ? [[name, cut] as const] : [])));
  return { ...packing, canvas, fine, cuts };
}

/** The description of a page in the form that PixiJS reads. */
export function atlasJson(page: AtlasPage, image: string): string {
  const frames: Record<string, object> = {};
  for (const { name, x, y, w, h } of page.places) {
    const cut = page.cuts.get(name) ?? { x: 0, y: 0, w, h };
    frames[`${name}.png`] = {
      frame: { x, y, w, h },
      rotated: false,
      trimmed: page.cuts.has(name),
      spriteSourceSize: { x: cut.x, y: cut.y, w, h },
      sourceSize: { w: cut.w, h: cut.h },
    };
  }
  const meta = { image, format: 'RGBA8888', size: { w: page.w, h: page.h }, scale: String(page.fine) };
  return JSON.stringify({ frames, meta });
}
