import type { SkeletonData } from '@esotericsoftware/spine-pixi-v8';
import type { Renderer } from 'pixi.js';
import { loadCode } from '../../core/utilities/loadCode.ts';
import { restoreBitmapFonts } from './bitmapFonts.ts';
import { isPlainFileName } from './names.ts';
import { Picture } from './Picture.ts';
import type { ResourceFolder } from './ResourceFolder.ts';

type Runtime = typeof import('@esotericsoftware/spine-pixi-v8');

/** Skeletons of other versions may lack parts or stand still. */
const VERSION = '4.3';

/** Every loaded skeleton by its name. */
export const Spines = new Map<string, SkeletonData>();

let runtime: Runtime | undefined;
let renderer: Renderer | undefined;

/** Names the renderer that is to draw skeletons. */
export function drawSkeletonsWith(used: Renderer): void {
  renderer = used;
}

/** The renderer was created before the runtime loaded, so the skeleton pipe has to be registered with it. */
function useRuntime(spine: Runtime): void {
  if (runtime) return;
  runtime = spine;
  // The runtime adds a part to the renderer, which has just emptied the renderer's cache of fonts.
  restoreBitmapFonts();
  const pipes = renderer?.renderPipes as unknown as Record<string, unknown> | undefined;
  if (!renderer || !pipes || pipes[spine.SpinePipe.extension.name]) return;
  const pipe = new spine.SpinePipe(renderer);
  pipes[spine.SpinePipe.extension.name] = pipe;
  renderer.runners.destroy.add(pipe);
}

/** Loaded together with the first skeleton. */
export function skeletonRuntime(): Runtime | undefined {
  return runtime;
}

export async function loadSkeleton(folder: ResourceFolder, name: string, onStep: () => void): Promise<() => void> {
  const [spine, text, atlasText] = await Promise.all([
    loadCode(() => import('@esotericsoftware/spine-pixi-v8')),
    folder.read(`${name}.json`).then((file) => file.text()),
    folder.read(`${name}.atlas`).then((file) => file.text()),
  ]);
  useRuntime(spine);
  onStep();
  const json = JSON.parse(text) as { skeleton?: { spine?: string } };
  const version = json.skeleton?.spine ?? 'an unknown version';
  if (!version.startsWith(VERSION)) {
    console.warn(`${name}.json was exported for ${version}: it may play wrongly, export it for ${VERSION}`);
  }
  const atlas = new spine.TextureAtlas(atlasText);
  const pages = await Promise.all(
    atlas.pages.map(async (page) => {
      if (!isPlainFileName(page.name)) throw new Error(`${name}: no such picture`);
      const source = await Picture.decode(await folder.read(page.name), page.pma);
      page.setTexture(spine.SpineTexture.from(source));
      return source;
    }),
  );
  const reader = new spine.SkeletonJson(new spine.AtlasAttachmentLoader(atlas));
  const data = reader.readSkeletonData(json);
  Spines.set(name, data);
  onStep();
  return () => {
    if (Spines.get(name) === data) Spines.delete(name);
    for (const page of pages) page.destroy();
  };
}
