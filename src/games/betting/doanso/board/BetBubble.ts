import { Container, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { coinText } from '../../framework/amounts.ts';
import { makeText } from '../../framework/makeText.ts';
import { boardPicture } from '../game.ts';
import { BOLD } from '../looks.ts';

const MARGIN = 10;
const STYLE = { ...BOLD, fontSize: 15 };

/** The sums of a cell: everybody's stakes and the player's. */
export class BetBubble extends Container {
  readonly picture = this.addChild(new Sprite(boardPicture('BGBetHover')));
  private readonly _totalBetTxt: Text;
  private readonly _myBetTxt: Text;

  constructor() {
    super({ label: 'betCoinContainer', eventMode: 'none' });
    this._totalBetTxt = this._addLine('labelTotalBetTxt', MARGIN);
    this._myBetTxt = this._addLine('labelMyBetTxt', MARGIN + this._totalBetTxt.height);
  }

  showSums(total: number, own: number): void {
    this._totalBetTxt.text = coinText(total);
    this._myBetTxt.text = coinText(own);
    for (const text of [this._totalBetTxt, this._myBetTxt]) fitWidth(text, this.picture.width - MARGIN - text.x);
  }

  private _addLine(key: string, y: number): Text {
    const title = this.addChild(makeText(messageText(key), STYLE, MARGIN, y));
    return this.addChild(makeText('0', { ...STYLE, fill: 0xffe400 }, title.x + title.width, y));
  }
}
