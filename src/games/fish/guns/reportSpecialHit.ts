import { shuffleArray } from '../../../core/utilities/lists.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { BOMB, GIFT_BOX } from '../../../rules/fish/fishTypes.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { Bullet } from './Bullet.ts';
import { canBeTaken, fishUnder } from './fishUnder.ts';
import { mostFishOf } from './shots/BossShot.ts';

const { POSEIDON, CERBERUS } = BanCaConstants.BOSS;
/** Seconds that the blade has for its way before its fish are reported. */
const BLADE_SECONDS = 2;

/** My special bullet has met a fish. Beams and blades go on to others. */
export function reportSpecialHit(bullet: Bullet, fish: EntityFish): void {
  if (bullet.skillSkind === CERBERUS) return throwBlade(bullet, struckBy(fish, CERBERUS));
  if (bullet.skillSkind !== POSEIDON) return bullet.sendListFishHit([fish.id]);
  const taken = fish.type === GIFT_BOX ? [] : struckBy(fish, POSEIDON);
  fish.room.displayController.skills.bossGuns.playEffectLightningFish(taken);
  bullet.sendListFishHit(taken.map(({ id }) => id));
}

/** The bullet is back in the pool by the time of the report. */
function throwBlade({ room, basePosition, id, power, stake }: Bullet, taken: readonly EntityFish[]): void {
  const fishIds = taken.map((fish) => fish.id);
  room.displayController.skills.bossGuns.playEffectBulletCeberus(taken);
  room.after(BLADE_SECONDS, () => {
    room.seats.myBaseStation?.balance.report(stake, fishIds);
    room.requestController.skillCatchFish(basePosition, fishIds, CERBERUS, id, power);
  });
}

function struckBy(fish: EntityFish, gun: number): EntityFish[] {
  const isTaken = canBeTaken(fish) && fish.type !== BOMB && !fish.isNote;
  const others = fishUnder(fish.room, undefined, (one) => one !== fish && one.visible && !one.isNote);
  return [...(isTaken ? [fish] : []), ...shuffleArray(others).slice(0, mostFishOf(gun))];
}
