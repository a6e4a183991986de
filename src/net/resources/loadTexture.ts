import { ImageSource, Texture } from 'pixi.js';
import { askTwice } from '../../core/utilities/whenOnline.ts';
import { platform } from '../../platform/Platform.ts';

/** Every picture ever asked for by its address, such as avatars: fetched once, however many show it. */
const textures = new Map<string, Promise<Texture | undefined>>();

/** A single picture; nothing for an empty address or one that gives no picture, so that callers show their default. */
export function loadTexture(address: string | null | undefined): Promise<Texture | undefined> {
  const wanted = address?.trim();
  if (!wanted) return Promise.resolve(undefined);
  let loading = textures.get(wanted);
  if (!loading) {
    const file = platform.files.loadable(wanted);
    loading = askTwice(() => load(file)).catch(() => {
      // The connection may be back the next time.
      textures.delete(wanted);
      return undefined;
    });
    textures.set(wanted, loading);
  }
  return loading;
}

/** By an image element: it takes every format, and addresses that the page may not fetch. */
async function load(address: string): Promise<Texture> {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  return new Texture({ source: new ImageSource({ resource: image, alphaMode: 'premultiply-alpha-on-upload' }) });
}
