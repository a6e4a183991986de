import { Rectangle, Texture } from 'pixi.js';
import { vi } from 'vitest';
import { tables as sharedAtlases } from '../sandbox/art/atlases/index.ts';
import type { AtlasTable } from '../sandbox/art/frames.ts';
import { Atlas, missingFrames } from '../src/net/resources/Atlases.ts';
import type { AtlasRecord } from '../src/net/resources/Atlases.ts';
import { atlasNameOf, frameNameOf } from '../src/net/resources/names.ts';
import { usePlatform } from '../src/platform/Platform.ts';
import type { Platform } from '../src/platform/Platform.ts';

/** Blank pictures with the names and sizes of the sandbox's art: places and timings depend on them. */
export function loadBlankArt(...tables: AtlasTable[]): void {
  Atlas.clear();
  missingFrames.clear();
  for (const [page, frames] of tables.flatMap((table) => Object.entries(table))) {
    const atlasName = atlasNameOf(page);
    const atlas: AtlasRecord = Atlas.get(atlasName) ?? { frames: new Map(), lists: new Map() };
    Atlas.set(atlasName, atlas);
    for (const [label, { w, h }] of Object.entries(frames)) {
      const texture = new Texture({ source: Texture.WHITE.source, frame: new Rectangle(0, 0, w, h), label });
      const { name, list } = frameNameOf(label);
      atlas.frames.set(name, texture);
      if (list) atlas.lists.set(list, [...(atlas.lists.get(list) ?? []), texture]);
    }
  }
}

/** All that single widgets need, without an app around them. */
export function prepareWidgets(): void {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('document', { cookie: '', baseURI: 'https://portal.test/' });
  usePlatform({ hideSpinner() {} } as unknown as Platform);
  loadBlankArt(...Object.values(sharedAtlases));
}
