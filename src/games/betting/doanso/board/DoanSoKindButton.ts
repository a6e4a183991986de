import { Container, Rectangle, Sprite } from 'pixi.js';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { DoanSoBetKinds } from '../DoanSoBetKinds.ts';
import { buttonPicture } from '../game.ts';
import { MYRIAD } from '../looks.ts';

/** The pictures have room for a glow around this face. */
const FACE = new Rectangle(25, 25, 123, 58);
const LONG_NAME = 10;
const NAME_STYLE = { ...MYRIAD, stroke: 0x690202, strokeThickness: 3, miterLimit: 2 };

/** One button of the kind selector: the kind's name over its multiplier. */
export class DoanSoKindButton extends Container {
  readonly betID: number;
  readonly backgroundHover: Sprite;
  readonly backgroundSelected: Sprite;

  constructor(readonly id: number) {
    super({ hitArea: FACE });
    this.betID = DoanSoBetKinds.getType(id);
    this.label = `btnKind${this.betID}`;
    this.interactButtonMode = true;
    const [family, name, payout] = DoanSoBetKinds.getArrayValue(id);
    const addPicture = (look: string, visible: boolean): Sprite =>
      this.addChild(new Sprite({ texture: buttonPicture(`${family}_${look}`), visible }));
    const { width, height } = addPicture('Up', true);
    this.backgroundHover = addPicture('Hover', false);
    this.backgroundSelected = addPicture('Selected', false);
    const fontSize = name.length >= LONG_NAME ? 14 : 16;
    const txtName = makeText(name, { ...NAME_STYLE, fontSize }, width / 2, height / 2, { x: 0.5, y: 0.75 });
    fitWidth(txtName, FACE.width - 10);
    this.addChild(txtName, makeText(payout, { ...MYRIAD, fontSize: 18 }, width / 2, height / 2 + 3, Anchor.TOP));
  }
}
