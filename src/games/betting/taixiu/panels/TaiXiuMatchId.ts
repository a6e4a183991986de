import { Container, Sprite } from 'pixi.js';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';

const [WIDTH, HEIGHT] = [145, 30];
const plate = drawnPlate(WIDTH, HEIGHT, { fill: '#000000', edge: '#8a6420', radius: 10, line: 1.5 });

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
    this.addChild(new Sprite(plate()), this._text);
  }

  set matchId(id: number) {
    this._text.text = `ID: ${id}`;
  }
}
