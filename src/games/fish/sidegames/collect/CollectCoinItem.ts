import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { ATLAS, CollectItem } from './CollectItem.ts';

/** A little air between the coins. */
const SIZE = 0.92;

export const coinPicture = (value: number) => textures(ATLAS, 'ItemsCoin')[value - 1];

/** Turns round once more, with the new side up. */
export function flipCoin(coin: Sprite): void {
  const size = coin.scale.y;
  gsap.fromTo(coin.scale, { x: -size }, { x: size, duration: 0.5, ease: 'back.out(1.2)' });
}

export class CollectCoinItem extends CollectItem {
  constructor(id: number, onPress: (item: CollectItem) => void) {
    super(id, 'CoinOpen', onPress, SIZE);
  }

  private readonly _front = this.addChild(new Sprite({ anchor: 0.5, visible: false, scale: SIZE }));

  protected override showValue(): void {
    this.movie.visible = false;
    this._front.texture = coinPicture(this.value) ?? this._front.texture;
    this._front.visible = true;
    flipCoin(this._front);
  }
}
