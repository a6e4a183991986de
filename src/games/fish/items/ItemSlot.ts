import { Sprite, Text } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import type { BagItem } from './BagItem.ts';
import { ATLAS, itemFrame, ItemPicture } from './ItemPicture.ts';
import type { ItemRecord } from './myItems.ts';

/** An item of the bag, and how many of it there are. Without any it hides. */
export class ItemSlot extends SpriteButton {
  private readonly _picture: ItemPicture;
  private readonly _count: Text;

  constructor(readonly record: ItemRecord) {
    super(itemFrame(record), `item${record.ID}`);
    this.anchor.set(0.5);
    this._picture = this.addChild(new ItemPicture(record));
    const badge = this.addChild(new Sprite({ texture: texture(ATLAS, 'bgQuality'), anchor: 0.5, x: 30, y: -32 }));
    this._count = badge.addChild(
      new Text({
        anchor: 0.5,
        style: toTextStyle({ fontSize: 14, fontWeight: 'bold', fill: '#ffffff', strokeThickness: 3 }),
      }),
    );
    this.quantity = record.Quantity;
  }

  get quantity(): number {
    return this.record.Quantity;
  }
  /** The record knows it too, for the next bag of this player. */
  set quantity(quantity: number) {
    this.record.Quantity = quantity;
    this._count.text = Coin(quantity);
    this.visible = quantity > 0;
  }

  get item(): BagItem {
    const { ID: id, Name: name, Quantity: quantity } = this.record;
    return { id, name, quantity, picture: this._picture.picture.texture, frame: this.texture };
  }
}
