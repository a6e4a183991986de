interface FishKind {
  /** Frames of the swim advanced in 1/60 s. */
  animation: number;
  /** Factor on the configured speed. */
  velocity?: number;
  /** Where the configuration wants the fish drawn to scale. */
  scale?: number;
}

/** By type, from the smallest fish on. */
const KINDS: FishKind[] = [
  { animation: 0.3, velocity: 1.4, scale: 0.9 },
  { animation: 0.3, velocity: 1.4, scale: 0.9 },
  { animation: 0.35, scale: 0.9 },
  { animation: 0.4, scale: 0.9 },
  { animation: 1, velocity: 1.2, scale: 0.9 },
  { animation: 0.6, velocity: 1.2, scale: 0.9 },
  { animation: 0.25, velocity: 1.2, scale: 0.85 },
  { animation: 0.4, velocity: 1.3, scale: 0.8 },
  { animation: 0.3, velocity: 1.2, scale: 0.8 },
  { animation: 0.4, velocity: 1.2, scale: 0.8 },
  { animation: 0.3, velocity: 1.2, scale: 0.8 },
  { animation: 0.3, scale: 0.7 },
  { animation: 0.3, velocity: 1.2, scale: 0.8 },
  { animation: 0.3, scale: 0.75 },
  { animation: 0.25, velocity: 0.8, scale: 0.8 },
  { animation: 0.25, velocity: 1.1 },
  { animation: 0.2 },
  { animation: 0.2, velocity: 0.8 },
  { animation: 0.25, scale: 0.85 },
  { animation: 0.125 },
  { animation: 0.2 },
  { animation: 0.2 },
  { animation: 0.25 },
  { animation: 0.4 },
  { animation: 0.35 },
  { animation: 0.125, velocity: 1.1 },
  { animation: 0.25 },
  { animation: 0.25 },
  { animation: 0.25 },
  { animation: 0.25, velocity: 0.9 },
];

/** Types whose swim is faster or slower in some rooms. */
const ANIMATION_IN_SEA_103: Record<number, number> = { 20: 0.4, 21: 0.4, 22: 0.4, 25: 0.4, 26: 0.2 };
const ANIMATION_IN_TOURNAMENT: Record<number, number> = { 4: 1, 5: 0.6, 18: 0.25 };
/** Of the skin "D". */
const ANIMATION_OF_SKIN_D = [
  0.25, 0.2, 0.17, 0.4, 0.5, 0.5, 0.25, 0.25, 0.25, 0.25, 0.25, 0.15, 0.3, 0.2, 0.2, 0.25, 0.2, 0.2, 0.25, 0.2, 0.25,
  0.7, 0.25, 0.2, 0.2, 0.2, 0.2, 0.25, 0.25, 0.25,
];

export type Waters = 'sea' | 'sea103' | 'skinD' | 'tournament';

/** Speed of a fish's swimming frames. */
export function swimAnimation(type: number, waters: Waters = 'sea'): number {
  const speed = KINDS[type]?.animation ?? 0.25;
  if (waters === 'skinD') return ANIMATION_OF_SKIN_D[type] ?? 0.25;
  if (waters === 'sea103') return ANIMATION_IN_SEA_103[type] ?? speed;
  if (waters === 'tournament') return ANIMATION_IN_TOURNAMENT[type] ?? (type < 22 ? 0.5 : speed);
  return speed;
}

export const velocityFactor = (type: number): number => KINDS[type]?.velocity ?? 1;
export const drawnScale = (type: number): number => KINDS[type]?.scale ?? 1;

/** Pixels a second where the configuration names no speed for a type. */
const SPEED = 75;

/** Seconds that a fish needs for a path. Only how far its ends lie apart counts, however it winds. */
export function swimSeconds(
  path: readonly { x: number; y: number }[],
  type: number,
  speeds: Record<number, number> = {},
  factor = velocityFactor(type),
): number {
  const from = path[0]!;
  const to = path[path.length - 1]!;
  return Math.hypot(to.x - from.x, to.y - from.y) / ((speeds[type] || SPEED) * factor);
}

/** Boxes in which bullets hit, where they are not as large as the smaller side of the picture. */
const HIT_SIZES: Record<number, readonly [width: number, height: number]> = {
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

export function hitSize(type: number, width: number, height: number): readonly [width: number, height: number] {
  const side = Math.min(width, height);
  return HIT_SIZES[type] ?? [side, side];
}

/** Where the mark of a locked fish stands, from the middle of its picture. */
const LOCK_PLACES: Record<number, readonly [x: number, y: number]> = {
  14: [50, 0],
  19: [95, 0],
  26: [60, 20],
  27: [65, 0],
  35: [10, 65],
};

export const lockPlace = (type: number): readonly [x: number, y: number] => LOCK_PLACES[type] ?? [5, 0];
