import { pointRatio, dieRatio } from '../../src/rules/fish/odds.ts';
import { swimSeconds } from '../../src/rules/fish/fishTables.ts';
import { Track } from '../../src/rules/fish/paths.ts';
import type { PathPlace, PathPoint } from '../../src/rules/fish/paths.ts';
import type { Random } from '../Random.ts';
import { fishRoomConfig } from './config/room.ts';

export interface SeaFish {
  id: number;
  type: number;
  path: readonly PathPoint[];
  bornAt: number;
}

/** Frozen and slowed fish swim longer than their path takes. */
const LIFE = 180_000;

/** The fish of a table that can still be caught. */
export class Sea {
  private readonly fish = new Map<number, SeaFish>();
  private lastId = 0;

  constructor(private readonly random: Random) {}

  add(type: number, path: readonly PathPoint[]): SeaFish {
    const fish = { id: ++this.lastId, type, path, bornAt: Date.now() };
    this.fish.set(fish.id, fish);
    return fish;
  }

  get(id: number): SeaFish | undefined {
    return this.fish.get(id);
  }

  remove(id: number): void {
    this.fish.delete(id);
  }

  /** What the kill pays for a shot of this power; nothing when the fish gets away. */
  hit(fish: SeaFish, power: number): number | undefined {
    if (!this.random.chance(dieRatio(fish.type))) return undefined;
    this.remove(fish.id);
    return power * pointRatio(fish.type);
  }

  /** Any fish that the players see, and where it will be then. */
  pickVisible(secondsAhead = 0): { fish: SeaFish; place: PathPlace } | undefined {
    const seen = [...this.fish.values()].flatMap((fish) => {
      const place = placeOf(fish, secondsAhead);
      return place && place.x > 60 && place.x < 1220 && place.y > 60 && place.y < 660 ? [{ fish, place }] : [];
    });
    return seen.length ? this.random.pick(seen) : undefined;
  }

  forgetOld(): void {
    const oldest = Date.now() - LIFE;
    for (const { id, bornAt } of this.fish.values()) if (bornAt < oldest) this.fish.delete(id);
  }
}

/** Where the app will show it; nothing once it has swum off. */
function placeOf({ type, path, bornAt }: SeaFish, secondsAhead: number): PathPlace | undefined {
  const share = ((Date.now() - bornAt) / 1000 + secondsAhead) / swimSeconds(path, type, fishRoomConfig.TimeFishMove);
  if (share > 1) return undefined;
  const place = { x: 0, y: 0, rotation: 0 };
  new Track().through(path).at(share, place);
  return place;
}
