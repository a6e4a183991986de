import { Rectangle, Texture } from 'pixi.js';
import { onTestFinished } from 'vitest';
import { Atlas } from '../../src/net/resources/Atlases.ts';

/** Puts a list of square frames into an atlas, for the running test. */
export function addTestFrames(atlas: string, list: string, count = 1, side = 1): Texture[] {
  const { source } = Texture.WHITE;
  const frames = Array.from({ length: count }, () => new Texture({ source, orig: new Rectangle(0, 0, side, side) }));
  if (!Atlas.has(atlas)) Atlas.set(atlas, { frames: new Map(), lists: new Map() });
  Atlas.get(atlas)!.lists.set(list, frames);
  onTestFinished(() => void Atlas.delete(atlas));
  return frames;
}
