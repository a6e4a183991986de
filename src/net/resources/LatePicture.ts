import { pause } from '../../platform/pause.ts';
import { frameShadows } from './frameShadows.ts';
import type { Box } from './frameShadows.ts';
import { Picture, picturesOf, shown } from './Picture.ts';
import { MissingFile } from './ResourceFolder.ts';

export interface LatePage {
  size: { w: number; h: number };
  frames: Box[];
  /** Asked a second time when the first answer can't be decoded. */
  read(): Promise<Blob>;
}

/** Milliseconds between two tries to get a picture that is on the screen. */
const PAUSE = 3000;

/**
 * An atlas page that is loaded and decoded when one of its frames is first drawn. Until it has come, shadows stand for
 * its frames. The renderer gives it up when nothing has shown it for a while; the file stays.
 */
export class LatePicture extends Picture {
  private _loading?: Promise<void> | undefined;

  constructor(private readonly _page: LatePage) {
    super({ width: _page.size.w, height: _page.size.h, autoGarbageCollect: true });
  }

  /** Gets the file, so that the picture is there as soon as it is drawn. */
  load(): Promise<void> {
    if (this.file) return Promise.resolve();
    this._loading ??= this._page
      .read()
      .then((file) => void (this.file = file))
      .finally(() => (this._loading = undefined));
    return this._loading;
  }

  protected override async decode(isLastTry = false): Promise<ImageBitmap | undefined> {
    if (!this.file) this._showShadows();
    while (!this.file && this.isWanted) {
      await this.load().catch((error: unknown) => {
        if (error instanceof MissingFile) throw error;
        return pause(PAUSE);
      });
    }
    try {
      return await super.decode();
    } catch (error) {
      if (isLastTry) throw error;
      this.file = undefined;
      this._showShadows();
      this.emit('update', this);
      return this.decode(true);
    }
  }

  private _showShadows(): void {
    this.show(frameShadows(this._page.size, this._page.frames));
  }
}

/** The pages of an atlas that are loaded late. */
export const latePicturesOf = (atlas: string): LatePicture[] =>
  picturesOf(atlas).filter((picture) => picture instanceof LatePicture);

/** Loads the pictures at once, since something has been announced that needs them soon. */
export function hastenLatePictures(atlas = ''): void {
  // A failure is met again when it is drawn.
  for (const picture of latePicturesOf(atlas)) picture.load().catch(() => undefined);
}

/** Call it when nothing shows them any more; whatever still does gets them back by itself. */
export function unloadLatePictures(): void {
  for (const picture of shown) if (picture instanceof LatePicture) picture.unload();
}
