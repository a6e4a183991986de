import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';

/** A symbol on a banner: smaller and slower than on the reels. */
export class MovieBannerItem extends SlotCellBase {
  protected readonly atlas = atlas.item;
  protected override readonly speed = 0.2;

  protected override build(): void {
    super.build();
    this.scale.set(0.75);
  }
}
