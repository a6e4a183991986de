import type { Texture } from 'pixi.js';
import { shuffleArray } from '../../../../core/utilities/lists.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { EntityFish } from '../../fish/EntityFish.ts';
import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import type { Balance } from '../../seats/Balance.ts';
import { Shot } from '../Shot.ts';

/** The most fish that fit into a report. */
const LARGEST_REPORT = 20;

/** A shot that finds its own targets. Every client reports them; the server accepts only the shooter's report. */
export abstract class SkillShot extends Shot {
  /** When its gun isn't needed any more. */
  onFinishEffectSkill?: () => void;
  /** When nothing of it is left. */
  onEnd?: () => void;
  /** A new seat or a match replaces the balance, and the new one owes nothing for this shot. */
  private readonly _balance?: Balance;

  constructor(
    readonly seat: CompoBaseStation,
    type: number,
  ) {
    super(seat.room, type);
    if (seat.isMe) this._balance = seat.balance;
  }

  /** Also when the player has left the seat meanwhile. */
  override get isMe(): boolean {
    return this.seat.isMe;
  }

  /** From where it stands, along its rotation or to a place. */
  abstract run(x: number, y: number): void;

  /** Advances by a time in milliseconds. */
  step(_elapsed: number): void {}

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.room.stopDelays(this);
    this.room.displayController.skills.shots.delete(this);
    this.destroy({ children: true });
    this.finish();
    this.onEnd?.();
  }

  protected override get balance(): Balance | undefined {
    return this._balance;
  }

  /** Its pictures are with those of its gun. */
  protected frames(state: 'fire' | 'explode'): Texture[] {
    return textures(`AtlasGun${this.type}`, `bullet${this.type}${state}`);
  }

  /** Gives the gun back, once. */
  protected finish(): void {
    const giveBack = this.onFinishEffectSkill;
    this.onFinishEffectSkill = undefined;
    giveBack?.();
  }

  /** If there are too many, a random selection is taken. */
  protected take(fish: readonly EntityFish[]): void {
    const now = performance.now();
    for (const one of fish) one.isMeShot = now;
    this.sendListFishHit(shuffleArray(fish.map(({ id }) => id)).slice(0, LARGEST_REPORT));
  }
}
