import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Where the fan of the older panel begins, by the number of boss guns. */
    ListCornerBonusGunSpecialConfig?: number[];
  }
}

const RADIUS = 180;

/** The middle of the ordinary gun's button, on a bottom seat. */
export const ORDINARY_PLACE: PointData = { x: 0, y: -170 };

/** The first two boss guns, beside the ordinary one. Here and below, places are those of top left corners. */
const PAIR = {
  bottom: [
    { x: -128, y: -170 },
    { x: 32, y: -170 },
  ],
  top: [
    { x: -130, y: 80 },
    { x: 30, y: 80 },
  ],
};

/** The centres of the arcs on which the other boss guns stand. */
const NEW_CENTRE = { bottom: { x: -48, y: -115 }, top: { x: -48, y: 20 } };
const OLD_CENTRE = { bottom: { x: -50, y: -135 }, top: { x: -48, y: 50 } };

export type Edge = 'bottom' | 'top';

/** The arc begins at the left on a bottom seat, and at the right on a top seat. */
function onArc(degrees: number, centres: Record<Edge, PointData>, edge: Edge): PointData {
  const angle = (degrees * Math.PI) / 180;
  const radius = edge === 'top' ? RADIUS : -RADIUS;
  return { x: centres[edge].x + radius * Math.cos(angle), y: centres[edge].y + radius * Math.sin(angle) };
}

interface Fan {
  /** Degrees from gun to gun. */
  step: number;
  offset: number;
  /** The first two stand close to the ordinary gun. */
  hasPair: boolean;
}

function fanOf(count: number): Fan {
  if (count === 3 || count === 4) return { step: 180 / (count + 1), offset: 1, hasPair: false };
  if (count === 5 || count === 6) return { step: 180 / count, offset: -0.5, hasPair: true };
  if (count === 7) return { step: 30, offset: -1, hasPair: true };
  return { step: 180 / count, offset: 0, hasPair: true };
}

export function bossGunPlaces(count: number, edge: Edge): PointData[] {
  const { step, offset, hasPair } = fanOf(count);
  return Array.from({ length: count }, (_, i) => {
    if (hasPair && i < 2) return PAIR[edge][i]!;
    // On a top seat the guns from the third on change places, so that they read from left to right again.
    const index = edge === 'top' && i >= 2 ? count - i + 1 : i;
    return onArc(step * (index + offset), NEW_CENTRE, edge);
  });
}

/** The older panel shows only the boss guns that the player has. */
export function ownedGunPlaces(count: number, edge: Edge): PointData[] {
  const offset = (count < 7 ? PreLoaderConfig.ListCornerBonusGunSpecialConfig?.[count - 1] : undefined) ?? 0.05;
  return Array.from({ length: count }, (_, i) => onArc((180 / 7 + 4) * (i + offset), OLD_CENTRE, edge));
}
