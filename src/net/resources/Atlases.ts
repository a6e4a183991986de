import { Texture } from 'pixi.js';
import { frameNameOf } from './names.ts';

/** One loaded atlas: single frames and lists of numbered frames, both by name without folder and ending. */
export interface AtlasRecord {
  /** "btnGreen" for the frame "btnGreen.png". */
  frames: Map<string, Texture>;
  /** "CoinWin" for the frames "CoinWin0.png", "CoinWin1.png" … */
  lists: Map<string, Texture[]>;
}

/** Every loaded atlas by its name. The resource manager fills and empties it. */
export const Atlas = new Map<string, AtlasRecord>();

/** Names that were asked for and are in no loaded atlas; the journeys expect this to stay empty. */
export const missingFrames = new Set<string>();

function missing(name: string): void {
  if (missingFrames.has(name)) return;
  missingFrames.add(name);
  console.warn(`No picture ${name}`);
}

/** A frame of a loaded atlas; an empty picture when there is none, so that a screen never breaks for art. */
export function texture(atlas: string, frame: string): Texture {
  const found = Atlas.get(atlas)?.frames.get(frame);
  if (!found) missing(`${atlas}/${frame}`);
  return found ?? Texture.EMPTY;
}

/** The frames of an animation; one empty picture when there are none, since a movie needs at least one. */
export function textures(atlas: string, list: string): Texture[] {
  const found = Atlas.get(atlas)?.lists.get(list);
  if (!found?.length) missing(`${atlas}/${list}*`);
  return found?.length ? found : [Texture.EMPTY];
}

/**
 * A frame of any atlas, the newest first, by the file name that a particle record gives it ("Coin0.png"). If its
 * animation is numbered otherwise, the picture at the same place counts.
 */
export function textureOfFile(file: string): Texture {
  const { name, list = '', index = 0 } = frameNameOf(file);
  const atlases = [...Atlas.values()].toReversed();
  const found = atlases.find(({ frames }) => frames.has(name))?.frames.get(name);
  const animation = atlases.find(({ lists }) => lists.has(list))?.lists.get(list) ?? [];
  const picture = found ?? animation[index % animation.length];
  if (!picture) missing(file);
  return picture ?? Texture.EMPTY;
}

export function hasTextures(atlas: string, list: string): boolean {
  return Boolean(Atlas.get(atlas)?.lists.get(list)?.length);
}

export function hasTexture(atlas: string, frame: string): boolean {
  return Atlas.get(atlas)?.frames.has(frame) ?? false;
}
