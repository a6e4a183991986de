import { Container, Rectangle, Sprite } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { loadPortalPicture } from '../../portal/loadPortalPicture.ts';

export interface BannerRecord {
  ID: number;
  /** Address of the picture. */
  Image: string;
  /** The page that a tap opens; a banner without one only shows. */
  Link?: string;
}

/** One page of the banners. */
export class BannerItem extends Container {
  constructor(record: BannerRecord, width: number, height: number) {
    super({ label: `banner_${record.ID}` });
    this.hitArea = new Rectangle(0, 0, width, height);
    this.interactButtonMode = Boolean(record.Link);
    this.pointerTap(() => {
      if (record.Link) AppInfo.openLink(record.Link);
    });
    void loadPortalPicture(record.Image).then((texture) => {
      if (!texture || this.destroyed) return;
      const picture = this.addChild(new Sprite(texture));
      picture.setSize(width, height);
    });
  }
}
