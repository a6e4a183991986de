import { fan } from '../../../../rules/fish/aim.ts';
import { shootsFree } from '../../seats/SeatState.ts';
import type { CompoGun } from '../CompoGun.ts';

/** The way of a bullet: the gun's distance from the stage's origin and so many pixels more. */
const FLIGHT = { seconds: 4, beyond: 1280 };

/** Fires a fan of bullets. The player's own fan is reported in one message and costs one shot. */
export function fireDragonFan(gun: CompoGun, angle: number, count: number, lockFishID = 0): void {
  const { seat, power, type } = gun;
  const { room } = seat;
  if (!seat.isMe) gun.playFire(angle);
  const speed = Math.round(Math.hypot(gun.fireX, gun.fireY) + FLIGHT.beyond) / FLIGHT.seconds;
  const bulletIds = fan(count, angle).map((heading) => {
    const bullet = gun.takeBullet(lockFishID);
    bullet.skill = true;
    bullet.skillSkind = type;
    bullet.stake = 0;
    bullet.fireStraight(gun.fireX, gun.fireY, heading, speed);
    return bullet.id;
  });
  if (!seat.isMe) return;
  room.displayController.skills.bossGuns.dragonGunInfo.limitTimeUse--;
  room.soundController.playSoundDragonMultibleBullet();
  room.soundController.playSoundDragonGongShort();
  if (!shootsFree(seat.state)) seat.payAtOnce(power);
  const { basePosition } = seat;
  room.requestController.sendSpecialBulletFire({
    seat: basePosition,
    bulletType: type,
    angle,
    x: 0,
    y: 0,
    power,
    bulletIds,
  });
}
