import { FlashingCellBase } from '../../parts/reels/FlashingCellBase.ts';
import { atlas } from '../atlases.ts';

/** A winning symbol moves once, and a light flashes over it. */
export class ScrollItem extends FlashingCellBase {
  protected readonly atlas = atlas.item;
  protected override readonly jackpotLower = 25;

  override playEffect(seconds: number): void {
    super.playEffect(seconds);
    this.playLight();
  }
}
