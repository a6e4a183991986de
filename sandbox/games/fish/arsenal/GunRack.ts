import { SkillReplies } from '../../../../src/net/protocol/fish/skillReplies.ts';
import { BanCaConstants, isBossGun } from '../../../../src/rules/fish/BanCaConstants.ts';
import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

const { DRAGON } = BanCaConstants.BOSS;
const BULLETS = 50;
/** Plain shots until the next special one. */
const LOAD = 10;
const VOLLEYS = 5;
const NOTE = 'fish guns';

interface RackedGun {
  type: number;
  bulletLeft: number;
  /** Plain shots that it still needs. */
  toLoad: number;
}

interface Rack {
  guns: RackedGun[];
  /** How often the dragon's gun still fires. */
  volleys: number;
}

/** The boss guns of a player, who keeps them from visit to visit. Nobody takes them along into a tournament. */
export class GunRack {
  private readonly rack: Rack;

  constructor(
    private readonly table: FishTable,
    private readonly player: FishPlayer,
  ) {
    const notes = table.isTournament ? {} : player.notes;
    this.rack = (notes[NOTE] ??= { guns: [], volleys: 0 }) as Rack;
  }

  /** What the player has from earlier visits. */
  greet(): void {
    if (this.table.isTournament) return;
    this.tell();
    if (this.rack.volleys) this.tellVolleys();
  }

  /** The newest gun comes last, and with it into the player's hand. */
  give(type: number): void {
    this.drop(type);
    this.rack.guns.push({ type, bulletLeft: BULLETS, toLoad: 0 });
    const guns = this.rack.guns.map((gun, id) => ({ id, type: gun.type, moreInfo: '' }));
    // After a boss kill the app treats the first message only as the hand-over of the gun.
    this.tell();
    this.player.tell(SkillReplies.specialGuns, { userId: this.player.id, guns });
    this.tell();
    if (type !== DRAGON) return;
    this.rack.volleys = VOLLEYS;
    this.tellVolleys();
  }

  takeAll(): void {
    this.rack.guns = [];
    this.tell();
  }

  /** Every shot of a gun uses it up, and brings its special shot nearer. */
  onShot(type: number, isSpecial = false): void {
    const gun = this.rack.guns.find((one) => one.type === type);
    if (!gun || !isBossGun(type)) return;
    if (isSpecial) gun.toLoad = LOAD;
    else if (gun.toLoad > 0) gun.toLoad--;
    if (--gun.bulletLeft <= 0) this.drop(type);
    if (isSpecial || gun.toLoad === 0 || gun.bulletLeft <= 0) this.tell();
  }

  /** False when the dragon has no fire left. The gun goes with its last volley. */
  useVolley(): boolean {
    if (this.rack.volleys <= 0) return false;
    if (--this.rack.volleys === 0) {
      this.drop(DRAGON);
      this.tell();
    }
    return true;
  }

  get volleysLeft(): number {
    return this.rack.volleys;
  }

  tell(): void {
    const guns = this.rack.guns.map(({ type, bulletLeft, toLoad }, id) => {
      return { id, type, isAvailable: toLoad > 0 ? 0 : 1, bulletLeft, timeLeft: 0 };
    });
    this.table.tellAll(SkillReplies.gunState, { userId: this.player.id, guns });
  }

  private tellVolleys(): void {
    const news = { userId: this.player.id, count: 0, target: 0, currentLevel: 1, isAvailable: 1 };
    this.player.tell(SkillReplies.dragonGun, { ...news, limitTimeUse: this.rack.volleys, limitBullet: 5 });
  }

  private drop(type: number): void {
    const index = this.rack.guns.findIndex((gun) => gun.type === type);
    if (index >= 0) this.rack.guns.splice(index, 1);
  }
}

const racks = new WeakMap<FishPlayer, GunRack>();

export function gunsOf(table: FishTable, player: FishPlayer): GunRack {
  const rack = racks.get(player) ?? new GunRack(table, player);
  racks.set(player, rack);
  return rack;
}
