import type { BetChip } from './BetChip.ts';

/** The pool of a room's chips. */
export class ChipPool<C extends BetChip = BetChip> {
  private readonly _used = new Set<C>();
  private readonly _free: C[] = [];

  constructor(private readonly _make: () => C) {}

  /** The chips in use, the oldest first. */
  get used(): ReadonlySet<C> {
    return this._used;
  }

  /** A visible chip at full size, without a parent. */
  getPhinhFree(value: number, ownerId?: number): C {
    const chip = this._free.pop() ?? this._make();
    this._used.add(chip);
    chip.updateOwnerId(value, ownerId);
    Object.assign(chip, { isFakeHieuUng: false, visible: true, alpha: 1, scale: 1 });
    return chip;
  }

  /** Ends the chip's flight and returns it to the pool. Safe to call twice. */
  release(chip: C): void {
    if (!this._used.delete(chip)) return;
    chip.stopFlight();
    chip.removeFromParent();
    this._free.push(chip);
  }

  releaseAll(): void {
    for (const chip of this._used) this.release(chip);
  }

  dispose(): void {
    this.releaseAll();
    for (const chip of this._free.splice(0)) chip.dispose();
  }
}
