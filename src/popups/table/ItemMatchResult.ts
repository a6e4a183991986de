import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MultiStyleText } from '../../ui/extensions/MultiStyleText.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';

const LOST = '#ff0000';
const WON = '#00ffff';
const LONGEST_NAME = 13;
const CUT_NAME = 10;
const TEXT_Y = 12;

/** One player's row in the result of a match. The marked row and the player's own are bold. */
export class ItemMatchResult extends Container {
  constructor(place: number, name: string, coins: string, note: string, isMarked: boolean) {
    super({ label: 'ItemMatchResult' });
    const fontWeight = isMarked || name === AppInfo.MyInfo.nickName ? 'bold' : 'normal';
    const style = { fontFamily: 'Arial', fontSize: 13, fontWeight, fill: '#ffffff' } as const;
    const cell = (text: string, x: number, fill: string = style.fill): Text =>
      new Text({ text, x, y: TEXT_Y, style: toTextStyle({ ...style, fill }) });

    const nickName = cell(StringUtils.splitTextLong(name, LONGEST_NAME, CUT_NAME), 25);
    const amount = cell(
      coins && Coin(coins),
      nickName.x + nickName.width + 10,
      Number.parseInt(coins, 10) < 0 ? LOST : WON,
    );
    const remark = new MultiStyleText(note, {
      default: { ...style, fontSize: 14, align: 'center', wordWrap: true, wordWrapWidth: 160 },
      B: { fontWeight: 'bold' },
    });
    remark.anchor.set(1, 0.5);
    remark.position.set(383, 23);
    const plate = Graphics.RoundedRect(0, 0, 390, 40, 5, 0x3e1454, 1, 1, 0x662d91);
    this.addChild(plate, cell(`${place}.`, 7), nickName, amount, remark);
  }
}
