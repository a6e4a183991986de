import { ImageSource } from 'pixi.js';
import type { TextureSource } from 'pixi.js';

/** A picture ready for the renderer; the browser decodes it beside the page's own thread. */
export async function decodePicture(blob: Blob, premultiplied = false): Promise<TextureSource> {
  const bitmap = await createImageBitmap(blob, premultiplied ? { premultiplyAlpha: 'none' } : undefined);
  const source = new ImageSource({
    resource: bitmap,
    alphaMode: premultiplied ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload',
  });
  source.once('destroy', () => bitmap.close());
  return source;
}
