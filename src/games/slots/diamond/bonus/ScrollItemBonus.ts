import { gsap } from 'gsap';
import { textures } from '../../../../net/resources/Atlases.ts';
import { HIDDEN_HEART } from '../../../../rules/slots/hearts.ts';
import { ScrollItem } from '../reels/ScrollItem.ts';

/** A symbol of the bonus grid. Here both kinds of heart show their value. */
export class ScrollItemBonus extends ScrollItem {
  override changeIcon(id: number, rate?: number): void {
    super.changeIcon(id, rate);
    if (id !== HIDDEN_HEART || rate === undefined) return;
    this._dropPrintedLabel();
    this.showValue(rate);
  }

  /** The value shrinks away and comes back as the new one. */
  playEffectChangeRating(rate: number): void {
    const holder = this.valueHolder;
    if (this.type === HIDDEN_HEART) {
      this._dropPrintedLabel();
      this.playSpecialEffect();
    }
    const flip = { duration: 0.2, ease: 'none' };
    gsap.killTweensOf(holder);
    holder.scale.set(1);
    gsap.to(holder, { ...flip, scaleX: 0, scaleY: 0, onComplete: () => this.showValue(rate) });
    gsap.to(holder, { ...flip, scaleX: 1, scaleY: 1, delay: 0.3 });
  }

  /** Standing hearts lie under the explosion, so they keep their place among their siblings. */
  protected override raise(): void {}

  private _dropPrintedLabel(): void {
    this.showPictures(textures(this.atlas, `item${HIDDEN_HEART}NoTextRun`));
  }
}
