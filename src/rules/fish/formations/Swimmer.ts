import type { PathPlace, PathPoint } from '../paths.ts';

/** All fish of one type, in the server's order. */
export interface FishGroup {
  type: number;
  ids: readonly number[];
}

/** Writes the fish's position at a time, in seconds since it set off. */
export type Swim = (seconds: number, place: PathPlace) => void;

/** The path of one fish through the room. */
export interface Swimmer {
  id: number;
  type: number;
  /** Seconds after the formation's start; the fish is hidden until then. */
  start: number;
  /** How long it stays in the room. */
  seconds: number;
  swim: Swim;
  /** Drawn facing the other way. */
  isMirrored?: boolean;
  /** Drawn on its back. */
  isFlipped?: boolean;
}

/** What layouts must know beside their fish. */
export interface FormationSetting {
  /** Whether the number that came with the formation is odd: then some layouts swim the other way. */
  isOdd: boolean;
  /** Seconds for the layouts that have no time of their own. */
  time: number;
  /** How fast wheels turn, in radians a second. */
  spin: number;
  /** How large the pictures of a type are. */
  sizeOf: (type: number) => { width: number; height: number };
}

/** Gives each fish its path. Groups are sorted by type. */
export type Layout = (groups: readonly FishGroup[], setting: FormationSetting) => Swimmer[];

/** Evenly from one point to another. */
export const straight =
  (from: PathPoint, to: PathPoint, duration: number, rotation = 0): Swim =>
  (seconds, place) => {
    const share = seconds / duration;
    place.x = from.x + (to.x - from.x) * share;
    place.y = from.y + (to.y - from.y) * share;
    place.rotation = rotation;
  };

/** The places of a ring, evenly apart. */
export const ringAngle = (index: number, count: number): number => (index * 2 * Math.PI) / count;

export const onRing = ({ x, y }: PathPoint, radius: number, angle: number): PathPoint => ({
  x: x + radius * Math.cos(angle),
  y: y + radius * Math.sin(angle),
});
