import { Container, Sprite, Texture } from 'pixi.js';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { drawHorizontalLine, drawVerticalLine } from '../../../../ui/separatorLines.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { whiteStyle } from '../textStyles.ts';

const DARK = 0x4a0327;
const BANDS = { header: { tint: DARK }, even: { tint: DARK }, odd: { tint: DARK, alpha: 0 }, own: { tint: 0xfe5502 } };

const HEADER = {
  style: { ...whiteStyle(22), fill: 0xffff00 },
  name: { x: 325, anchor: 0.5 },
  coins: { x: 760, y: 11 },
};
const ENTRY = { style: whiteStyle(18), name: { x: 160, anchor: 0 }, coins: { x: 660, y: 14 } };
const LONGEST_NAME = 330;
const RANK_X = 575;

type Texts = [number: string, nickName: string, rank: string, coins: string];

/** One row of the gold hour's top list. Its label names its kind. */
export class V88GoldRankRow extends Container {
  static readonly Height = 47;
  static readonly MorePos = 75;
  /** The right borders of the columns. */
  static readonly ListPosition = [150, 500, 650, 1000];

  constructor([number, nickName, rank, coins]: Texts, kind: keyof typeof BANDS) {
    super({ label: `${kind}Row` });
    const { Height: height, MorePos, ListPosition } = V88GoldRankRow;
    const width = ListPosition.at(-1)!;
    this.addChild(new Sprite({ texture: Texture.WHITE, width, height, ...BANDS[kind] }));
    for (const y of [0, height]) this.addChild(drawHorizontalLine(width)).y = y;
    for (const x of [0, ...ListPosition]) this.addChild(drawVerticalLine(height)).x = x;

    const { style, name, coins: place } = kind === 'header' ? HEADER : ENTRY;
    this.addChild(centredText(number, style, MorePos, height / 2), centredText(rank, style, RANK_X, height / 2));
    const txtName = this.addChild(centredText(nickName, style, name.x, height / 2));
    txtName.anchor.x = name.anchor;
    fitWidth(txtName, LONGEST_NAME);
    this.addChild(centredText(coins, style, place.x, place.y)).anchor.set(0);
  }
}
