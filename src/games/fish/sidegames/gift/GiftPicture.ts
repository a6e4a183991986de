import { Sprite, Text } from 'pixi.js';
import { languageText, listText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { hasTexture, texture } from '../../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import type { Gift } from '../../../../rules/fish/gifts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

const { CARD, FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET, JACKPOT, LUCKY_SPIN } = BanCaConstants.GIFT_BOX_REWARD_TYPE;
const ATLAS = 'AtlasBossMini';
/** The window of the pictures lies a little below their middle. */
const WINDOW = 22;
const WINDOW_WIDTH = 190;

interface Look {
  frame: string;
  caption: string;
  value: (value: number) => string;
  style: TextStyleRecord;
}

const seconds = (milliseconds: number): string => `${Math.round(milliseconds / 1000)}S`;
const yellow: TextStyleRecord = { fill: '#fff55b', stroke: '#5a1c00', strokeThickness: 5 };
const turns: TextStyleRecord = { fill: '#ff6c00', stroke: '#400b00', strokeThickness: 5 };

const looks: Partial<Record<number, Look>> = {
  [CARD]: {
    frame: 'rewardCard0',
    caption: 'Card',
    value: (value) => Coin(value) + listText('CurrencyUnit'),
    style: { fill: '#ffffff', strokeThickness: 5 },
  },
  [FREE_BULLET]: { frame: 'rewardFreeGun', caption: 'FreeBullet', value: seconds, style: yellow },
  [SPEED_BULLET]: { frame: 'rewardFastBullet', caption: 'FastBullet', value: seconds, style: yellow },
  [DOUBLE_BULLET]: { frame: 'rewardBullet2x', caption: 'X2Bullet', value: seconds, style: yellow },
  [JACKPOT]: { frame: 'rewardJackpot', caption: 'JackpotTurn', value: String, style: turns },
  [LUCKY_SPIN]: { frame: 'rewardLuckySpin', caption: 'LuckySpin', value: String, style: turns },
};

/** A gift on its shield, with what it is worth. Unknown gifts have neither. */
export class GiftPicture extends Sprite {
  /** What it is called. */
  readonly caption: string;

  constructor({ type, value }: Gift) {
    super({ anchor: 0.5 });
    const look = looks[type];
    this.caption = look ? StringUtils.formatString(listText(look.caption), 1) : '';
    if (!look || !hasTexture(ATLAS, look.frame)) return;
    this.texture = texture(ATLAS, look.frame);
    const isDouble = type === DOUBLE_BULLET;
    this._write(look.value(value), isDouble ? WINDOW - 22 : WINDOW, { fontSize: 70, ...look.style });
    if (isDouble) this._write(languageText('key_x2_bullet'), WINDOW + 38, { fontSize: 38, fill: '#ffffff' });
  }

  private _write(text: string, y: number, style: TextStyleRecord): void {
    const record = { fontFamily: fontName('OpenSansBold'), fontWeight: 'bold', strokeThickness: 3, ...style } as const;
    const written = this.addChild(new Text({ text, anchor: 0.5, style: toTextStyle(record) }));
    written.position.y = y;
    written.scale.set(Math.min(1, WINDOW_WIDTH / written.width));
  }
}
