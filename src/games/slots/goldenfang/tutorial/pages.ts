import { messageText } from '../../../../core/texts.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { Sprite } from 'pixi.js';
import { CENTRE, GuidePage, TOP_CENTRE, wrapped } from '../../lineb/GuidePage.ts';
import { atlas } from '../atlases.ts';
import { goldStyle, titleStyle, whiteStyle } from '../textStyles.ts';

export const PAGE = { width: 1005, height: 595 };
const SYMBOL_PICTURES = 5;

export class GoldenFangTutorialSymbolPage extends GuidePage {
  constructor() {
    super(atlas.tutorial, PAGE);
    const scatter = this.addPicture('scatter', 510, 80);
    this.addText(messageText('titleTutorial'), goldStyle(48), 510, 50, CENTRE);
    const wild = this.addPicture('wild', 0, 80);
    wild.x = 490 - wild.width;
    for (const x of [25, 915]) this.addPicture('hoavan', x, 0);
    let x = 65;
    for (const texture of textures(atlas.tutorial, 'itemTutorial').slice(0, SYMBOL_PICTURES)) {
      x += this.addChild(new Sprite({ texture, x, y: 275 })).width + 30;
    }
    this.addPicture('winStack', 175, 448);
    this.addText(messageText('contentTutWin'), wrapped(whiteStyle(16), 530, 'center'), 510, 552, CENTRE);
    const note = whiteStyle(16, 'fontHelvetins');
    this.addText(messageText('contentWild'), wrapped(note, 130), wild.x + 130, wild.y + 70);
    this.addText(messageText('contentScatter'), wrapped(note, 150), scatter.x + 145, scatter.y + 60);
  }
}

export class GoldenFangTutorialDragonPage extends GuidePage {
  constructor() {
    super(atlas.tutorial, PAGE);
    this.addText(messageText('txtDragonSpin'), goldStyle(40), 540, 25, CENTRE);
    this.addPicture('itemGame', 75, 30);
    this._addLine('txtDuringFree', 160, 'itemDragons', 20);
    this._addLine('txtLantern', 200, 'longDen', 30);
    const body = wrapped(whiteStyle(26), 950, 'center');
    this.addText(messageText('txtDescBanner2'), body, 540, 300, TOP_CENTRE);
    this.addText(messageText('txtHeaderTut2'), titleStyle(38), 540, 430, CENTRE);
    this.addText(messageText('txtDescBanner1'), body, 540, 480, CENTRE);
  }

  /** A line that ends in a picture, whose middle lies `drop` below the line's top. */
  private _addLine(key: string, y: number, frame: string, drop: number): void {
    const line = this.addText(messageText(key), whiteStyle(26), 550, y);
    this.addPicture(frame, line.x + line.width, y + drop).anchor.y = 0.5;
  }
}
