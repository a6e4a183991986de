import { gsap } from 'gsap';
import { SlotColumnBase } from '../../framework/reels/SlotColumnBase.ts';
import { ScrollItem } from './ScrollItem.ts';
import { LIST_THAN_THU_ID, symbols } from '../symbols.ts';

/** The jackpot symbol is seen in results only. */
const rolling = [symbols.wild, symbols.scatter, symbols.dragon, ...LIST_THAN_THU_ID, ...symbols.plain];

export class ScrollLine extends SlotColumnBase<ScrollItem> {
  protected readonly Cell = ScrollItem;
  protected readonly rollingSymbols: readonly number[] = rolling;

  /** Drops out of the window and hides. */
  playEffectScrollFake(duration: number): void {
    const onComplete = (): void => void (this.visible = false);
    gsap.to(this, { y: this.startY + this._reach, duration, ease: 'back.in(2)', onComplete });
  }

  /** Drops back in from above, with the symbols that it had. */
  playEffectScrollFakeHideStartFree(onComplete: () => void): void {
    this.visible = true;
    for (const cell of this.visibleCells) cell.itemIcon.visible = true;
    gsap.fromTo(
      this,
      { y: this.startY - this._reach },
      { y: this.startY, duration: 0.4, ease: 'back.out(2)', onComplete },
    );
  }

  private get _reach(): number {
    return this.look.rows * this.look.pitch;
  }
}
