import { shuffleArray } from '../../../core/utilities/lists.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { GIFT_BOX } from '../../../rules/fish/fishTypes.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { Bullet } from './Bullet.ts';
import { canBeTaken, fishUnder } from './fishUnder.ts';
import { mostFishOf } from './shots/BossShot.ts';

const { POSEIDON } = BanCaConstants.BOSS;
const BOMB_FISH = 23;

/** My special bullet has met a fish. The beam of one gun jumps over to others. */
export function reportSpecialHit(bullet: Bullet, fish: EntityFish): void {
  if (bullet.skillSkind !== POSEIDON) {
    bullet.sendListFishHit([fish.id]);
    return;
  }
  const taken = fish.type === GIFT_BOX ? [] : struckBy(fish);
  fish.room.displayController.skills.bossGuns.playEffectLightningFish(taken);
  bullet.sendListFishHit(taken.map(({ id }) => id));
}

function struckBy(fish: EntityFish): EntityFish[] {
  const isTaken = canBeTaken(fish) && fish.type !== BOMB_FISH && !fish.isNote;
  const others = fishUnder(fish.room, undefined, (one) => one !== fish && one.visible && !one.isNote);
  return [...(isTaken ? [fish] : []), ...shuffleArray(others).slice(0, mostFishOf(POSEIDON))];
}
