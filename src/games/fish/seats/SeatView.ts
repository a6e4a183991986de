import { BitmapText, Container, Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { formatTextByVip } from '../../../core/utilities/vipColors.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { placeOnSeat } from './seatLayout.ts';
import type { SeatLayout } from './seatLayout.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Numbers in the fish room. */
    StyleFontRoom?: TextStyleRecord;
  }
}

const ATLAS = 'AtlasBaseStation';
const NAME_LENGTH = 11;

function picture(frame: string, { up }: SeatLayout, atlas = ATLAS): Sprite {
  const sprite = new Sprite({ texture: texture(atlas, frame), anchor: 0.5, eventMode: 'none' });
  sprite.scale.y = up;
  return sprite;
}

/** Plates, name, coins and the price of a shot. The gun stands between the two plates. */
export class SeatView {
  readonly behindGun = new Container();
  readonly beforeGun = new Container();
  /** A tap on it opens the choice of guns. */
  readonly topPlate: Sprite;
  readonly iconCoin: Sprite;
  readonly lblCoin = new BitmapText({
    text: '',
    anchor: 0.5,
    style: { fontFamily: 'CoinWinOwner', fontSize: 19, fill: 0xffffff },
  });
  private readonly _name: Text;
  private readonly _power: Text;

  constructor(isMe: boolean, layout: SeatLayout) {
    const owner = isMe ? 'My' : 'Other';
    this.behindGun.addChild(placeOnSeat(picture(`${owner}BaseStationBottomUp`, layout), layout, 0, -48));

    const panel = picture('BackgroundUserInfo', layout);
    panel.scale.x = layout.side;
    this.topPlate = picture(`${owner}BaseStationTopUp`, layout);
    this.iconCoin = picture('IconCoin', { side: 1, up: 1 }, 'AtlasBanCaGeneral');
    this._name = new Text({
      text: '',
      anchor: 0.5,
      style: toTextStyle({ fontSize: 15, fontWeight: '700', fill: '#ffffff', stroke: '#000000', strokeThickness: 2 }),
    });
    this._power = new Text({
      text: '',
      anchor: 0.5,
      style: toTextStyle({ ...PreLoaderConfig.StyleFontRoom, fontSize: 22, strokeThickness: 3 }),
    });
    this.beforeGun.addChild(
      placeOnSeat(panel, layout, -184, -31),
      placeOnSeat(this._name, layout, -184, layout.up > 0 ? -44 : -19),
      placeOnSeat(this.iconCoin, layout, -256, layout.up > 0 ? -17 : -46),
      placeOnSeat(this.lblCoin, layout, -174, layout.up > 0 ? -17 : -46),
      placeOnSeat(this.topPlate, layout, 0, -25),
      placeOnSeat(this._power, layout, 0, -17),
    );
  }

  /** The price stays readable. */
  coverPlate(cover: Sprite): Sprite {
    return this.beforeGun.addChildAt(cover, this.beforeGun.getChildIndex(this._power));
  }

  showName(name: string): void {
    this._name.text = name.length > NAME_LENGTH ? `${name.slice(0, 9)}...` : name;
  }

  /** A better player's name has better colours. */
  showLevel(level: number): void {
    const tier = Math.ceil(Math.min(Math.max(level, 0) / 5, 5));
    this._name.style.fill = toTextStyle({ fill: formatTextByVip(tier) }).fill ?? 'white';
  }

  showCoins(coins: number): void {
    const text = Coin(coins);
    if (this.lblCoin.text !== text) this.lblCoin.text = text;
  }

  showPower(power: number): void {
    this._power.text = String(power);
    this._power.style.fontSize = power < 100 ? 24 : power < 1000 ? 20 : power < 10_000 ? 18 : 16;
  }
}
