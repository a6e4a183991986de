import type { Texture } from 'pixi.js';
import { hasTexture, texture } from '../../../../net/resources/Atlases.ts';
import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';
import { FULL_REEL } from './reelLook.ts';

const BACK_ALPHA = 0.4;

/** A stop of a reel. It shows still pictures only: win effects are drawn over the reels' frame. */
export class ScrollItem extends SlotCellBase {
  protected readonly atlas = atlas.item;
  protected override readonly rollingSuffix = 'Blur';

  /** Shows the ship that fills a whole reel. */
  changeIconSpecial(): void {
    this.showPictures([texture(this.atlas, 'item1StaticBig')]);
  }

  scaleWhenFullItem(isFull: boolean): void {
    this.itemIcon.scale.set(isFull ? FULL_REEL.scale : 1);
  }

  hideItemWin(): void {
    this.itemIcon.visible = false;
  }

  showItemWin(): void {
    this.itemIcon.visible = true;
  }

  /** On light paper a dark symbol would stand out, so it turns pale. */
  override standBack(isBack: boolean): void {
    this.alpha = isBack ? BACK_ALPHA : 1;
  }

  protected override picturesOf(id: number): Texture[] {
    return [texture(this.atlas, `item${id}Static`)];
  }

  protected override find(name: string): Texture[] | undefined {
    return hasTexture(this.atlas, name) ? [texture(this.atlas, name)] : undefined;
  }
}
