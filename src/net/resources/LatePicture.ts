import { TextureSource } from 'pixi.js';

/** Those whose pixels are in memory. */
const awake = new Set<LatePicture>();

/**
 * An atlas page that is decoded when one of its frames is first drawn, which stays transparent for that moment. Its
 * pixels go when the renderer gives it up.
 */
export class LatePicture extends TextureSource<ImageBitmap> {
  private _isDecoding = false;

  constructor(
    private readonly _file: Blob,
    size: { w: number; h: number },
  ) {
    super({ width: size.w, height: size.h, alphaMode: 'premultiply-alpha-on-upload' });
    // The renderer reads this when it needs the pixels.
    Object.defineProperty(this, 'uploadMethodId', { get: () => this._askForPixels(), set() {} });
    this.on('unload', () => this._sleep());
  }

  get isAsleep(): boolean {
    return !this.resource;
  }

  override destroy(): void {
    this._sleep();
    super.destroy();
  }

  private _askForPixels(): string {
    if (this.resource) return 'image';
    if (!this._isDecoding && !this.destroyed) {
      this._decode().catch((error: unknown) => console.warn('No picture: it cannot be decoded', error));
    }
    return 'unknown';
  }

  private async _decode(): Promise<void> {
    this._isDecoding = true;
    const pixels = await createImageBitmap(this._file);
    this._isDecoding = false;
    if (this.destroyed) return pixels.close();
    this.resource = pixels;
    awake.add(this);
    this.update();
  }

  private _sleep(): void {
    if (!awake.delete(this)) return;
    this.resource.close();
    Object.assign(this, { resource: undefined });
  }
}

/** Call it when nothing shows them any more; whatever still does gets them back by itself. */
export function unloadLatePictures(): void {
  for (const picture of awake) picture.unload();
}
