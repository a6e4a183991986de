import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SkillShot } from './SkillShot.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** By boss gun: the note beside it, and how many fish a special shot takes. */
    ListNoteGunBoss?: Record<
      number,
      { text: string; bgColor: number; stokeColor: number; limmitBullet: number; limmitFish: number }
    >;
  }
}

const MOST_FISH = 5;

export const mostFishOf = (gun: number): number => PreLoaderConfig.ListNoteGunBoss?.[gun]?.limmitFish ?? MOST_FISH;

/**
 * The special shot of a boss gun, at the price of a plain one. If the gun is put away before it strikes, it catches
 * nothing and costs nothing.
 */
export abstract class BossShot extends SkillShot {
  private readonly _gun = this.seat.compoGun;
  override power = this._gun.power;
  override stake = this._gun.power;

  protected get isGunThere(): boolean {
    return !this._gun.destroyed;
  }

  protected get mostFish(): number {
    return mostFishOf(this.type);
  }

  override sendListFishHit(fishIds: readonly number[]): void {
    if (!this.isGunThere) return;
    super.sendListFishHit(fishIds);
    this._gun.rest();
  }

  override dispose(): void {
    if (this.destroyed) return;
    this.balance?.forget(this.stake);
    this.stake = 0;
    if (!this.seat.destroyed) this.seat.showBalance();
    super.dispose();
  }
}
