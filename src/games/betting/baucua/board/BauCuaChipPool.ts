import { BetChip } from '../../framework/chips/BetChip.ts';
import { chipOfRoom } from '../../framework/chips/chipOfRoom.ts';
import { ChipPool } from '../../framework/chips/ChipPool.ts';

/** A chip whose origin is its centre. */
export class BauCuaChip extends BetChip {
  betId = 0;

  constructor() {
    super(0, undefined, chipOfRoom);
    this.anchor.set(0.5);
  }
}

export class BauCuaChipPool extends ChipPool<BauCuaChip> {
  constructor() {
    super(() => new BauCuaChip());
  }

  override getPhinhFree(value: number, ownerId?: number, betId = 0): BauCuaChip {
    return Object.assign(super.getPhinhFree(value, ownerId), { betId });
  }

  /** The chips on the table and in flight, the oldest first. */
  getListChipsBet(): BauCuaChip[] {
    return [...this.used];
  }
}
