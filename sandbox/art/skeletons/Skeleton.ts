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

/** Keys in seconds; between them the motion is soft. */
export interface Motion {
  /** At an even speed from key to key, for a way in many small steps. */
  even?: boolean;
  turn?: readonly (readonly [time: number, angle: number])[];
  move?: readonly (readonly [time: number, x: number, y: number])[];
  scale?: readonly (readonly [time: number, x: number, y: number])[];
  fade?: readonly (readonly [time: number, opacity: number])[];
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
