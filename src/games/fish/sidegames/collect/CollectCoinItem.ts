import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { ATLAS, CollectItem } from './CollectItem.ts';

export class CollectCoinItem extends CollectItem {
  private readonly _front = this.addChild(new Sprite({ anchor: 0.5, visible: false }));

  constructor(id: number, onPress?: (item: CollectItem) => void) {
    super(id, 'CoinOpen', onPress);
  }

  /** Turns round once more, with the picture of its value up. */
  protected override setItemValue(): void {
    this.iconOpenMC.visible = false;
    this._front.texture = textures(ATLAS, 'ItemsCoin')[this.value - 1] ?? this._front.texture;
    this._front.visible = true;
    gsap.fromTo(this._front.scale, { x: -1 }, { x: 1, duration: 0.5, ease: 'back.out(1.2)' });
  }
}
