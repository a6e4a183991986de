import type { Renderer, TextureSource } from 'pixi.js';
import { Atlas } from './Atlases.ts';

/** Sends the pages of atlases to the GPU, one a frame, so that the first frames of a room don't stall. */
export async function uploadTextures(renderer: Renderer, names: string[]): Promise<void> {
  const pages = new Set<TextureSource>();
  for (const name of names) {
    for (const texture of Atlas.get(name)?.frames.values() ?? []) pages.add(texture.source);
  }
  for (const page of pages) {
    if (!page.destroyed) renderer.texture.initSource(page);
    await new Promise((resolve) => requestAnimationFrame(resolve));
  }
}
