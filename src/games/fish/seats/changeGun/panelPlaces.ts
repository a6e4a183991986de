import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Where the fan of the older panel begins, by the number of boss guns. */
    ListCornerBonusGunSpecialConfig?: number[];
  }
}

const RADIUS = 180;

/** Where the ordinary gun stands in the panel. All places are seen from a seat at the bottom. */
export const ORDINARY_PLACE: PointData = { x: 0, y: -170 };

const onArc = (degrees: number, height: number): PointData => {
  const angle = (degrees * Math.PI) / 180;
  return { x: -RADIUS * Math.cos(angle), y: -RADIUS * Math.sin(angle) - height };
};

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

export function bossGunPlaces(count: number): PointData[] {
  const { step, offset, hasPair } = fanOf(count);
  return Array.from({ length: count }, (_, i) =>
    hasPair && i < 2 ? { x: i ? 80 : -80, y: -122 } : onArc(step * (i + offset), 67),
  );
}

/** The older panel shows only the boss guns that the player has. */
export function ownedGunPlaces(count: number): PointData[] {
  const offset = PreLoaderConfig.ListCornerBonusGunSpecialConfig?.[count - 1] ?? 0.05;
  return Array.from({ length: count }, (_, i) => onArc((180 / 7 + 4) * (i + offset), 87));
}
