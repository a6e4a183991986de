import { Container, Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { GONG, WILD } from '../../../../rules/slots/gongs.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { symbolFrames } from '../reels/ScrollItem.ts';
import { CAPTION_GOLD } from '../textStyles.ts';
import { popupPicture } from './V88PopupBase.ts';

const PICTURES: [name: string, x: number, y: number][] = [
  ['hoaVan', 525, 0],
  ['itemPhung', 150, 200],
  ['itemThuyen', 360, 200],
  ['itemRua', 570, 200],
  ['itemTien', 780, 200],
  ['itemXu', 990, 200],
  ['winStack', 300, 410],
];

export class V88TutorialPage extends Container {
  constructor() {
    super();
    const font = { fontFamily: fontName('fontHelvetins'), fontSize: 14 };
    const wrap = { wordWrap: true, wordWrapWidth: 120, breakWords: true };
    const style: TextStyleRecord = { ...font, ...wrap, fill: '#fffe00', stroke: '#6d0011' };

    const wildStyle = toTextStyle({ ...style, padding: 10 });
    const contentWild = new Text({ text: messageText('contentWild'), style: wildStyle, x: 180, y: 80 });
    this._addPanel('substituteWild', 150, WILD, 90).addChild(contentWild);
    this._addPanel('scatterTutorial', 750, GONG, 150).addChild(
      centredText(messageText('contentScatter'), style, 275, 110),
    );

    for (const [name, x, y] of PICTURES) this.addChild(new Sprite({ texture: popupPicture(name), x, y }));
    this.addChild(
      centredText(messageText('contentTutWin'), { ...font, fill: CAPTION_GOLD, stroke: '#480c10' }, 640, 520),
    );
  }

  private _addPanel(picture: string, x: number, symbol: number, symbolX: number): Container {
    const item = new Sprite({ texture: symbolFrames(symbol)[0]!, anchor: 0.5, scale: 0.5, x: symbolX, y: 120 });
    return this.addChild(new Container({ x, children: [new Sprite(popupPicture(picture)), item] }));
  }
}
