import { Container, Sprite, Text } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { loadTexture } from '../../../net/resources/loadTexture.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { ItemRecord } from './myItems.ts';

export const ATLAS = 'AtlasCompoItem';
const SIZE = 62;
const NAME_WIDTH = 78;

/** The frame for an item's level. */
export function itemFrame({ ItemLevel = 1 }: Partial<ItemRecord> = {}) {
  const frames = textures(ATLAS, 'bglevel');
  return frames[ItemLevel - 1] ?? frames[0]!;
}

/** What an item looks like, with its name on a ribbon, around the middle of its frame. Unknown items have neither. */
export class ItemPicture extends Container {
  readonly picture = new Sprite({ anchor: 0.5, y: -6 });

  constructor(record?: ItemRecord) {
    super({ label: 'itemPicture' });
    this.addChild(this.picture);
    if (!record) return;
    void this._load(record.Image);
    const ribbon = this.addChild(new Sprite({ texture: texture(ATLAS, 'ribbonItem'), anchor: 0.5, y: 27 }));
    const name = ribbon.addChild(
      new Text({
        text: record.Name,
        anchor: 0.5,
        style: toTextStyle({
          fontSize: 13,
          fontWeight: 'bold',
          fill: '#ffffff',
          stroke: '#5a0a0a',
          strokeThickness: 3,
        }),
      }),
    );
    name.scale.set(Math.min(1, NAME_WIDTH / name.width));
  }

  private async _load(address: string): Promise<void> {
    const picture = await loadTexture(address);
    if (this.destroyed || !picture) return;
    this.picture.texture = picture;
    this.picture.setSize(SIZE);
  }
}
