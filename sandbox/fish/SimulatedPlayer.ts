import { headingTo } from '../../src/rules/fish/flight.ts';
import { SEAT_PLACES } from '../../src/rules/fish/seats.ts';
import type { Seated } from './FishPlayer.ts';
import type { FishTable } from './FishTable.ts';
import { GIFT_BOX, openGiftBox } from './giftBox.ts';

/** Milliseconds from the gun to a fish. */
const FLIGHT = 500;

/** A player that the server itself makes up, so that nobody fishes alone. */
export class SimulatedPlayer implements Seated {
  coins: number;
  readonly level: number;
  private gun: number;
  private bulletId = 0;
  private restsUntil = 0;

  constructor(
    private readonly table: FishTable,
    readonly id: number,
    readonly name: string,
    readonly seat: number,
  ) {
    const { random } = table;
    this.coins = random.between(20_000, 400_000);
    this.level = random.between(1, 30);
    this.gun = random.between(0, table.guns.length - 1);
  }

  pay(coins: number): void {
    this.coins += coins;
  }

  /** While he shows something special, he fires nothing else. */
  rest(milliseconds: number): void {
    this.restsUntil = Date.now() + milliseconds;
  }

  /** Called several times a second. */
  play(): void {
    if (Date.now() < this.restsUntil) return;
    const { random, guns } = this.table;
    if (random.chance(0.01)) this.gun = random.between(0, guns.length - 1);
    if (random.chance(0.45)) return;
    const target = this.table.sea.pickVisible(FLIGHT / 1000);
    const power = guns[this.gun]!;
    const { match } = this.table;
    if (!target || !(match ? match.shoot(this, power) : this.coins >= power)) return;
    const from = SEAT_PLACES[this.seat]!;
    if (!match) this.coins -= power;
    this.table.showShot(this, {
      gunType: this.gun,
      bulletId: this.bulletId++,
      angle: headingTo(from.x, from.y, target.place.x, target.place.y),
      power,
      lockedFish: random.chance(0.1) ? target.fish.id : 0,
      money: match?.scoreOf(this) ?? this.coins,
    });
    setTimeout(() => this.hit(target.fish.id, power), FLIGHT).unref();
  }

  private hit(fishId: number, power: number): void {
    // Somebody else may sit here by now.
    if (!this.table.simulated.includes(this)) return;
    const fish = this.table.sea.get(fishId);
    const won = fish && this.table.sea.hit(fish, power);
    if (won === undefined) return;
    if (fish?.type === GIFT_BOX) {
      openGiftBox(this.table, this, fishId, won);
      return;
    }
    if (!this.table.match) this.pay(won);
    this.table.showCatch(this, fishId, won);
  }
}
