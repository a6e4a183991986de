import { SkillReplies } from '../../../src/net/protocol/fish/skillReplies.ts';
import { BanCaConstants, isBossGun } from '../../../src/rules/fish/BanCaConstants.ts';
import { headingTo } from '../../../src/rules/fish/flight.ts';
import { SEAT_PLACES } from '../../../src/rules/fish/seats.ts';
import { landBossShot } from './arsenal/bossShots.ts';
import { blast, isExplosive, victimsOf } from './blasts.ts';
import type { Seated } from './FishPlayer.ts';
import type { FishTable } from './FishTable.ts';
import { hitFish } from './hits.ts';

/** Milliseconds from the gun to a fish. */
const FLIGHT = 500;
const { MEDUSA, CENTAUR, POSEIDON, MERMAID, CERBERUS } = BanCaConstants.BOSS;
const BOSS_GUNS = [MEDUSA, CENTAUR, POSEIDON, MERMAID, CERBERUS];
/** How likely a shot is one of theirs. */
const SPECIAL = 0.003;
/** The shots of boss guns take longer, most of all the blade, which crosses the sea. */
const BOSS_FLIGHT = 800;
const BLADE_FLIGHT = 1300;
const FISH_OF_BOSS_GUN = 5;
/** Until a player's app has told what a bomb takes along. */
const REPORT = 100;
/** In which nothing else is fired after a special shot. */
const SHOW = 3500;

/** A simulated player on the server, which fills an empty seat. */
export class SimulatedPlayer implements Seated {
  coins: number;
  readonly level: number;
  /** Paid when they are fired. */
  readonly staked = 0;
  readonly factor = 1;
  private _gun: number;
  private _bulletId = 0;
  private _restsUntil = 0;

  constructor(
    private readonly _table: FishTable,
    readonly id: number,
    readonly name: string,
    readonly seat: number,
  ) {
    const { random } = _table;
    this.coins = random.between(20_000, 400_000);
    this.level = random.between(1, 10);
    this._gun = random.between(0, _table.guns.length - 1);
  }

  pay(coins: number): void {
    this.coins += coins;
  }

  /** With a skill, or with a boss gun, at a fish or at the middle of the sea. */
  shootSpecial(skillKind: number): void {
    const { _table: table, seat } = this;
    this._restsUntil = Date.now() + SHOW;
    const from = SEAT_PLACES[seat]!;
    const { x, y } = table.sea.pickVisible(FLIGHT / 1000)?.place ?? { x: 640, y: 360 };
    const angle = headingTo(from.x, from.y, x, y);
    const bulletId = this._bulletId++;
    table.tellAll(SkillReplies.userUseSkill, { seat, bulletId, skillKind, angle, x, y, bulletMultiple: 0 });
    if (!isBossGun(skillKind)) return;
    const land = (): void => {
      if (!this._isThere) return;
      const shot = { kind: skillKind, bulletId, fishIds: this._fishAlong(angle) };
      landBossShot(table, this, shot, (id) => this._hit(id, table.guns[this._gun]!));
    };
    setTimeout(land, skillKind === CERBERUS ? BLADE_FLIGHT : BOSS_FLIGHT).unref();
  }

  /** Called several times a second. */
  play(): void {
    if (Date.now() < this._restsUntil) return;
    const { random, guns, match } = this._table;
    if (random.chance(0.01)) this._gun = random.between(0, guns.length - 1);
    if (random.chance(SPECIAL) && !match) this.shootSpecial(random.pick(BOSS_GUNS));
    else if (random.chance(0.55)) this._shoot();
  }

  private _shoot(): void {
    const { random, guns, match, sea } = this._table;
    const target = sea.pickVisible(FLIGHT / 1000);
    // In a match all have the same gun.
    const gunType = match ? 0 : this._gun;
    const power = guns[gunType]!;
    if (!target || !this._charge(power)) return;
    const from = SEAT_PLACES[this.seat]!;
    this._table.showShot(this, {
      gunType,
      bulletId: this._bulletId++,
      angle: headingTo(from.x, from.y, target.place.x, target.place.y),
      power,
      lockedFish: random.chance(0.1) ? target.fish.id : 0,
    });
    setTimeout(() => this._hit(target.fish.id, power), FLIGHT).unref();
  }

  /** In a match it is paid in points. False when the balance is too low. */
  private _charge(power: number): boolean {
    const { match } = this._table;
    if (match) return match.shoot(this, power);
    if (this.coins < power) return false;
    this.coins -= power;
    return true;
  }

  /** Somebody else may sit here by now. */
  private get _isThere(): boolean {
    return this._table.simulated.includes(this);
  }

  /** Those next to the line of a shot, in the order in which it passes them. */
  private _fishAlong(angle: number): number[] {
    const from = SEAT_PLACES[this.seat]!;
    const [dx, dy] = [Math.sin(angle), -Math.cos(angle)];
    return this._table.sea
      .visible()
      .map(({ fish, place }) => {
        const [x, y] = [place.x - from.x, place.y - from.y];
        return { id: fish.id, ahead: x * dx + y * dy, aside: Math.abs(x * dy - y * dx) };
      })
      .toSorted((a, b) => a.aside - b.aside)
      .slice(0, FISH_OF_BOSS_GUN)
      .toSorted((a, b) => a.ahead - b.ahead)
      .map(({ id }) => id);
  }

  private _hit(fishId: number, power: number): void {
    const { _table: table } = this;
    // A match takes no shots from before, and none after its end.
    if (!this._isThere || table.match?.isPlaying === false || !table.sea.placeOf(fishId)) return;
    const fish = table.sea.get(fishId);
    const victims = fish && isExplosive(fish) ? victimsOf(table, fish) : undefined;
    if (hitFish(table, this, fishId, power) === undefined || !victims) return;
    setTimeout(() => blast(table, this, fishId, victims), REPORT).unref();
  }
}
