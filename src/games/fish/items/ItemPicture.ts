import { Container, Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { loadPortalPicture } from '../../../portal/loadPortalPicture.ts';
import { fitWidth, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import type { ItemRecord } from './myItems.ts';

export const ATLAS = 'AtlasCompoItem';
const SIZE = 70;
const NAME_WIDTH = 75;

/** The frame for an item's level. */
export function itemFrame({ ItemLevel = 1 }: Partial<ItemRecord> = {}) {
  const frames = textures(ATLAS, 'bglevel');
  return frames[ItemLevel - 1] ?? frames[0]!;
}

/** What an item looks like, with its name on a ribbon. The places are those of each part's middle. */
export class ItemPicture extends Container {
  readonly picture = new Sprite({ anchor: 0.5 });
  private readonly _title: Text;

  constructor(record: ItemRecord, places: Record<'picture' | 'ribbon' | 'title', PointData>, font: TextStyleRecord) {
    super({ label: 'itemPicture' });
    const style = toTextStyle({ fontSize: 13, fill: 0xffffff, ...font });
    const ribbon = new Sprite({ texture: texture(ATLAS, 'ribbonItem'), anchor: 0.5, position: places.ribbon });
    this._title = new Text({ anchor: 0.5, position: places.title, style });
    this.picture.position.copyFrom(places.picture);
    this.addChild(this.picture, ribbon, this._title);
    this.title = record.Name;
    if (record.Image) void this._load(record.Image);
  }

  set title(name: string) {
    this._title.text = name;
    fitWidth(this._title, NAME_WIDTH);
  }

  private async _load(address: string): Promise<void> {
    const picture = await loadPortalPicture(address);
    if (this.destroyed || !picture) return;
    this.picture.texture = picture;
    this.picture.setSize(SIZE);
  }
}
