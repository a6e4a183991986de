import type { EntityFish } from './EntityFish.ts';

export type StandReason = 'dead' | 'stun' | 'frozen' | 'stone' | 'chained' | 'dance';

/** Why a fish stands still. It swims and moves its fins while there is no reason not to. */
export class FishStates {
  private readonly _reasons = new Set<StandReason>();

  constructor(private readonly _fish: EntityFish) {}

  has(reason: StandReason): boolean {
    return this._reasons.has(reason);
  }

  get standsStill(): boolean {
    return this._reasons.size > 0;
  }

  hold(reason: StandReason): void {
    this._reasons.add(reason);
    this._fish.runTween?.pause();
    this._fish.movie.stop();
  }

  release(reason: StandReason): void {
    if (!this._reasons.delete(reason) || this.standsStill) return;
    this._fish.runTween?.resume();
    if (this._fish.visible) this._fish.movie.play();
  }

  clear(): void {
    this._reasons.clear();
  }
}
