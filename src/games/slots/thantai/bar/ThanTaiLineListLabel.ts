import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';

const MOST_LINES = 4;
const TEXT_X = 26;

/** A winning symbol and the numbers of the lines on which it has won. */
export class ThanTaiLineListLabel extends Container {
  constructor(picture: Texture, lines: readonly number[]) {
    super({ label: 'lineListLabel', eventMode: 'none' });
    const words = `LINE: ${lines.slice(0, MOST_LINES).join(', ')}${lines.length > MOST_LINES ? ' ...' : ''}`;
    const style = toTextStyle({ fontFamily: 'Arial', fontSize: 12, fontWeight: 'bold', fill: '#ffffff' });
    const text = new Text({ text: words, style, x: TEXT_X, label: 'txtLines' });
    this.addChild(new Sprite(picture), text);
    this.pivot.x = (picture.width + text.width) / 2;
  }
}
