import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { label, styleOf } from '../styles.ts';
import { CollectCoinItem } from './CollectCoinItem.ts';
import { MIDDLE } from '../../room/places.ts';

const SMALL = 0.2;
const GAP = 25;
/** Where the winning amount goes, in the game. */
const STAGE = { x: MIDDLE.x + 150, y: MIDDLE.y + 100 };

/** What three coins of one value pay, and how many of them are open. */
export class CollectCoinValue extends Container {
  private readonly _coins = [0, 1, 2].map((id) => this.addChild(new CollectCoinItem(id)));
  private readonly _amount = this.addChild(label('blue', 35, '0'));
  /** Its place is measured with this first text, so that all rows have it alike. */
  private readonly _ratio = this.addChild(label('blue', 20, 'x2'));
  private _open = 0;

  constructor(private readonly _value: number) {
    super({ label: `coinValue${_value}`, eventMode: 'none' });
    const { width, height } = this._coins[0]!;
    const [unitX, unitY] = [width * SMALL ** 2, height * SMALL ** 2];
    const [step, y] = [unitX + GAP, this._amount.height - unitY];
    for (const coin of this._coins) {
      coin.name = `smallCoin${coin.id}`;
      coin.scale.set(SMALL);
      coin.position.set(coin.id * step, y);
    }
    this._amount.x = step + unitX / 2;
    // A longer one grows away from the coins.
    this._ratio.anchor.x = 0;
    this._ratio.position.set(2 * step + unitX + this._ratio.width / 3, y - unitY / 3);
  }

  setRatioGroup(ratio: number): void {
    this._ratio.text = `x ${ratio}`;
  }

  setCoin(coins: number): void {
    this._amount.text = Coin(coins);
  }

  openCoin(): void {
    this._coins[this._open++]?.playEffectOpen(this._value);
  }

  /** The amount leaves its row for the win banner, and pulses there. */
  celebrate(): void {
    const amount = this._amount;
    amount.style = styleOf('gold', 80);
    const [x, y] = [STAGE.x - amount.x - this.x, STAGE.y - this.y];
    gsap.to(amount.position, { x, y, duration: 0.5, ease: 'back.out(1.2)' });
    gsap.to(amount.scale, { x: 2, y: 2, duration: 0.3, delay: 0.5, repeat: 3, yoyo: true });
  }
}
