import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { loadTexture } from '../../../../net/resources/loadTexture.ts';
import type { Pager } from '../../framework/tutorial/Pager.ts';
import { makePager } from './makePager.ts';
import { V88PopupBase } from './V88PopupBase.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** File names of the guide's pages: of the game, and of its bonus game. */
    ArraySpriteGuide: string[];
    ArraySpriteGuideMini: string[];
  }
}

const FOLDER = 'atlas/vovarodu88/guide/';

/** Picture pages, fetched when the guide is first opened. */
export class V88GuidePopup extends V88PopupBase {
  private _pager!: Pager;
  private _isLoading = false;

  protected makeContent(): Container[] {
    return [(this._pager = makePager())];
  }

  override show(): void {
    super.show();
    if (!this._isLoading && this._pager.pageCount === 0) void this._loadPages();
  }

  /** A picture that fails to load is left out. */
  private async _loadPages(): Promise<void> {
    const { ArraySpriteGuide, ArraySpriteGuideMini, EnableMiniGame, PathToResource } = PreLoaderConfig;
    const files = [...ArraySpriteGuide, ...(EnableMiniGame ? ArraySpriteGuideMini : [])];
    this._isLoading = true;
    const pictures = await Promise.all(files.map((file) => loadTexture(PathToResource + FOLDER + file)));
    this._isLoading = false;
    if (this.destroyed) return;
    this._pager.addPages(
      pictures.flatMap((texture, index) => (texture ? [new Sprite({ texture, label: `spr${index}` })] : [])),
    );
  }
}
