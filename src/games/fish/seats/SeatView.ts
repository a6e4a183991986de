import { BitmapText, Container, Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { formatTextByVip } from '../../../core/utilities/formatTextByVip.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { fitWidth, toGradient, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { ClassicBase } from './ClassicBase.ts';
import { LevelBadge } from './LevelBadge.ts';
import { placeOnSeat, turnOnSeat } from './seatLayout.ts';
import type { SeatLayout } from './seatLayout.ts';
import { seatPicture } from './seatPicture.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Numbers in the fish room. */
    StyleFontRoom?: TextStyleRecord;
  }
}

const NAME_LENGTH = 11;
/** Of a tier's four colours: the bright last one above, white below. */
const NAME_STOPS = [0.7, 0.55, 0.5, 0.2];
/** The outer edge of the info panel. */
const PANEL_X = -220;
const SCREW_GAP = 135;
/** Between the coin and the gun's plate. */
const COINS_WIDTH = 86;

/** Two screws, `gap` pixels apart, at the foot of the gun's base. */
export function makeScrews(frame: string, gap: number, layout: SeatLayout): Container {
  const screws = new Container({ children: [seatPicture(frame), seatPicture(frame)], eventMode: 'none' });
  screws.getChildAt(1).x = gap;
  return turnOnSeat(screws, layout, 11 - texture('AtlasBaseStation', 'BaseStationFront').width / 2, -20);
}

/** Plates, name, coins and the price of a shot. The gun stands between the two plates. */
export class SeatView {
  readonly behindGun = new Container();
  readonly beforeGun = new Container();
  /** A tap on it opens the choice of guns. */
  readonly topPlate: Sprite;
  readonly screws: Container;
  readonly classicBase: ClassicBase;
  readonly level = new LevelBadge();
  readonly iconCoin = new Sprite({ texture: texture('AtlasBanCaGeneral', 'IconCoin'), anchor: 0.5, eventMode: 'none' });
  readonly lblCoin = new BitmapText({
    text: '',
    anchor: 0.5,
    style: { fontFamily: 'CoinWinOwner', fontSize: 14, fill: 0xffffff },
  });
  readonly txtPowerOfGun = new Text({
    anchor: 0.5,
    roundPixels: true,
    eventMode: 'none',
    style: toTextStyle({
      ...PreLoaderConfig.StyleFontRoom,
      fontFamily: 'Arial',
      strokeThickness: 3,
      dropShadow: false,
    }),
  });
  private readonly _lblNickName = new Text({
    anchor: 0.5,
    style: toTextStyle({
      fontFamily: fontName('RobotoSlabBold'),
      fontWeight: 'bold',
      fontSize: 14,
      strokeThickness: 2,
      lineJoin: 'round',
    }),
  });

  constructor(
    isMe: boolean,
    private readonly _layout: SeatLayout,
  ) {
    const owner = isMe ? 'My' : 'Other';
    this.behindGun.addChild(turnOnSeat(seatPicture(`${owner}BaseStationBottomUp`), _layout, -54, -96));
    this.classicBase = new ClassicBase(_layout);
    this.behindGun.addChild(this.classicBase.baseStationBack);
    this.beforeGun.addChild(this.classicBase.baseStationFront);
    this.screws = this.beforeGun.addChild(makeScrews('Screws', SCREW_GAP, _layout));
    this._addInfoPanel();
    this.topPlate = turnOnSeat(seatPicture(`${owner}BaseStationTopUp`), _layout, -97, -50);
    this.txtPowerOfGun.position.set(-4 * _layout.up, -11 * _layout.up);
    this.beforeGun.addChild(this.topPlate, this.txtPowerOfGun, this.classicBase.componentSpinner);
  }

  showName(name: string): void {
    this._lblNickName.text = StringUtils.splitTextLong(name, NAME_LENGTH, 9);
  }

  /** In the colours of a VIP tier. */
  colorName(tier: number): void {
    this._lblNickName.style.fill = toGradient(formatTextByVip(tier), NAME_STOPS);
  }

  showCoins(coins: number): void {
    const text = Coin(coins);
    if (this.lblCoin.text === text) return;
    this.lblCoin.text = text;
    fitWidth(this.lblCoin, COINS_WIDTH);
  }

  showPower(power: number): void {
    this.txtPowerOfGun.text = String(power);
    this.txtPowerOfGun.style.fontSize = power < 100 ? 24 : power < 1000 ? 20 : power < 10_000 ? 18 : 16;
  }

  /** The panel is mirrored towards the nearer corner of the screen; what stands on it stays upright. */
  private _addInfoPanel(): void {
    const { side, up } = this._layout;
    const panel = seatPicture('BackgroundUserInfo');
    const people = new Sprite({ texture: texture('AtlasBanCaGeneral', 'IconPeople'), eventMode: 'none' });
    const add = (part: Container, x: number, y: number): void =>
      void this.beforeGun.addChild(placeOnSeat(part, this._layout, PANEL_X + x, y - panel.texture.height));
    panel.scale.set(side, up);
    people.scale.x = side;
    add(panel, 0, 0);
    add(this._lblNickName, 85, 19);
    add(this.lblCoin, 80, 45);
    add(this.iconCoin, 21, 46);
    add(this.level, 50, -12);
    if (up > 0) add(people, 18, 8);
    else add(people, 21, 30);
  }
}
