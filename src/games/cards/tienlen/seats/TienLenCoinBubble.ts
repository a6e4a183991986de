import { gsap } from 'gsap';
import { BitmapText } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const RISE = 50;

/** A change of coins that rises over a seat. */
export class TienLenCoinBubble extends TienLenCompo {
  private readonly _text = this.addChild(
    new BitmapText({
      style: { fontFamily: 'TLFontWinCoin', fontSize: 30 },
      anchor: 0.5,
      visible: false,
      eventMode: 'none',
    }),
  );

  playCoin(coins: number): void {
    if (coins === 0) return;
    this._text.style.fontFamily = coins > 0 ? 'TLFontWinCoin' : 'TLFontLoseCoin';
    this._text.text = (coins > 0 ? '+' : '') + Coin(coins);
    this._text.visible = true;
    gsap.fromTo(this._text, { y: RISE }, { y: 0, duration: 3, overwrite: true, onComplete: () => this.clear() });
  }

  clear(): void {
    this._text.visible = false;
  }
}
