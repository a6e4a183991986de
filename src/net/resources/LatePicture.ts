import { TextureSource } from 'pixi.js';
import { Atlas } from './Atlases.ts';
import { frameShadows } from './frameShadows.ts';
import type { Box } from './frameShadows.ts';
import { MissingFile } from './ResourceFolder.ts';

export interface LatePage {
  size: { w: number; h: number };
  frames: Box[];
  /** Asked a second time when the first answer can't be decoded. */
  read(): Promise<Blob>;
}

/** Milliseconds between two tries to get a picture that is on the screen. */
const PAUSE = 3000;

/** Those that the renderer has asked for and hasn't given up yet. */
const wanted = new Set<LatePicture>();

/**
 * An atlas page that is loaded and decoded when one of its frames is first drawn. Until it has come, shadows stand for
 * its frames. Its pixels go when the renderer gives it up; the file stays.
 */
export class LatePicture extends TextureSource<ImageBitmap | ImageData> {
  private _file?: Blob;
  private _loading?: Promise<void>;
  private _pixels?: ImageBitmap;
  private _isWaking = false;

  constructor(private readonly _page: LatePage) {
    super({ width: _page.size.w, height: _page.size.h, alphaMode: 'premultiply-alpha-on-upload' });
    // The renderer reads this when it needs the pixels.
    Object.defineProperty(this, 'uploadMethodId', { get: () => this._askForPixels(), set() {} });
    this.on('unload', () => this._sleep());
  }

  get isAsleep(): boolean {
    return !this._pixels;
  }

  get isLoaded(): boolean {
    return this._file !== undefined;
  }

  /** Gets the file, so that the picture is there as soon as it is drawn. */
  load(): Promise<void> {
    if (this._file) return Promise.resolve();
    this._loading ??= this._page
      .read()
      .then((file) => void (this._file = file))
      .finally(() => (this._loading = undefined));
    return this._loading;
  }

  private _askForPixels(): string {
    if (!wanted.has(this) && !this.destroyed) {
      wanted.add(this);
      if (!this._file) this._showShadows();
      if (!this._isWaking) void this._wake();
    }
    return this.resource ? 'image' : 'unknown';
  }

  private async _wake(): Promise<void> {
    this._isWaking = true;
    try {
      const pixels = await this._decode();
      if (wanted.has(this)) this._use((this._pixels = pixels));
      else pixels?.close();
    } catch (error) {
      console.warn('No picture: it is missing or damaged', error);
      this._use(undefined);
    }
    this._isWaking = false;
    if (wanted.has(this)) this.emit('update', this);
  }

  private async _decode(isLastTry = false): Promise<ImageBitmap | undefined> {
    while (!this._file && wanted.has(this)) {
      await this.load().catch((error: unknown) => {
        if (error instanceof MissingFile) throw error;
        return new Promise((resolve) => setTimeout(resolve, PAUSE));
      });
    }
    if (!this._file) return undefined;
    try {
      return await createImageBitmap(this._file);
    } catch (error) {
      if (isLastTry) throw error;
      this._file = undefined;
      if (wanted.has(this)) {
        this._showShadows();
        this.emit('update', this);
      }
      return this._decode(true);
    }
  }

  private _showShadows(): void {
    this._use(frameShadows(this._page.size, this._page.frames));
  }

  /** Its frames are measured by the page's own size, however large the picture for them is. */
  private _use(picture: ImageBitmap | ImageData | undefined): void {
    Object.assign(this, { resource: picture });
    const { w, h } = this._page.size;
    this.pixelWidth = picture?.width ?? w;
    this.pixelHeight = picture?.height ?? h;
  }

  private _sleep(): void {
    if (!wanted.delete(this)) return;
    this._pixels?.close();
    this._pixels = undefined;
    this._use(undefined);
  }
}

/** The pages of an atlas that are loaded late. */
export function latePicturesOf(atlas: string): LatePicture[] {
  const sources = new Set([...(Atlas.get(atlas)?.frames.values() ?? [])].map(({ source }) => source));
  return [...sources].filter((source) => source instanceof LatePicture);
}

/** For what has been announced and will be drawn soon. */
export function hastenLatePictures(atlas = ''): void {
  // A failure is met again when it is drawn.
  for (const picture of latePicturesOf(atlas)) picture.load().catch(() => undefined);
}

/** Call it when nothing shows them any more; whatever still does gets them back by itself. */
export function unloadLatePictures(): void {
  for (const picture of wanted) picture.unload();
}
