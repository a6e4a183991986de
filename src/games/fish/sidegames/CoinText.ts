import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import type { Look } from './styles.ts';
import { styleOf } from './styles.ts';

/** An amount of coins that can be counted up and down. */
export class CoinText extends Text {
  private _coins = 0;

  constructor(look: Look, fontSize: number, x = 0, y = 0) {
    super({ text: '0', anchor: 0.5, position: { x, y }, style: styleOf(look, fontSize) });
  }

  get coins(): number {
    return this._coins;
  }
  set coins(coins: number) {
    const isNew = Math.floor(coins) !== Math.floor(this._coins);
    this._coins = coins;
    if (isNew) this.text = Coin(coins);
  }

  /** Another count on its way ends. */
  countTo(coins: number, seconds: number): void {
    gsap.to(this, { coins, duration: seconds, overwrite: 'auto' });
  }
}
