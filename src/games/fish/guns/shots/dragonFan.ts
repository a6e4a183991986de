import { fan } from '../../../../rules/fish/aim.ts';
import { shootsFree } from '../../seats/SeatState.ts';
import type { CompoGun } from '../CompoGun.ts';

/** Pixels a second. */
const SPEED = 450;

/** Fires so many bullets at once, and tells the server of my own with one message that costs one shot. */
export function _gunSkill107Fire(gun: CompoGun, angle: number, count: number, lockFishID = 0): void {
  const { seat, power, type } = gun;
  const { room } = seat;
  const bulletIds = fan(count, angle).map((heading) => {
    const bullet = gun.takeBullet(lockFishID);
    bullet.skill = true;
    bullet.skillSkind = type;
    bullet.stake = 0;
    bullet.fireStraight(gun.fireX, gun.fireY, heading, SPEED);
    return bullet.id;
  });
  if (!seat.isMe) return;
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
