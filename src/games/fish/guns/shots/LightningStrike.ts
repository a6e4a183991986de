import type { EntityFish } from '../../fish/EntityFish.ts';
import { canBeTaken } from '../fishUnder.ts';
import type { CompoGun } from '../CompoGun.ts';
import { LightningArc } from './LightningArc.ts';
import { BossShot } from './BossShot.ts';

const REACH = 900;
/** How far from the aim a fish may be. */
const WIDTH = 60;
const SECONDS = 0.3;
/** The length of an arc that meets no fish. */
const FLASH = 400;

/** A short arc from the gun to one fish. */
export class LightningStrike extends BossShot {
  private readonly _arc = new LightningArc();
  private _target?: EntityFish;

  aimAt(fish: EntityFish): void {
    this._target = fish;
  }

  override run(): void {
    this.room.layerEffect.addChild(this._arc);
    this._arc.position.copyFrom(this.position);
    this._follow();
    // The shot must be sent to the server first.
    this.room.after(SECONDS / 2, () => this.sendListFishHit(this._target ? [this._target.id] : []), this);
    this.room.after(SECONDS, () => this.dispose(), this);
  }

  override step(elapsed: number): void {
    this._arc.step(elapsed);
    this._follow();
  }

  override dispose(): void {
    if (!this._arc.destroyed) this._arc.destroy({ children: true });
    super.dispose();
  }

  private _follow(): void {
    if (this._target?.isOnStage) this._arc.strike(this._target.stageX, this._target.stageY);
  }
}

/** Into empty water, so that a press is seen. It catches nothing and costs nothing. */
export function flash({ fireX, fireY, seat: { room } }: CompoGun, heading: number): void {
  const arc = room.layerEffect.addChild(new LightningArc());
  arc.position.set(fireX, fireY);
  arc.strike(fireX + Math.sin(heading) * FLASH, fireY - Math.cos(heading) * FLASH);
  room.after(SECONDS, () => arc.destroy({ children: true }), arc);
}

/** The first fish on the way of the aim. */
export function fishAhead({ fireX, fireY, seat }: CompoGun, heading: number): EntityFish | undefined {
  let found: EntityFish | undefined;
  let nearest = REACH;
  for (const fish of seat.room.gameBoard.listFish) {
    if (!fish.visible || !canBeTaken(fish)) continue;
    const [dx, dy] = [fish.stageX - fireX, fish.stageY - fireY];
    const ahead = dx * Math.sin(heading) - dy * Math.cos(heading);
    const aside = Math.abs(dx * Math.cos(heading) + dy * Math.sin(heading));
    if (ahead < 0 || ahead > nearest || aside > WIDTH) continue;
    nearest = ahead;
    found = fish;
  }
  return found;
}
