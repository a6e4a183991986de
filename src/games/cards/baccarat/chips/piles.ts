import type { PointData } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import type { ChipArea } from './chipPlaces.ts';

/** Pixels by which each chip of a pile lies above the one before. */
export const CHIP_THICKNESS = 3;

const CHIP_RADIUS = 22;
const MOST_TRIES = 10_000;

export function randomPointIn({ x, y, width, height }: ChipArea): PointData {
  return { x: NumberUtils.randRange(x, x + width), y: NumberUtils.randRange(y, y + height) };
}

/** The farthest of some random points from the area's words. */
export function pointBesideWords(area: ChipArea): PointData {
  const words = { x: area.x + area.width / 2, y: area.y + area.height / 4 };
  const distance = (point: PointData): number => NumberUtils.distanceBetweenTwoPoint(words, point);
  return Array.from({ length: 5 }, () => randomPointIn(area)).reduce((a, b) => (distance(a) > distance(b) ? a : b));
}

/** A random point of the area at which a new pile touches none of the others; undefined when none is found. */
export function findFreeSpot(area: ChipArea, piles: readonly PointData[]): PointData | undefined {
  for (let i = 0; i < MOST_TRIES; i++) {
    const point = randomPointIn(area);
    if (piles.every((pile) => NumberUtils.distanceBetweenTwoPoint(pile, point) >= 2 * CHIP_RADIUS)) return point;
  }
  return undefined;
}

/** The angles of a chip that lies on the table, turned a little by chance. */
export function lyingAngles(): { eulerX: number; eulerY: number; eulerZ: number } {
  return { eulerX: Math.PI / 4, eulerY: 0, eulerZ: (Math.random() * 2 - 1) * (Math.PI / 6) };
}
