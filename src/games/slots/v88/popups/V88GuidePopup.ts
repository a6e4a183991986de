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

  /** One after the other, so that the first is soon there on a slow line. A picture that fails to load is left out. */
  private async _loadPages(): Promise<void> {
    const { ArraySpriteGuide, ArraySpriteGuideMini, EnableMiniGame, PathToResource } = PreLoaderConfig;
    const files = [...ArraySpriteGuide, ...(EnableMiniGame ? ArraySpriteGuideMini : [])];
    this._isLoading = true;
    for (const [index, file] of files.entries()) {
      const texture = await loadTexture(PathToResource + FOLDER + file);
      if (this.destroyed) return;
      if (texture) this._pager.addPages([new Sprite({ texture, label: `spr${index}` })]);
    }
    this._isLoading = false;
  }
}
