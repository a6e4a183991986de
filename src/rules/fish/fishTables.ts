/** Swim frames advanced in 1/60 s, by type. */
const LIST_ANIMATIONSPEED: readonly number[] = [
  0.3, 0.3, 0.35, 0.4, 1, 0.6, 0.25, 0.4, 0.3, 0.4, 0.3, 0.3, 0.3, 0.3, 0.25, 0.25, 0.2, 0.2, 0.25, 0.125, 0.2, 0.2,
  0.25, 0.4, 0.35, 0.125, 0.25, 0.25, 0.25, 0.25,
];
/** Where rooms of kind 103 differ. */
const LIST_ANIMATIONSPEED_LOP: Record<number, number> = { 20: 0.4, 21: 0.4, 22: 0.4, 25: 0.4, 26: 0.2 };
/** Tournaments differ in the types up to 21. */
const LIST_ANIMATIONSPEED_BATTLE: readonly number[] = [
  0.5, 0.5, 0.5, 0.5, 1, 0.6, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0.25, 0.5, 0.5, 0.5,
];
const ANIMATION_OF_SKIN_D: readonly number[] = [
  0.25, 0.2, 0.17, 0.4, 0.5, 0.5, 0.25, 0.25, 0.25, 0.25, 0.25, 0.15, 0.3, 0.2, 0.2, 0.25, 0.2, 0.2, 0.25, 0.2, 0.25,
  0.7, 0.25, 0.2, 0.2, 0.2, 0.2, 0.25, 0.25, 0.25,
];

export type Waters = 'sea' | 'sea103' | 'skinD' | 'tournament';

const ANIMATION_IN: Record<Waters, Readonly<Record<number, number>>> = {
  sea: LIST_ANIMATIONSPEED,
  sea103: LIST_ANIMATIONSPEED_LOP,
  skinD: ANIMATION_OF_SKIN_D,
  tournament: LIST_ANIMATIONSPEED_BATTLE,
};

/** Speed of a fish's swim frames. */
export const swimAnimation = (type: number, waters: Waters): number =>
  ANIMATION_IN[waters][type] ?? LIST_ANIMATIONSPEED[type] ?? 0.25;

/** Scale by type, where the configuration asks for it; the later types keep their size. */
export const SACLE_RATIO: readonly number[] = [
  0.9, 0.9, 0.9, 0.9, 0.9, 0.9, 0.85, 0.8, 0.8, 0.8, 0.8, 0.7, 0.8, 0.75, 0.8, 1, 1, 1, 0.85,
];

/** Factor on the configured speed, by type; 1 for the later types. */
export const velocityUpdate: readonly number[] = [
  1.4, 1.4, 1, 1, 1.2, 1.2, 1.2, 1.3, 1.2, 1.2, 1.2, 1, 1.2, 1, 0.8, 1.1, 1, 0.8, 1, 1, 1, 1, 1, 1, 1, 1.1, 1, 1, 1,
  0.9,
];

/** Seconds until a fish freezes. They don't do so all at the same moment, but each at the same one on all phones. */
export const freezeDelay = (id: number): number => (id % 20) / 10;

/** Pixels a second where the configuration names no speed for a type. */
const SPEED = 75;

/** Seconds that a fish needs for a path. Only the straight distance between its ends counts. */
export function swimSeconds(
  path: readonly { x: number; y: number }[],
  type: number,
  speeds: Record<number, number> = {},
  factor = velocityUpdate[type] ?? 1,
): number {
  const from = path[0]!;
  const to = path[path.length - 1]!;
  return Math.hypot(to.x - from.x, to.y - from.y) / ((speeds[type] || SPEED) * factor);
}

type Size = readonly [width: number, height: number];

const listCollision: Record<number, Size> = {
  23: [174, 169],
  30: [169, 166],
  31: [234, 124],
  32: [145, 145],
  35: [70, 80],
  52: [145, 145],
  53: [50, 150],
  54: [150, 50],
  57: [200, 200],
  58: [200, 200],
  59: [200, 200],
  60: [200, 200],
  101: [200, 200],
  102: [200, 200],
  103: [200, 200],
  104: [200, 200],
  105: [250, 250],
};

/** Boxes in which bullets hit. */
export const CollisionArea = {
  /** A type without a box of its own gets a square on the smaller side of its picture. */
  getArea(type: number, width = 0, height = 0): Size {
    const side = Math.min(width, height);
    return listCollision[type] ?? [side, side];
  },
};

/** Where the mark of a locked fish stands, from the middle of its picture. */
const LOCK_PLACES: Record<number, readonly [x: number, y: number]> = {
  14: [50, 0],
  19: [95, 0],
  26: [60, 20],
  27: [65, 0],
  35: [10, 65],
};

export const lockPlace = (type: number): readonly [x: number, y: number] => LOCK_PLACES[type] ?? [5, 0];
