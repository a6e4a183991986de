import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import type { BanCa } from '../room/BanCa.ts';
import type { Balance } from '../seats/Balance.ts';

/** Anything that leaves a gun. */
export abstract class Shot extends BuiltCompo {
  id = -1;
  /** The seat that fired it; -1 when its player has left. */
  basePosition = -1;
  power = 0;
  /** Coins that the server has not yet charged for it. */
  stake = 0;
  /** A special shot: what it hits is reported in its own way. */
  skill = false;
  /** The kind of that special shot. */
  skillSkind = -1;
  fireAngle = 0;

  constructor(
    readonly room: BanCa,
    readonly type: number,
  ) {
    super();
    this.eventMode = 'none';
  }

  get isMe(): boolean {
    return this.basePosition >= 0 && this.basePosition === this.room.mySeat;
  }

  get lockFishID(): number {
    return 0;
  }

  /** What a special shot has caught. Its price is due with the first report. */
  sendListFishHit(fishIds: readonly number[]): void {
    this.balance?.report(this.stake, fishIds);
    this.stake = 0;
    this.room.requestController.skillCatchFish(this.basePosition, fishIds, this.skillSkind, this.id, this.power);
  }

  /** The balance that pays for it; undefined for other players' shots. */
  protected get balance(): Balance | undefined {
    return this.isMe ? this.room.seats.myBaseStation?.balance : undefined;
  }
}
