import { Rectangle, Texture } from 'pixi.js';
import { onTestFinished } from 'vitest';
import { Atlases } from '../../../net/resources/Atlases.ts';

/** Puts a list of square frames into an atlas, for the running test. */
export function addTestFrames(atlas: string, list: string, count = 1, side = 1): Texture[] {
  const { source } = Texture.WHITE;
  const frames = Array.from({ length: count }, () => new Texture({ source, orig: new Rectangle(0, 0, side, side) }));
  if (!Atlases.has(atlas)) Atlases.set(atlas, { frames: new Map(), lists: new Map() });
  Atlases.get(atlas)!.lists.set(list, frames);
  onTestFinished(() => void Atlases.delete(atlas));
  return frames;
}
