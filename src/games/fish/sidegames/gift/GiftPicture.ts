/*
 * Turns a gift's type and value into a picture with its worth written on it. The constructor looks
 * up the type in a table that gives the texture, the caption's text key, the format of the value
 * and its place and style. The caption is only stored, for whoever shows the picture to draw. A
 * new kind of gift needs just a new entry in the table.
 */
import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { languageText, listText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import type { Gift } from '../../../../rules/fish/gifts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

const { CARD, FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET, JACKPOT, LUCKY_SPIN } = BanCaConstants.GIFT_BOX_REWARD_TYPE;
const ATLAS = 'AtlasBossMini';

interface Look {
  picture: () => Texture;
  caption: string;
  value: (value: number) => string;
  /** The value's middle, from the middle of the picture. */
  y: number;
  style: TextStyleRecord;
}

/**
 * Returns a function, so the atlas is asked when a gift is made and not while this module loads.
 */
const frame = (name: string) => (): Texture => texture(ATLAS, name);
/**
 * 10000 becomes "10S" and 1500 becomes "1.5S".
 */
const seconds = (milliseconds: number): string => `${milliseconds / 1000}S`;
const yellow: TextStyleRecord = { fontWeight: 'bold', fill: 0xfff55b };
/**
 * Shared parts of the entries below. They are spread first, so that an entry can replace `y` or
 * `style`.
 */
const timed = { value: seconds, y: 15, style: yellow };
const turns = { value: String, y: -50, style: { fill: 0xff6c00, stroke: 0x400b00, strokeThickness: 5 } };
const SECOND_LINE: TextStyleRecord = { fontWeight: 'bold', fontSize: 50, fill: 0xffffff, strokeThickness: 2 };

const looks: Partial<Record<number, Look>> = {
  [CARD]: {
    // All cards share the first texture, whatever their value.
    picture: () => textures(ATLAS, 'rewardCard')[0]!,
    caption: 'Card',
    value: (value) => Coin(value) + listText('CurrencyUnit'),
    y: 15,
    style: { fill: 0xffffff, strokeThickness: 5 },
  },
  [FREE_BULLET]: {
    ...timed,
    picture: frame('rewardFreeGun'),
    caption: 'FreeBullet',
    style: { ...yellow, fontFamily: 'Myriad Pro' },
  },
  [SPEED_BULLET]: { ...timed, picture: frame('rewardFastBullet'), caption: 'FastBullet' },
  [DOUBLE_BULLET]: {
    ...timed,
    picture: frame('rewardBullet2x'),
    caption: 'X2Bullet',
    y: 90,
    style: { ...yellow, strokeThickness: 1 },
  },
  [JACKPOT]: { ...turns, picture: frame('rewardJackpot'), caption: 'JackpotTurn' },
  [LUCKY_SPIN]: { ...turns, picture: frame('rewardLuckySpin'), caption: 'LuckySpin' },
};

/** The picture of a gift, with what it is worth. Unknown gifts have neither. */
export class GiftPicture extends Sprite {
  /** What it is called. */
  readonly caption: string;

  constructor({ type, value }: Gift) {
    super({ anchor: 0.5 });
    const look = looks[type];
    this.caption = look ? StringUtils.formatString(listText(look.caption), 1) : '';
    // The caption is already set to an empty string here, and the sprite keeps its default
    // texture.
    if (!look) return;
    this.texture = look.picture();
    // 70 is the size unless the look's style names its own.
    const { y, height } = this._write(look.value(value), look.y, { fontSize: 70, ...look.style });
    // Placed by the measured height of the first line: with y = 90 and a height of 80, its middle
    // is at 90 + 40 + 10 = 140.
    if (type === DOUBLE_BULLET) this._write(languageText('key_x2_bullet'), y + height / 2 + 10, SECOND_LINE);
  }

  private _write(text: string, y: number, record: TextStyleRecord): Text {
    // The record comes last, so its own font wins, as for FREE_BULLET.
    const style = toTextStyle({ fontFamily: fontName('OpenSansBold'), ...record });
    return this.addChild(new Text({ text, anchor: 0.5, y, style }));
  }
}
