import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import { canBeTaken } from '../guns/fishUnder.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';

const { LIGHTNING_CHAIN } = BanCaConstants.SKILL_KIND;
const PAUSE = 2;
/** The chain begins with a small fish. */
const SMALL = 6;
const MULTIPLE = 1000;

/** While my lightning chain lasts, it reaches for another fish every two seconds. The server says what it gets. */
export function startChainHunt(seat: CompoBaseStation, seconds: number, owner: object): void {
  const { room, basePosition } = seat;
  const { gameBoard, requestController } = room;
  const bulletId = gameBoard.getNextBulletID();
  const taken = new Set<number>();
  const takes = (fish: EntityFish): boolean =>
    fish.hasInView &&
    !fish.isRedFish &&
    !fish.hasItem &&
    !taken.has(fish.id) &&
    (taken.size ? canBeTaken(fish) : fish.type < SMALL);
  const randomFish = (): void => {
    const fish = gameBoard.listFish.find(takes);
    if (!fish) return;
    taken.add(fish.id);
    requestController.skillCatchFish(basePosition, [fish.id], LIGHTNING_CHAIN, bulletId, 0);
  };

  const shot = { seat: basePosition, bulletId, skillKind: LIGHTNING_CHAIN, bulletMultiple: MULTIPLE };
  requestController.userUseSkill({ ...shot, angle: 0, x: 0, y: 0 });
  randomFish();
  for (let at = PAUSE; at <= seconds; at += PAUSE) room.after(at, randomFish, owner);
}
