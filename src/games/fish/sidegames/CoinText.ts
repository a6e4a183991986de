import { Text } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { countAmount } from '../../../core/utilities/countAmount.ts';
import type { Look } from './styles.ts';
import { styleOf } from './styles.ts';

/** An amount of coins that can be counted up and down. */
export class CoinText extends Text {
  private _coins = 0;

  constructor(look: Look, fontSize: number, x = 0, y = 0) {
    super({ text: '0', anchor: 0.5, position: { x, y }, style: styleOf(look, fontSize) });
  }

  showCoins(coins: number): void {
    this._coins = coins;
    this.text = Coin(coins);
  }

  countTo(to: number, seconds: number): void {
    const count = { from: this._coins, to, seconds, ease: 'power1.out' };
    countAmount(this, count, (coins) => this.showCoins(coins));
  }
}
