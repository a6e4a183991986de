import { BetChip, NO_OWNER } from '../../framework/chips/BetChip.ts';
import { ChipPool } from '../../framework/chips/ChipPool.ts';

export class XocDiaChip extends BetChip {
  /** Who staked it. Other players' chips from a snapshot have no owner, but must still be found for a refund. */
  bettorId = NO_OWNER;
}

export class XocDiaChipPool extends ChipPool<XocDiaChip> {
  constructor() {
    super(() => new XocDiaChip());
  }

  override getPhinhFree(value: number, ownerId?: number, bettorId = NO_OWNER): XocDiaChip {
    return Object.assign(super.getPhinhFree(value, ownerId), { bettorId });
  }
}
