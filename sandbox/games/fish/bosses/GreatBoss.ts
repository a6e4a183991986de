import { BossReplies } from '../../../../src/net/protocol/fish/bossReplies.ts';
import { isBossGun } from '../../../../src/rules/fish/BanCaConstants.ts';
import { LUCKY_GOD, SANTA_CLAUS } from '../../../../src/rules/fish/fishTypes.ts';
import type { PathPlace } from '../../../../src/rules/fish/paths.ts';
import { gunsOf } from '../arsenal/GunRack.ts';
import type { FishPlayer, Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import { GREAT_BOSS_ODDS } from './odds.ts';
import { stayOf } from './stays.ts';

/** Milliseconds in which the app shows how a boss leaves its gun, and the gun flies to the winner. */
const GUN_FLIGHTS: Record<number, number> = { 101: 8300, 103: 12_700, 104: 12_700 };
const HANDOVER = 3000;
/** Seconds until a wave follows its death. */
const WAVES: Record<number, number> = { 101: 9.3, 102: 2.6 };
/** How many times faster all fish swim off when it comes, and when it dies. */
const COMING: Record<number, number> = { 104: 10 };
const DEATH: Record<number, number> = { 101: 5 };
const MIDDLE: PathPlace = { x: 640, y: 330, rotation: 0 };

const bosses = new WeakMap<FishTable, GreatBoss>();
export const greatBossOf = (table: FishTable): GreatBoss | undefined => bosses.get(table);

/** A great boss, which each app moves by itself. The server decides only its kill. */
export class GreatBoss {
  readonly id: number;
  private _lastHit?: { by: FishPlayer; power: number };
  private _end?: NodeJS.Timeout;

  constructor(
    private readonly _table: FishTable,
    readonly type: number,
    private readonly _path = 0,
  ) {
    // The apps show one at a time.
    greatBossOf(_table)?.leave();
    _table.sea.hurry(COMING[type]);
    if (this.throwsFish) _table.sea.disguiseUnseen();
    // Others shoot at where it is most of the time.
    this.id = _table.sea.add(type, () => MIDDLE).id;
    bosses.set(_table, this);
    for (const player of _table.players) this.showTo(player);
  }

  /** Until the last app has let it go, a hit may beat it. */
  showTo(player: FishPlayer): void {
    const { type, id, _path: path } = this;
    this._table.admitBoss(type);
    player.tell(BossReplies.start, { type, id, path });
    clearTimeout(this._end);
    this._end = setTimeout(() => this.leave(), stayOf(type) * 1000).unref();
  }

  /** As presents. */
  get throwsFish(): boolean {
    return this.type === SANTA_CLAUS || this.type === LUCKY_GOD;
  }

  /** Simulated players can't beat it. */
  hit(by: Seated, power: number): void {
    const player = this._table.players.find((one) => one === by);
    if (!player) return;
    this._lastHit = { by: player, power };
    if (this._table.random.chance(GREAT_BOSS_ODDS.chance)) this.kill();
  }

  get wasHit(): boolean {
    return this._lastHit !== undefined;
  }

  /** For whoever hit it last. */
  kill(): void {
    const { _table: table, id, type } = this;
    if (bosses.get(table) !== this) return;
    this.leave();
    const by = table.players.find((player) => player === this._lastHit?.by) ?? table.players[0];
    if (!by) return;
    const won = (this._lastHit?.power ?? table.guns[0]!) * GREAT_BOSS_ODDS.multiple;
    by.pay(won);
    table.tellAll(BossReplies.die, { id, killer: by.id, killerName: by.name, won, money: by.coins }, undefined, type);
    table.sea.hurry(DEATH[type]);
    if (WAVES[type]) table.sea.awaitWave(WAVES[type]);
    if (isBossGun(type)) setTimeout(() => gunsOf(table, by).give(type), GUN_FLIGHTS[type] ?? HANDOVER).unref();
  }

  leave(): void {
    clearTimeout(this._end);
    this._table.sea.remove(this.id);
    if (bosses.get(this._table) === this) bosses.delete(this._table);
  }
}
