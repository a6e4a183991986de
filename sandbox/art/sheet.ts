import { writeFile } from 'node:fs/promises';
import { atlases, pictures } from './catalogue.ts';
import { encode } from './encode.ts';
import type { Frames } from './frames.ts';
import { filled } from './kit/paint.ts';
import { rect } from './kit/shapes.ts';
import { renderAtlas } from './renderAtlas.ts';
import { surface } from './surface.ts';
import type { TrimmedFrame } from './trimFrames.ts';

const WIDTH = 1600;
const LABEL = 14;

/** An atlas by its id, or the single pictures of a game or of a shared table. */
function framesOf(name: string): Record<string, TrimmedFrame> {
  const atlas = atlases.find(({ id }) => id === name);
  if (atlas) return atlas.recipe;
  const single = pictures.filter(({ source }) => source.split(/[/.]/).includes(name));
  if (!single.length) throw new Error(`No atlas and no table of pictures is called ${name}`);
  return Object.fromEntries(single.map((picture) => [picture.name, picture.recipe]));
}

/** A line for each picture or animation of an atlas, with its size in pixels; for all atlases without a name. */
export function sizes(name?: string): string[] {
  if (!name) return atlases.flatMap(({ id }) => ['', id, ...sizes(id).map((line) => `  ${line}`)]);
  const series = new Map<string, string[]>();
  for (const [key, { cut, ...painted }] of Object.entries(framesOf(name))) {
    const { w, h } = cut ?? painted;
    const kind = `${key.replace(/\d+$/, '#')}  ${w} × ${h}`;
    series.set(kind, [...(series.get(kind) ?? []), key]);
  }
  return [...series].map(([kind, [first, ...others]]) => {
    const size = kind.slice(kind.lastIndexOf('  '));
    return others.length ? `${first} to ${others.at(-1)}${size}` : first + size;
  });
}

/** All frames of an atlas with their names, on one picture for people to look at. */
export async function sheet(name: string, target: string, filter = ''): Promise<void> {
  const found = framesOf(name);
  const frames: Frames = Object.fromEntries(Object.entries(found).filter(([key]) => key.includes(filter)));
  const start = performance.now();
  const page = renderAtlas(frames);
  const drawn = performance.now();
  await encode(page.canvas, 'png');
  const spots: { name: string; x: number; y: number; scale: number }[] = [];
  let [x, y, row] = [8, 8, 0];
  for (const [key, { w, h }] of Object.entries(frames)) {
    const scale = Math.min(1, 640 / w, 420 / h);
    const width = Math.max(w * scale, 60);
    if (x + width + 8 > WIDTH) [x, y, row] = [8, y + row + LABEL + 10, 0];
    spots.push({ name: key, x, y, scale });
    row = Math.max(row, h * scale);
    x += width + 10;
  }
  const canvas = surface(WIDTH, y + row + LABEL + 12);
  const ctx = canvas.getContext('2d');
  filled(ctx, rect(0, 0, canvas.width, canvas.height), '#3a4258');
  for (const spot of spots) {
    const { w, h, draw } = frames[spot.name]!;
    ctx.save();
    ctx.translate(spot.x, spot.y);
    ctx.scale(spot.scale, spot.scale);
    ctx.beginPath();
    ctx.rect(0, 0, w, h);
    ctx.clip();
    filled(ctx, rect(0, 0, w, h), '#4b5570');
    draw(ctx, w, h);
    ctx.restore();
    ctx.fillStyle = '#ffffff';
    ctx.font = '10px ArtLatin';
    ctx.fillText(spot.name, spot.x, spot.y + h * spot.scale + 11);
  }
  await writeFile(target, await encode(canvas, 'png'));
  const times = `drawn in ${Math.round(drawn - start)} ms, packed in ${Math.round(performance.now() - drawn)} ms`;
  console.log(`${name}: ${spots.length} frames on ${page.w} x ${page.h}, ${times}`);
}
