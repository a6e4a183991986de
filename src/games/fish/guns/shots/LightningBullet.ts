import type { EntityFish } from '../../fish/EntityFish.ts';
import { LightningArc } from './LightningArc.ts';
import { SkillShot } from './SkillShot.ts';

/** Milliseconds between two catches. */
const CATCH_EVERY = 200;
/** How far the arc of another player is seen to reach. */
const REACH = 600;
/** The arc begins so far inside the barrel. */
const INSET = 25;

/** An arc that holds on to one fish after the other, for as long as its gun is on the seat. */
export class LightningBullet extends SkillShot {
  private readonly _arc = new LightningArc();
  private _sinceCatch = 0;

  override run(): void {
    this.room.layerEffect.addChild(this._arc);
    if (this.isMe) this.room.displayController.lockChoice.onWaitingFireLightning();
  }

  override step(elapsed: number): void {
    this._arc.step(elapsed);
    if (this.isMe) this._moveFollowFish(this.room.gameBoard.fishLightning, elapsed);
    else this._followGun();
  }

  override dispose(): void {
    if (this.destroyed) return;
    if (this.isMe) this.room.displayController.lockChoice.endLightningChoice();
    this._arc.destroy({ children: true });
    super.dispose();
  }

  private _moveFollowFish(fish: EntityFish | undefined, elapsed: number): void {
    const { gameBoard } = this.room;
    const { compoGun } = this.seat;
    const isThere = fish !== undefined && fish.hasInView && !fish.hadDead;
    gameBoard.waitLightning = !isThere;
    if (!isThere) {
      gameBoard.fishLightning = undefined;
      this._arc.hide();
      compoGun.changeLightningIdle();
      return;
    }
    compoGun.changeLightningFire();
    compoGun.aimAt(fish.stageX, fish.stageY);
    this._strike(fish.stageX, fish.stageY);
    this._sinceCatch += elapsed;
    if (this._sinceCatch < CATCH_EVERY) return;
    this._sinceCatch %= CATCH_EVERY;
    this.sendListFishHit([fish.id]);
  }

  private _followGun(): void {
    const { compoGun } = this.seat;
    const { rotation } = compoGun.movie;
    this._strike(compoGun.fireX + Math.sin(rotation) * REACH, compoGun.fireY - Math.cos(rotation) * REACH);
  }

  private _strike(x: number, y: number): void {
    const { fireX, fireY, movie } = this.seat.compoGun;
    this._arc.position.set(fireX - Math.sin(movie.rotation) * INSET, fireY + Math.cos(movie.rotation) * INSET);
    this._arc.strike(x, y);
  }
}
