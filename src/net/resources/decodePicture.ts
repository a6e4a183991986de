import { ImageSource } from 'pixi.js';
import type { TextureSource } from 'pixi.js';

/** Decodes an image for the renderer, off the main thread. */
export async function decodePicture(blob: Blob, premultiplied = false): Promise<TextureSource> {
  const bitmap = await createImageBitmap(blob, premultiplied ? { premultiplyAlpha: 'none' } : undefined);
  const source = new ImageSource({
    resource: bitmap,
    alphaMode: premultiplied ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload',
  });
  source.once('destroy', () => bitmap.close());
  return source;
}
