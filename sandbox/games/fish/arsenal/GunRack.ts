import { SkillReplies } from '../../../../src/net/protocol/fish/skillReplies.ts';
import { BanCaConstants, isBossGun } from '../../../../src/rules/fish/BanCaConstants.ts';
import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

const { DRAGON } = BanCaConstants.BOSS;
const BULLETS = 50;
/** Plain shots until the next special one. */
const LOAD = 10;
const VOLLEYS = 5;

interface RackedGun {
  type: number;
  bulletLeft: number;
  /** Plain shots that it still needs. */
  toLoad: number;
}

/** The boss guns of a player. */
export class GunRack {
  private readonly guns: RackedGun[] = [];
  private volleys = 0;

  constructor(
    private readonly table: FishTable,
    private readonly player: FishPlayer,
  ) {}

  /** The newest gun comes last, and with it into the player's hand. */
  give(type: number): void {
    this.drop(type);
    this.guns.push({ type, bulletLeft: BULLETS, toLoad: 0 });
    const guns = this.guns.map((gun, id) => ({ id, type: gun.type, moreInfo: '' }));
    // After a boss kill the app treats the first message only as the hand-over of the gun.
    this.tell();
    this.player.tell(SkillReplies.specialGuns, { userId: this.player.id, guns });
    this.tell();
    if (type !== DRAGON) return;
    this.volleys = VOLLEYS;
    const news = { userId: this.player.id, count: 0, target: 0, currentLevel: 1, isAvailable: 1 };
    this.player.tell(SkillReplies.dragonGun, { ...news, limitTimeUse: VOLLEYS, limitBullet: 5 });
  }

  takeAll(): void {
    this.guns.length = 0;
    this.tell();
  }

  /** Every shot of a gun uses it up, and brings its special shot nearer. */
  onShot(type: number, isSpecial = false): void {
    const gun = this.guns.find((one) => one.type === type);
    if (!gun || !isBossGun(type)) return;
    if (isSpecial) gun.toLoad = LOAD;
    else if (gun.toLoad > 0) gun.toLoad--;
    if (--gun.bulletLeft <= 0) this.drop(type);
    if (isSpecial || gun.toLoad === 0 || gun.bulletLeft <= 0) this.tell();
  }

  /** False when the dragon has no fire left. The gun goes with its last volley. */
  useVolley(): boolean {
    if (this.volleys <= 0) return false;
    if (--this.volleys === 0) {
      this.drop(DRAGON);
      this.tell();
    }
    return true;
  }

  get volleysLeft(): number {
    return this.volleys;
  }

  tell(): void {
    const guns = this.guns.map(({ type, bulletLeft, toLoad }, id) => {
      return { id, type, isAvailable: toLoad > 0 ? 0 : 1, bulletLeft, timeLeft: 0 };
    });
    this.table.tellAll(SkillReplies.gunState, { userId: this.player.id, guns });
  }

  private drop(type: number): void {
    const index = this.guns.findIndex((gun) => gun.type === type);
    if (index >= 0) this.guns.splice(index, 1);
  }
}

const racks = new WeakMap<FishPlayer, GunRack>();

export function gunsOf(table: FishTable, player: FishPlayer): GunRack {
  const rack = racks.get(player) ?? new GunRack(table, player);
  racks.set(player, rack);
  return rack;
}
