import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';

/** Frames for each tick of the screen. */
const SPEED = { win: 0.65, jackpot: 0.3 };

export class ScrollItem extends SlotCellBase {
  protected readonly atlas = atlas.item;

  override playEffect(): void {
    this.itemIcon.animationSpeed = SPEED.win;
    super.playEffect(0);
  }

  playEffectScatter(): void {
    super.playEffect(0);
  }

  override playMovieWinJackpot(): void {
    super.playMovieWinJackpot();
    this.itemIcon.animationSpeed = SPEED.jackpot;
  }
}
