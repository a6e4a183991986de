import { Rectangle, Sprite } from 'pixi.js';
import type { Text, Texture } from 'pixi.js';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../makeText.ts';

export interface MenuItemLook {
  fontSize: number;
  line: Texture;
  lineY: number;
}

const MARGIN = 10;
const HIT_AREA = { width: 310, height: 65 };

/** One row of the menu: icon, text and the line under them. */
export class BettingMenuItem extends GameCompo {
  readonly iconImage = new Sprite({ x: MARGIN, y: MARGIN });
  readonly txtIcon: Text;
  readonly lineImage: Sprite;

  constructor(icon: Texture, text: string, { fontSize, line, lineY }: MenuItemLook) {
    super();
    this.txtIcon = makeText('', { fontFamily: ['Tahoma', 'Arial'], fontSize, fontWeight: 'bold' }, 0, 0, Anchor.LEFT);
    this.lineImage = new Sprite({ texture: line, x: MARGIN, y: lineY });
    this.changeValueItem(icon, text);
    this.init();
  }

  protected build(): void {
    this.addChild(this.iconImage, this.txtIcon, this.lineImage);
    this.interactButtonMode = true;
    this.hitArea = new Rectangle(0, 0, HIT_AREA.width, HIT_AREA.height);
  }

  changeValueItem(icon: Texture, text: string): void {
    this.iconImage.texture = icon;
    this.txtIcon.text = text;
    this.txtIcon.position.set(icon.width + 2 * MARGIN, icon.height / 2 + MARGIN);
    fitWidth(this.txtIcon, HIT_AREA.width - this.txtIcon.x);
  }
}
