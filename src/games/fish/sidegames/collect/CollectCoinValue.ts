import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { label, styleOf } from '../styles.ts';
import { coinPicture, flipCoin } from './CollectCoinItem.ts';

const PLACES = 3;
const DARK = 0x4a5a78;

/** What three coins of one value pay, and how many of them are open. */
export class CollectCoinValue extends Container {
  private readonly _coins: Sprite[] = [];
  private readonly _amount = label('blue', 35);
  private _open = 0;

  constructor(value: number, ratio: number, point: number) {
    super({ label: `coinValue${value}` });
    for (let i = 0; i < PLACES; i++) {
      const coin = new Sprite({ texture: coinPicture(value), anchor: 0.5, tint: DARK, scale: 0.26 });
      coin.position.set(-78 + 42 * i, 24);
      this._coins.push(this.addChild(coin));
    }
    this._amount.text = Coin(ratio * point);
    this._amount.position.y = -22;
    this.addChild(this._amount, label('blue', 26, `x ${ratio}`, 70, 24));
  }

  openCoin(): void {
    const coin = this._coins[this._open++];
    if (!coin) return;
    coin.tint = 0xffffff;
    flipCoin(coin);
  }

  /** The amount leaves its row and is celebrated there, in the game's coordinates. */
  celebrate({ x, y }: PointData): void {
    const amount = this._amount;
    amount.style = styleOf('gold', 80);
    gsap.to(amount.position, {
      x: x - this.position.x,
      y: y - this.position.y,
      duration: 0.5,
      ease: 'back.out(1.2)',
    });
    gsap.to(amount.scale, { x: 1.6, y: 1.6, duration: 0.3, delay: 0.5, repeat: 3, yoyo: true });
  }
}
