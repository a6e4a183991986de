import { swimSeconds } from '../../../src/rules/fish/fishTables.ts';
import { Track } from '../../../src/rules/fish/paths.ts';
import type { PathPlace, PathPoint } from '../../../src/rules/fish/paths.ts';
import type { Random } from '../../Random.ts';
import { oddsOf } from './bosses/odds.ts';
import { catchRules } from './config/catches.ts';
import { fishRoomConfig } from './config/room.ts';
import { restOf } from './scenes/paths.ts';
import type { ThreePoints } from './scenes/paths.ts';

/** The position at which the app shows a fish, by its age in seconds; undefined while it is off screen. */
type Way = (seconds: number) => PathPlace | undefined;

export interface SeaFish {
  id: number;
  type: number;
  way: Way;
  bornAt: number;
  /** Until then it stands still. */
  restsUntil: number;
  /** Only fish that swim by themselves have one. */
  path?: ThreePoints;
  /** Strikes others when it is caught. */
  isRed?: boolean;
}

interface SeenFish {
  fish: SeaFish;
  place: PathPlace;
}

const { ListFishIDStun, ListFishIDFrozen, TimeDropFrozenFish } = catchRules;
/** Frozen and slowed fish swim longer than their path takes. */
const LIFE = 180_000;

/** The fish of a table that can still be caught. */
export class Sea {
  private readonly fish = new Map<number, SeaFish>();
  private lastId = 0;

  constructor(private readonly random: Random) {}

  add(type: number, way: Way): SeaFish {
    const fish = { id: ++this.lastId, type, way, bornAt: Date.now(), restsUntil: 0 };
    this.fish.set(fish.id, fish);
    return fish;
  }

  get(id: number): SeaFish | undefined {
    return this.fish.get(id);
  }

  /** Where the players see it now. */
  placeOf(id?: number): PathPlace | undefined {
    const fish = id === undefined ? undefined : this.fish.get(id);
    return fish?.way(ageOf(fish));
  }

  remove(id: number): void {
    const type = this.fish.get(id)?.type ?? -1;
    this.fish.delete(id);
    if (ListFishIDStun.includes(type)) this.hold(fishRoomConfig.TimeStunFish);
    if (ListFishIDFrozen.includes(type)) this.freeze();
  }

  /** What the kill pays for a shot of this power; nothing when the fish gets away. */
  hit(fish: SeaFish, power: number, isSure = false): number | undefined {
    const { chance, multiple } = oddsOf(fish.type);
    if (!isSure && !this.random.chance(chance)) return undefined;
    this.remove(fish.id);
    return power * multiple;
  }

  /** The visible fish, with their positions at that time. */
  visible(secondsAhead = 0): SeenFish[] {
    return [...this.fish.values()].flatMap((fish) => {
      const place = fish.way(ageOf(fish) + secondsAhead);
      return place && place.x > 60 && place.x < 1220 && place.y > 60 && place.y < 660 ? [{ fish, place }] : [];
    });
  }

  pickVisible(secondsAhead = 0): SeenFish | undefined {
    const seen = this.visible(secondsAhead);
    return seen.length ? this.random.pick(seen) : undefined;
  }

  /** For a player who joins now: the fish that still have much of their path ahead. */
  underWay(): (SeaFish & { path: ThreePoints })[] {
    return [...this.fish.values()].flatMap((fish) => {
      if (!fish.path || fish.isRed) return [];
      const swum = ageOf(fish) / secondsFor(fish.type, fish.path);
      return swum < 0.8 ? [{ ...fish, path: restOf(fish.path, swum) }] : [];
    });
  }

  /** The apps let ice fall, and then the cold lasts its time. */
  freeze(): void {
    this.hold(TimeDropFrozenFish + fishRoomConfig.TimeFrozenFish);
  }

  forgetOld(oldest = Date.now() - LIFE): void {
    for (const { id, bornAt } of this.fish.values()) if (bornAt < oldest) this.fish.delete(id);
  }

  /** Some catches stun or freeze all others, as the apps show by themselves. */
  private hold(seconds: number): void {
    const until = Date.now() + seconds * 1000;
    for (const fish of this.fish.values()) {
      if (!fish.path || fish.restsUntil >= until) continue;
      fish.bornAt += until - Math.max(Date.now(), fish.restsUntil);
      fish.restsUntil = until;
    }
  }
}

/** Seconds that it has swum. */
const ageOf = ({ bornAt, restsUntil }: SeaFish): number => (Math.max(Date.now(), restsUntil) - bornAt) / 1000;

const secondsFor = (type: number, path: readonly PathPoint[]): number =>
  swimSeconds(path, type, fishRoomConfig.TimeFishMove);

export function alongPath(type: number, path: readonly PathPoint[]): Way {
  const seconds = secondsFor(type, path);
  const track = new Track().through(path);
  return (passed) => {
    if (passed > seconds) return undefined;
    const place = { x: 0, y: 0, rotation: 0 };
    track.at(passed / seconds, place);
    return place;
  };
}
