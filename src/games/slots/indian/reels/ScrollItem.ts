import { FlashingCellBase } from '../../parts/reels/FlashingCellBase.ts';
import { atlas } from '../atlases.ts';

/** Frames for each tick of the screen. */
const SPEED = { win: 0.65, jackpot: 0.3 };

/** A winning symbol moves once, without the light. */
export class ScrollItem extends FlashingCellBase {
  protected readonly atlas = atlas.item;

  override playEffect(): void {
    this.itemIcon.animationSpeed = SPEED.win;
    super.playEffect(0);
  }

  override playMovieWinJackpot(): void {
    super.playMovieWinJackpot();
    this.itemIcon.animationSpeed = SPEED.jackpot;
  }
}
