import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { ownAtlasFolder } from '../../../../net/resources/ownPictures.ts';
import { ResourceManager } from '../../../../net/resources/ResourceManager.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

const ATLAS = 'AtlasIndianOwn';

/** The totem pole left of the reels. The app brings its picture itself. */
export class IndianBackgroundFigure extends SlotCompo {
  protected build(): void {
    ResourceManager.loadAtlas([`${ATLAS}.json`], ownAtlasFolder()).then(
      () => this._show(),
      (error: unknown) => console.warn('The figure could not be loaded', error),
    );
  }

  private _show(): void {
    if (this.destroyed) return;
    gsap.from(this.addChild(new Sprite(texture(ATLAS, 'IndianFigure'))), { alpha: 0, duration: 0.4 });
  }
}
