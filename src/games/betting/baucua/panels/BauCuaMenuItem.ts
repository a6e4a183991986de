import { Container, Rectangle, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { makeText } from '../../framework/makeText.ts';

const STYLE = {
  fontFamily: 'Tahoma',
  fontSize: 18,
  fontWeight: 'bold',
  fill: 0xffffc1,
  wordWrap: true,
  wordWrapWidth: 200,
  lineHeight: 40,
  padding: 5,
} as const;
const TEXT = { gap: 5, drop: 10 };

/** One row of the menu: an icon and its text. */
export class BauCuaMenuItem extends Container {
  private readonly _icon = this.addChild(new Sprite());
  private readonly _text = this.addChild(makeText('', STYLE));

  constructor(label: string, icon: Texture, textKey: string) {
    super({ label, hitArea: new Rectangle(0, 0, 310, 50) });
    this.interactButtonMode = true;
    this.changeValueItem(icon, textKey);
  }

  changeValueItem(icon: Texture, textKey: string): void {
    this._icon.texture = icon;
    this._text.text = messageText(`ListIconMenuVisible.${textKey}`);
    this._text.position.set(icon.width + TEXT.gap, (icon.height - this._text.height) / 2 + TEXT.drop);
  }
}
