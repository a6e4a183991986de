import { gsap } from 'gsap';
import { TextureSource } from 'pixi.js';
import type { Container, Renderer, Texture, TextureSourceOptions } from 'pixi.js';
import { Atlas } from './Atlases.ts';

/** The pictures that the graphics card has, or will have as soon as they are decoded. */
export const shown = new Set<Picture>();

/** The pictures that are decoded, but haven't been sent to the graphics card yet. */
const waiting = new Set<Picture>();

/**
 * A picture that is in memory only once: its pixels go as soon as the graphics card has them, and are decoded anew from
 * the file if the card loses them. They stay on the card until they are unloaded, since a picture that has to be decoded
 * comes some frames late.
 */
export class Picture extends TextureSource<ImageBitmap | ImageData> {
  /** Absent until it has been loaded. */
  protected file?: Blob | undefined;
  /** False again once it has been given up. */
  protected isWanted = false;
  private _pixels?: ImageBitmap;
  /** Nothing more is to come: the graphics card has it, or nobody can have it. */
  private _isSent = false;
  private _waking?: Promise<void> | undefined;

  constructor(options: TextureSourceOptions) {
    super({ alphaMode: 'premultiply-alpha-on-upload', autoGarbageCollect: false, ...options });
    // The renderer reads this when it needs the pixels.
    Object.defineProperty(this, 'uploadMethodId', { get: () => this._askForPixels(), set() {} });
    this.on('unload', () => this._sleep());
  }

  static async decode(file: Blob, premultiplied = false): Promise<Picture> {
    const alphaMode = premultiplied ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload';
    const pixels = await pixelsOf(file, premultiplied);
    const picture = new Picture({ width: pixels.width, height: pixels.height, alphaMode });
    picture.file = file;
    picture._take(pixels);
    return picture;
  }

  /** Neither in the page's memory nor on the graphics card. */
  get isAsleep(): boolean {
    return !this._pixels && !shown.has(this);
  }

  get isLoaded(): boolean {
    return this.file !== undefined;
  }

  /** Nothing more would come after it is drawn. */
  get isReady(): boolean {
    return this._pixels !== undefined || this._isSent;
  }

  /** Decodes it, unless the graphics card has it already, so that it is there as soon as it is drawn. */
  ready(): Promise<void> {
    if (this.isReady) return Promise.resolve();
    this.isWanted = true;
    return (this._waking ??= this._wake().finally(() => (this._waking = undefined)));
  }

  /** The graphics card has lost it. */
  lose(): Promise<void> {
    this._isSent = false;
    return this.ready();
  }

  protected async decode(): Promise<ImageBitmap | undefined> {
    return this.file && pixelsOf(this.file, this.alphaMode === 'premultiplied-alpha');
  }

  /** The frames keep their places, since they are measured by the atlas' own size and not by the picture's. */
  protected show(picture: ImageBitmap | ImageData | undefined): void {
    Object.assign(this, { resource: picture });
    this.pixelWidth = picture?.width ?? this.width * this.resolution;
    this.pixelHeight = picture?.height ?? this.height * this.resolution;
  }

  private _askForPixels(): string {
    if (this.destroyed) return 'unknown';
    shown.add(this);
    if (this._pixels) queueMicrotask(() => this._letGo());
    else void this.ready();
    return this.resource ? 'image' : 'unknown';
  }

  private async _wake(): Promise<void> {
    try {
      const pixels = await this.decode();
      if (!this.isWanted) pixels?.close();
      else if (pixels) this._take(pixels);
    } catch (error) {
      console.warn('No picture: it is missing or damaged', error);
      this.show(undefined);
      this._isSent = true;
    }
    if (shown.has(this)) this.emit('update', this);
  }

  private _take(pixels: ImageBitmap): void {
    this._pixels = pixels;
    waiting.add(this);
    this.show(pixels);
  }

  private _letGo(): void {
    if (!this._pixels) return;
    waiting.delete(this);
    this._pixels.close();
    this._pixels = undefined;
    Object.assign(this, { resource: undefined });
    this._isSent = true;
  }

  private _sleep(): void {
    shown.delete(this);
    this._letGo();
    this.show(undefined);
    this._isSent = this.isWanted = false;
  }
}

const pixelsOf = (file: Blob, premultiplied: boolean): Promise<ImageBitmap> =>
  createImageBitmap(file, premultiplied ? { premultiplyAlpha: 'none' } : undefined);

/** The pages of an atlas. */
export function picturesOf(atlas: string): Picture[] {
  const sources = new Set([...(Atlas.get(atlas)?.frames.values() ?? [])].map(({ source }) => source));
  return [...sources].filter((source) => source instanceof Picture);
}

/** The pictures that a hidden object needs and that aren't ready yet. */
export const picturesToCome = (node: Container): Picture[] =>
  node.children.flatMap((child) => {
    if (!child.visible) return [];
    const { source } = (child as { texture?: Texture }).texture ?? {};
    const isToCome = source instanceof Picture && !source.isReady;
    return isToCome ? [source, ...picturesToCome(child)] : picturesToCome(child);
  });

let isSending = false;

/** Sends what has been decoded before it is drawn, one picture a frame, since many at once would stop the screen. */
export function sendPicturesTo({ texture }: Renderer): void {
  isSending = true;
  gsap.ticker.add(() => {
    const [picture] = waiting;
    if (!picture) return;
    waiting.delete(picture);
    texture.initSource(picture);
  });
}

/** Resolves when the graphics card has these atlases, so that the first frame with them doesn't take long. */
export async function uploadTextures(atlases: string[]): Promise<void> {
  const pictures = atlases.flatMap(picturesOf);
  await Promise.all(pictures.map((picture) => picture.ready()));
  while (isSending && pictures.some((picture) => waiting.has(picture)))
    await new Promise((resolve) => requestAnimationFrame(resolve));
}

/** Sends the graphics card again what it had before it lost everything. */
export async function restorePictures({ texture }: Renderer): Promise<void> {
  const lost = [...shown].filter((picture) => picture.isLoaded);
  await Promise.all(
    lost.map(async (picture) => {
      await picture.lose();
      if (shown.has(picture)) texture.initSource(picture);
    }),
  );
}
