import { gsap } from 'gsap';
import { label, styleOf } from '../styles.ts';
import { CollectItem } from './CollectItem.ts';

const SIZE = 120;
const WOBBLE = Math.PI / 12;

export class CollectChestItem extends CollectItem {
  private readonly _factor = this.addChild(label('chestBlue', SIZE));

  /** Picked by the player, not automatically. */
  shake(): void {
    this._factor.style = styleOf('chestGold', SIZE);
    const swing = { rotation: WOBBLE, duration: 0.2, repeat: -1, yoyo: true, ease: 'none' };
    gsap.fromTo(this._factor, { rotation: -WOBBLE }, swing);
  }

  protected override setItemValue(): void {
    this._factor.text = `x${this.value}`;
    gsap.fromTo(this._factor.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: 0.5, ease: 'bounce.out' });
  }
}
