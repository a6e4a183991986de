import { Container, Rectangle, Sprite, Text } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { ownTexture } from '../../net/resources/ownPictures.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { makeButton } from '../makeButton.ts';

export interface HeaderMenuRecord {
  name: string;
  /** Its picture in the lobby's atlas. */
  texture: string;
}

const ATLAS = 'AtlasLobby';
export const MENU_ITEM_SIZE = 48;

/** A round picture of the header's menu, with a badge when there is something new. */
export class HeaderMenuItem extends Container {
  private readonly _flag = new Sprite({ anchor: 0.5, x: 16, y: 15, scale: 0.5 });
  private readonly _badge: Sprite;
  private readonly _count: Text;

  constructor({ name, texture: frame }: HeaderMenuRecord, onTap: (name: string) => void) {
    super({ label: name });
    const picture = new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5 });
    picture.setSize(MENU_ITEM_SIZE);
    this._badge = new Sprite({ texture: ownTexture(ATLAS, 'HDNotify'), anchor: 0.5, x: 18, y: -16, visible: false });
    const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: 15, fill: 0xffffff });
    this._count = this._badge.addChild(new Text({ style, anchor: 0.5, y: -1 }));
    this.addChild(picture, this._flag, this._badge);
    // The children may stick out, but the row's layout relies on this size.
    this.boundsArea = new Rectangle(-MENU_ITEM_SIZE / 2, -MENU_ITEM_SIZE / 2, MENU_ITEM_SIZE, MENU_ITEM_SIZE);
    this.hitArea = new Rectangle(-32, -34, 64, 68);
    makeButton(this, () => onTap(name));
  }

  updateFlag(image: string): void {
    this._flag.texture = texture(ATLAS, image);
  }

  updateNotify(count: number): void {
    this._badge.visible = count > 0;
    this._count.text = count > 99 ? '99+' : String(count);
  }
}
