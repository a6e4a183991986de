import type { Frame } from '../frames.ts';

/** A picture on a bone. Places are in pixels from the parent's place, to the right and down, angles in degrees. */
export interface Bone {
  /** Left out for bones that only carry others. */
  picture?: Frame;
  parent?: string;
  x?: number;
  y?: number;
  angle?: number;
  scale?: number;
  /** Where the middle of the picture lies, seen from the bone's own turning point. */
  offset?: readonly [x: number, y: number];
  additive?: boolean;
}

/** Seconds to the value that is reached then. Between two times the motion is soft. */
type Track<T> = Readonly<Record<number, T>>;
type Pair = readonly [x: number, y: number];

export interface Motion {
  /** At an even speed from time to time, for a way in many small steps. */
  even?: boolean;
  turn?: Track<number>;
  move?: Track<Pair>;
  /** One number for both directions. */
  scale?: Track<number | Pair>;
  fade?: Track<number>;
}

export interface Skeleton {
  /** From the back to the front; parents come before their children. */
  bones: Record<string, Bone>;
  /** Animation name to the motions of its bones. */
  animations: Record<string, Record<string, Motion>>;
  /** Other pictures for some bones, by the name of the skin. */
  skins?: Record<string, Record<string, Frame>>;
}

/** Skeleton name to its bones. */
export type SkeletonTable = Record<string, Skeleton>;
