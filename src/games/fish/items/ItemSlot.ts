import { Sprite, Text } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import type { BagItem } from './BagItem.ts';
import { ATLAS, itemFrame, ItemPicture } from './ItemPicture.ts';
import type { ItemRecord } from './myItems.ts';

const FONT = { fontSize: 13, fill: 0xffffff, strokeThickness: 3, lineJoin: 'round' } as const;

/** An item of the bag, and how many of it there are. Without any it hides. */
export class ItemSlot extends SpriteButton {
  private readonly _picture: ItemPicture;
  private readonly _count: Text;

  constructor(readonly record: ItemRecord) {
    super(itemFrame(record), `item${record.ID}`);
    this.anchor.set(0.5);
    const { width, height } = this.texture;
    const fromCorner = (x: number, y: number) => ({ x: x - width / 2, y: y - height / 2 });
    const places = {
      picture: fromCorner(40, 40),
      ribbon: fromCorner(41, 63),
      title: fromCorner(width / 2, height - 20),
    };
    this._picture = this.addChild(new ItemPicture(record, places, FONT));
    const position = fromCorner(width - 10, 10);
    this._count = new Text({ anchor: 0.5, position, style: toTextStyle(FONT) });
    this.addChild(new Sprite({ texture: texture(ATLAS, 'bgQuality'), anchor: 0.5, position }), this._count);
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

  set title(name: string) {
    this.record.Name = this._picture.title = name;
  }

  get item(): BagItem {
    const { ID: id, Name: name, Quantity: quantity } = this.record;
    return { id, name, quantity, picture: this._picture.picture.texture, frame: this.texture };
  }
}
