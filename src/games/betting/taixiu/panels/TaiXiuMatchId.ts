import { Container } from 'pixi.js';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';

const [WIDTH, HEIGHT] = [145, 30];

export class TaiXiuMatchId extends Container {
  private readonly _text = makeText(
    '',
    { fontFamily: fontName('UTMFACEBOOK'), fontSize: 16 },
    4,
    HEIGHT / 2,
    Anchor.LEFT,
  );

  constructor() {
    super({ label: 'matchId', x: 8, y: 8 });
    this.addChild(Graphics.RoundedRect(0, 0, WIDTH, HEIGHT, 10, 0), this._text);
  }

  set matchId(id: number) {
    this._text.text = `ID: ${id}`;
  }
}
