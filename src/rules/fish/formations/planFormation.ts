import { blocks } from './blocks.ts';
import { burst } from './burst.ts';
import { rings } from './rings.ts';
import { rows } from './rows.ts';
import { school } from './school.ts';
import { snakes } from './snakes.ts';
import { streams } from './streams.ts';
import type { FishGroup, FormationSetting, Layout, Swimmer } from './Swimmer.ts';
import { walls } from './walls.ts';
import { wheels } from './wheels.ts';

/** A formation as the server announces it: the layout's number, and a type for each fish. */
export interface FormationRecord {
  id: number;
  idBackground: number;
  fishId: readonly number[];
  fishType: readonly number[];
}

/** By the numbers that the server knows. */
const LAYOUTS: readonly Layout[] = [rings, snakes, rows, blocks, school, walls, wheels, streams, burst];

/** The way of each fish; none for a layout that doesn't exist. */
export const planFormation = (record: FormationRecord, setting: Omit<FormationSetting, 'isOdd'>): Swimmer[] =>
  LAYOUTS[record.id]?.(groupByType(record), { ...setting, isOdd: record.idBackground % 2 !== 0 }) ?? [];

/** Seconds until the last fish has left. */
export const formationSeconds = (swimmers: readonly Swimmer[]): number =>
  swimmers.reduce((end, { start, seconds }) => Math.max(end, start + seconds), 0);

/** Small types first. */
export function groupByType({ fishId, fishType }: FormationRecord): FishGroup[] {
  const groups = new Map<number, number[]>();
  fishId.forEach((id, i) => {
    const type = fishType[i]!;
    const ids = groups.get(type);
    if (ids) ids.push(id);
    else groups.set(type, [id]);
  });
  return [...groups].toSorted(([a], [b]) => a - b).map(([type, ids]) => ({ type, ids }));
}
