import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { slot } from '../../framework/slot.ts';

/** The x of the first symbol, by the number of symbols. */
const firstAt = [0, 0, 65, 50, 35, 33];

/** A box of the bar that shows what one line has won: its symbols and their coins. */
export class WonLineBox extends Container {
  private readonly _amount: Text;
  private readonly _symbols: Sprite[] = [];

  constructor(
    private readonly _box: Texture,
    style: TextStyleRecord,
    private readonly _pictureOf: (symbol: number) => Texture,
  ) {
    super({ label: 'wonLine', eventMode: 'none' });
    this.addChild(new Sprite(_box));
    this._amount = this.addChild(new Text({ text: '', style: toTextStyle(style), anchor: 0.5 }));
    this._amount.position.set(_box.width / 2, _box.height / 2 + 10);
  }

  /** `amount` is a server amount. */
  show(amount: number, symbol: number, count: number): void {
    this.clear();
    this._amount.text = Coin(slot().gameBoard.setBetRate(amount));
    for (let index = 0; index < count; index++) {
      const picture = this.addChild(new Sprite({ texture: this._pictureOf(symbol), anchor: 0.5 }));
      if (count === 5) picture.scale.set(0.8);
      picture.position.set(firstAt[count]! + index * picture.width, this._box.height / 2 - 15);
      this._symbols.push(picture);
    }
  }

  clear(): void {
    for (const picture of this._symbols.splice(0)) picture.destroy();
    this._amount.text = '';
  }
}
