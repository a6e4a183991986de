import { Container, Sprite, Text } from 'pixi.js';
import { hasTexture, texture } from '../../net/resources/Atlases.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';

const ATLAS = 'AtlasPopupBrisa';

/** One way to reach the portal: a picture, a large text and a line beneath. */
export class SupportTextItem extends Container {
  constructor(frame: string, text: string) {
    super({ label: text });
    const icon = new Sprite({ texture: texture(ATLAS, hasTexture(ATLAS, frame) ? frame : 'PhoneSupport'), x: 30 });
    const style = toTextStyle({
      fontFamily: 'Myriad Pro',
      fontSize: 32,
      fontWeight: 'bold',
      fill: 0xffffff,
      stroke: 0,
      strokeThickness: 4,
    });
    const contact = new Text({
      text,
      style,
      anchor: { x: 0, y: 0.5 },
      x: icon.x + icon.width + 40,
      y: icon.height / 2,
    });
    this.addChild(icon, contact, new Sprite({ texture: texture(ATLAS, 'lineItemSp'), x: 50, y: icon.height + 20 }));
  }
}
