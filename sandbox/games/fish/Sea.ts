import { freezeDelay, swimSeconds } from '../../../src/rules/fish/fishTables.ts';
import { DANCING_BOSS, isBoss, isBossFish } from '../../../src/rules/fish/fishTypes.ts';
import { Track } from '../../../src/rules/fish/paths.ts';
import type { PathPlace, PathPoint } from '../../../src/rules/fish/paths.ts';
import type { Random } from '../../Random.ts';
import { stayOf } from './bosses/stays.ts';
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
  /** A boss makes it a note or a present, on a way that only the apps know. */
  isDisguised?: boolean;
}

interface SeenFish {
  fish: SeaFish;
  place: PathPlace;
}

const { ListFishIDStun, ListFishIDFrozen, TimeDropFrozenFish } = catchRules;
/** Frozen and slowed fish swim longer than their path takes. */
const LIFE = 180_000;
/** Small enough to be thrown as a present. */
export const isThrown = (type: number): boolean => type < 6;
/** Milliseconds that the apps may take to hear of a catch. */
const NEWS = 200;
/** Seconds in which a wave crosses the stage. */
export const WAVE = fishRoomConfig.TimeWaveMove * (1 + 1 / 3.5);

/** The fish of a table that can still be caught, as the apps show them. */
export class Sea {
  private readonly _fish = new Map<number, SeaFish>();
  private _lastId = 0;
  private _closedUntil = 0;

  constructor(private readonly _random: Random) {}

  add(type: number, way: Way): SeaFish {
    this._forgetOld();
    const fish = { id: ++this._lastId, type, way, bornAt: Date.now(), restsUntil: 0 };
    this._fish.set(fish.id, fish);
    if (isBossFish(type)) setTimeout(() => this.remove(fish.id), stayOf(type) * 1000).unref();
    // From its announcement on, all fish are its own.
    if (type === DANCING_BOSS) this._closedUntil = Infinity;
    return fish;
  }

  get(id: number): SeaFish | undefined {
    return this._fish.get(id);
  }

  /** Where the players see it now, if they do. */
  placeOf(id?: number): PathPlace | undefined {
    return this.visible().find(({ fish }) => fish.id === id)?.place;
  }

  remove(id: number): void {
    const type = this._fish.get(id)?.type ?? -1;
    this._fish.delete(id);
    if (type === DANCING_BOSS) this._endDance();
    if (ListFishIDStun.includes(type)) this._hold(fishRoomConfig.TimeStunFish);
    if (ListFishIDFrozen.includes(type)) this.freeze();
  }

  /** While the apps show no fish that come. */
  get isClosed(): boolean {
    return Date.now() < this._closedUntil;
  }

  close(seconds: number): void {
    this._closedUntil = Math.max(this._closedUntil, Math.floor(Date.now() + seconds * 1000));
  }

  /** The apps send a wave after some seconds. Only bosses and these fish stay, and none come before it has passed. */
  awaitWave(seconds: number, formation: readonly number[] = []): void {
    this.close(seconds + WAVE);
    const sweep = (): void => {
      for (const { id, type } of this._fish.values())
        if (!isBoss(type) && !formation.includes(id)) this._fish.delete(id);
    };
    // A catch from before must have reached the apps by then.
    setTimeout(sweep, Math.max(seconds * 1000 - NEWS, 0)).unref();
  }

  /** All fish swim off so many times faster. */
  hurry(factor = 1): void {
    for (const fish of this._fish.values()) {
      const { way } = fish;
      const age = ageOf(fish);
      fish.way = (seconds) => way(age + (seconds - age) * factor);
    }
  }

  /** The visible fish, with their positions at that time. */
  visible(secondsAhead = 0): SeenFish[] {
    return [...this._fish.values()].flatMap((fish) => {
      const place = fish.isDisguised ? undefined : fish.way(ageOf(fish) + secondsAhead);
      return place && place.x > 60 && place.x < 1220 && place.y > 60 && place.y < 660 ? [{ fish, place }] : [];
    });
  }

  pickVisible(secondsAhead = 0): SeenFish | undefined {
    const seen = this.visible(secondsAhead);
    return seen.length ? this._random.pick(seen) : undefined;
  }

  /** For a player who joins now: the fish that still have much of their path ahead, unless a wave is to take them. */
  underWay(): (SeaFish & { path: ThreePoints })[] {
    return [...this._fish.values()].flatMap((fish) => {
      if (!fish.path || fish.isRed || isBossFish(fish.type) || this.isClosed) return [];
      const swum = ageOf(fish) / secondsFor(fish.type, fish.path);
      return swum < 0.8 ? [{ ...fish, path: restOf(fish.path, swum) }] : [];
    });
  }

  /** Some bosses throw the small fish that nobody sees yet. */
  disguiseUnseen(): void {
    const seen = new Set(this.visible().map(({ fish }) => fish));
    for (const fish of this._fish.values()) fish.isDisguised ||= isThrown(fish.type) && !seen.has(fish);
  }

  /** The apps let ice fall, also on fish that come meanwhile, and then the cold lasts its time. */
  freeze(): void {
    for (let second = 0; second <= TimeDropFrozenFish; second++) {
      const left = TimeDropFrozenFish - second + fishRoomConfig.TimeFrozenFish;
      setTimeout(() => this._hold(left, freezeDelay), second * 1000).unref();
    }
  }

  /** The boss takes them along, and others may come. */
  private _endDance(): void {
    this._fish.clear();
    this._closedUntil = 0;
  }

  private _forgetOld(): void {
    const oldest = Date.now() - LIFE;
    for (const { id, bornAt } of this._fish.values()) if (bornAt < oldest) this._fish.delete(id);
  }

  /** Some catches stun or freeze all others, as the apps show by themselves. */
  private _hold(seconds: number, delayOf?: (id: number) => number): void {
    const until = Date.now() + seconds * 1000;
    for (const fish of this._fish.values()) {
      // Frozen fish can't be stunned.
      const isHeld = fish.restsUntil >= (delayOf ? until : Date.now());
      if (!fish.path || isBoss(fish.type) || isHeld) continue;
      // The apps may have let the ice fall just before it came.
      fish.isDisguised ||= Date.now() - fish.bornAt < NEWS;
      fish.bornAt += until - Math.max(Date.now() + (delayOf?.(fish.id) ?? 0) * 1000, fish.restsUntil);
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
