import { Spritesheet, Texture } from 'pixi.js';
import type { SpritesheetData, SpritesheetFrameData, TextureSource } from 'pixi.js';
import { Atlas } from './Atlases.ts';
import type { AtlasRecord } from './Atlases.ts';
import type { Box } from './frameShadows.ts';
import { LatePicture } from './LatePicture.ts';
import { atlasNameOf, frameNameOf } from './names.ts';
import { decodePicture } from './decodePicture.ts';
import type { ResourceFolder } from './ResourceFolder.ts';

/**
 * Loads one page and registers its frames; `onStep` runs after the JSON and after the image. Returns a function that
 * frees them.
 */
export async function loadAtlasPage(
  folder: ResourceFolder,
  page: string,
  onStep: () => void,
  isLate = false,
): Promise<() => void> {
  const data = await readDescription(folder, page);
  onStep();
  const source = isLate ? await latePicture(folder, data) : await decodePicture(await folder.read(data.meta.image!));
  const frames = await new Spritesheet({ texture: new Texture({ source }), data }).parse();
  fileFrames(atlasNameOf(page), frames);
  onStep();
  return () => {
    dropFrames(atlasNameOf(page), frames);
    source.destroy();
  };
}

/** Packers write the frames as an object or as a list. */
async function readDescription(folder: ResourceFolder, page: string): Promise<SpritesheetData> {
  const data = JSON.parse(await (await folder.read(`${page}.json`)).text()) as Partial<SpritesheetData>;
  const { frames, meta } = data;
  if (!frames || !meta?.image) throw new Error(`${page}.json isn't an atlas: export it as "JSON hash"`);
  const named = Array.isArray(frames) ? (frames as { filename: string }[]).map((frame) => [frame.filename, frame]) : [];
  return { ...data, meta, frames: named.length ? Object.fromEntries(named) : frames };
}

/** What the phone holds already is read at once. */
async function latePicture(folder: ResourceFolder, { frames, meta }: SpritesheetData): Promise<TextureSource> {
  const file = meta.image!;
  if (!meta.size) return decodePicture(await folder.read(file));
  const read = folder.later?.(file) ?? (await atOnce(folder, file));
  return new LatePicture({ size: meta.size, frames: Object.values(frames).map(boxOf), read });
}

const boxOf = ({ frame, rotated }: SpritesheetFrameData): Box =>
  rotated ? { ...frame, w: frame.h, h: frame.w } : frame;

/** Who asks a second time found the first copy damaged. */
async function atOnce(folder: ResourceFolder, file: string): Promise<() => Promise<Blob>> {
  let copy: Blob | undefined = await folder.read(file);
  return async () => {
    const content = copy ?? (await (folder.anew ?? folder.read)(file));
    copy = undefined;
    return content;
  };
}

/** Registers frames by name, and numbered frames also as animations, sorted by number. */
function fileFrames(atlasName: string, frames: Record<string, Texture>): void {
  const atlas: AtlasRecord = Atlas.get(atlasName) ?? { frames: new Map(), lists: new Map() };
  Atlas.set(atlasName, atlas);
  const grown = new Set<Texture[]>();
  for (const [key, texture] of Object.entries(frames)) {
    const { name, list, index } = frameNameOf(key);
    atlas.frames.set(name, texture);
    if (list === undefined) continue;
    const pictures = atlas.lists.get(list) ?? [];
    atlas.lists.set(list, pictures);
    const before = pictures.findIndex((picture) => pictureNumber(picture) === index);
    if (before < 0) pictures.push(texture);
    else pictures[before] = texture;
    grown.add(pictures);
  }
  for (const pictures of grown) pictures.sort((a, b) => pictureNumber(a) - pictureNumber(b));
}

/** Frames that another page has replaced meanwhile stay. */
function dropFrames(atlasName: string, frames: Record<string, Texture>): void {
  const atlas = Atlas.get(atlasName);
  for (const [key, texture] of Object.entries(frames)) {
    const { name, list } = frameNameOf(key);
    if (atlas?.frames.get(name) === texture) atlas.frames.delete(name);
    const pictures = (list !== undefined && atlas?.lists.get(list)) || [];
    if (pictures.includes(texture)) pictures.splice(pictures.indexOf(texture), 1);
    if (list !== undefined && pictures.length === 0) atlas?.lists.delete(list);
    texture.destroy();
  }
  if (atlas?.frames.size === 0) Atlas.delete(atlasName);
}

function pictureNumber(texture: Texture): number {
  return frameNameOf(texture.label ?? '').index ?? 0;
}
