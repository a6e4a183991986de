import { BitmapText, Container, Graphics, Sprite, Text } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { tweenCoin } from '../../../core/utilities/textEffects.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { turnOnSeat } from './seatLayout.ts';
import { seatPicture } from './seatPicture.ts';
import type { SeatView } from './SeatView.ts';

/** Seconds in which the coin box counts to the real coins. */
const COUNT = 4;

const coinStyle = (fontFamily: string) => ({ fontFamily, fontSize: 20, fill: 0xffffff });

/** What a seat shows in a battle with a boss, where its coins are the player's health. */
export class BattleBossGauges {
  /** The coins at which the bar is full. */
  totalBlood = 0;
  /** The player's own coins, which the coin box counts to. */
  realCoin = 0;
  private _bar?: { mask: Graphics; txtBlood: Text };
  private _box?: { icon: Sprite; amount: BitmapText };

  constructor(
    private readonly _seat: CompoBaseStation,
    private readonly _view: SeatView,
  ) {}

  createHealthBarBattleBoss(): void {
    this.totalBlood = this._seat.coin;
    if (!this._bar) {
      this._bar = this._makeBar();
      this._addPowerPanel();
    }
    this.updateBlood(this.totalBlood);
  }

  updateBlood(coins: number): void {
    if (!this._bar) return;
    this._bar.mask.scale.x = this.totalBlood > 0 ? Math.min(Math.max(coins / this.totalBlood, 0), 1) : 0;
    this._bar.txtBlood.text = Coin(coins);
  }

  updateRealCoin(value: number): void {
    this.realCoin = value;
    if (this.totalBlood) this.totalBlood = value;
  }

  /** A silver count of the seat's coins. */
  initBoxCoin(): void {
    if (this._box) return;
    const { layout, coin } = this._seat;
    const picture = seatPicture('boxCoinBossRoom');
    picture.anchor.set(0.5);
    const icon = new Sprite({ texture: coinPicture('iconCoinAvatarSilver'), anchor: 0.5, x: -60, y: -2 });
    const amount = new BitmapText({ text: Coin(coin), anchor: 0.5, x: 10, y: -3, style: coinStyle('CoinWinOther') });
    const position = { x: -200 * layout.up, y: -20 * layout.up };
    this._seat.addChild(new Container({ label: 'boxCoin', position, children: [picture, icon, amount] }));
    this._box = { icon, amount };
  }

  /** The box turns golden and counts to the real coins. */
  changeStylecoinWin(): void {
    if (!this._box) return;
    const { icon, amount } = this._box;
    icon.texture = coinPicture('iconCoinAvatar');
    amount.style = coinStyle('CoinWinOwner');
    tweenCoin(amount, this.realCoin, COUNT);
  }

  private _makeBar(): { mask: Graphics; txtBlood: Text } {
    const { layout } = this._seat;
    const background = new Sprite(texture('AtlasBattleBoss', 'BgProgressHealth'));
    const bar = new Sprite(texture('AtlasBattleBoss', 'ProgressBarHealth'));
    const mask = new Graphics().rect(0, 0, bar.width, bar.height).fill(0xffffff);
    const txtBlood = new Text({
      anchor: 0.5,
      style: toTextStyle({ fontWeight: 'bold', fontSize: 14, fill: 0xffffff }),
    });
    const { width, height } = background;
    const gauge = new Container({ label: 'healthBar', eventMode: 'none', children: [background, bar, mask, txtBlood] });
    bar.mask = mask;
    this._seat.addChild(turnOnSeat(gauge, layout, -width / 2, 2 - height));
    txtBlood.position.set(width / 2, height / 2);
    txtBlood.rotation = gauge.rotation;
    return { mask, txtBlood };
  }

  /** The bar covers the price of a shot, which moves up onto a panel of its own. */
  private _addPowerPanel(): void {
    const { beforeGun, txtPowerOfGun } = this._view;
    const panel = turnOnSeat(seatPicture('PanelPower'), this._seat.layout, -2, -28);
    panel.anchor.set(0.5);
    txtPowerOfGun.position.copyFrom(panel.position);
    beforeGun.addChild(panel, txtPowerOfGun);
  }
}

const coinPicture = (frame: string) => texture('AtlasBanCaGeneral', frame);
