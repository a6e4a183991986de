import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { headingTo } from '../../../rules/fish/flight.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import { Bullet } from '../guns/Bullet.ts';
import { roomGuns } from '../guns/gunSettings.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';

const { randRange } = NumberUtils;

const FIRST_SHOT = 2;
const TIME_FIRE = 0.2;
/** Types from here on are left to the real players. */
const TOO_LARGE = 30;
const STRONGEST_GUN = 4;

/** A simulated player: fires some shots at one fish, rests, and picks another. */
export class BotBaseStation {
  private _target?: EntityFish;
  private _shots = 0;
  private _patience = randRange(10, 25);

  constructor(
    readonly seat: CompoBaseStation,
    private readonly _onBroke: (bot: BotBaseStation) => void,
  ) {
    this._takeAnyGun();
    seat.room.after(FIRST_SHOT, this._play, seat);
  }

  private readonly _play = (): void => {
    const { seat } = this;
    if (this._target && !isThere(this._target)) {
      this._target = undefined;
      this._shots = 0;
      if (Math.random() < 0.5) {
        seat.room.after(rest(), this._play, seat);
        return;
      }
    }
    this._target ??= this._chooseFish();
    if (seat.coin < seat.compoGun.power) {
      this._onBroke(this);
      return;
    }
    if (this._target) this._shootAt(this._target);
    seat.room.after(TIME_FIRE, this._play, seat);
  };

  private _shootAt(fish: EntityFish): void {
    const { seat } = this;
    const { x, y } = seat.position;
    const shot = seat.fireAtAngle(headingTo(x, y, fish.stageX, fish.stageY));
    if (shot instanceof Bullet) shot.isBotFire = true;
    seat.earn(-seat.compoGun.power);
    this._shots++;
    if (this._shots <= this._patience) return;
    this._shots = 0;
    this._patience = randRange(30, 50);
    this._target = undefined;
    if (Math.random() < 0.1) this._takeAnyGun();
  }

  private _takeAnyGun(): void {
    const guns = roomGuns().filter(({ id }) => id <= STRONGEST_GUN);
    this.seat.changeGun(guns[randRange(0, guns.length - 1)]?.id ?? 0);
  }

  /** The newest visible fish in front of its gun. */
  private _chooseFish(): EntityFish | undefined {
    const { room, position, isAtTop } = this.seat;
    const isInFront = ({ stageY }: EntityFish): boolean => (isAtTop ? stageY > position.y : stageY < position.y);
    return room.gameBoard.listFish.findLast((fish) => fish.type < TOO_LARGE && isThere(fish) && isInFront(fish));
  }
}

const isThere = (fish: EntityFish): boolean => fish.isOnStage && fish.hasInView && !fish.hasDie;

/** Mostly a short pause, occasionally a long one. */
function rest(): number {
  const mood = Math.random();
  if (mood > 0.9) return randRange(6, 8);
  if (mood > 0.75) return randRange(4, 6);
  return mood > 0.5 ? randRange(1, 3) : Math.random();
}
