import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { DANCING_BOSS, isBoss } from '../../../rules/fish/fishTypes.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { Bullet } from '../guns/Bullet.ts';
import { reportSpecialHit } from '../guns/reportSpecialHit.ts';
import type { BanCa } from './BanCa.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Colours in which fish flash when they are hit, by type. */
    ListFishIDHitBullet?: Record<number, number>;
    FishHitBulletDefault?: number;
  }
}

/** Shows a bullet's hit on a fish. The server decides whether it kills. */
export class Hits {
  constructor(private readonly _room: BanCa) {}

  onCollision(bullet: Bullet, fish: EntityFish): void {
    // A spent bullet may be back in the pool, and has forgotten what it was.
    const { isBotFire } = bullet;
    if (bullet.isMe) this._report(bullet, fish);
    this.spend(bullet, fish);
    if (isBotFire) this._room.displayController.bots.botHitFish(fish, bullet);
  }

  /** A hit of another player that the server tells of. */
  onHitFish(bulletID: number, fishID: number, position: number): void {
    const { gameBoard, mySeat } = this._room;
    const bullet = position === mySeat ? undefined : gameBoard.getBulletByIDAndPosition(bulletID, position);
    if (!bullet) return;
    const fish = gameBoard.getFishByID(fishID);
    if (fish) this.spend(bullet, fish);
    else bullet.hasHitFish = true;
  }

  /** The bullet bursts, and the fish shows that it was hit. */
  spend(bullet: Bullet, fish: EntityFish): void {
    this._room.gameBoard.removeBullet(bullet);
    bullet.explode();
    if (isBoss(fish.type)) this.showEffectBossBloodLose(bullet.power);
    fish.onHitBullet(PreLoaderConfig.ListFishIDHitBullet?.[fish.type] ?? PreLoaderConfig.FishHitBulletDefault);
  }

  showEffectBossBloodLose(power: number): void {
    const { gameBoard, displayController } = this._room;
    const boss = gameBoard.currentBoss;
    // The dancing one shines too brightly for a number on it.
    const above = boss?.type === DANCING_BOSS ? 100 : 0;
    if (boss) displayController.poolManger.getLossText().show(power, boss.stageX, boss.stageY - above);
  }

  private _report(bullet: Bullet, fish: EntityFish): void {
    const { requestController, seats, gameBoard } = this._room;
    fish.isMeShot = performance.now();
    if (bullet.skill) return reportSpecialHit(bullet, fish);
    // Any other carrier is hit itself.
    const hitsPassenger = fish.isBossMap || (gameBoard.boss33Dance && fish === gameBoard.currentBoss);
    const carried = hitsPassenger ? this._room.displayController.bossProcess.carried.pick(fish) : undefined;
    seats.myBaseStation?.balance.report(bullet.stake, [fish.id, carried?.id ?? fish.id]);
    if (fish.isBossMap && !(carried && gameBoard.boss33Dance)) {
      requestController.catchBossMap(carried?.id ?? 0, fish.id, bullet.id, bullet.power);
    } else if (gameBoard.inFishArea) {
      requestController.catchFishInFishArea(bullet.basePosition, fish.id, bullet.type, bullet.id, bullet.power);
    } else {
      requestController.catchFish(bullet.basePosition, (carried ?? fish).id, bullet.type, bullet.id, bullet.power);
    }
  }
}
