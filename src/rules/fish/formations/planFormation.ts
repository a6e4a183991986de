import { CaTran3 } from './CaTran3.ts';
import { CaTran8 } from './CaTran8.ts';
import { CaTran0 } from './CaTran0.ts';
import { CaTran2 } from './CaTran2.ts';
import { CaTran4 } from './CaTran4.ts';
import { CaTran1 } from './CaTran1.ts';
import { CaTran7 } from './CaTran7.ts';
import type { FishGroup, FormationSetting, Layout, Swimmer } from './Swimmer.ts';
import { CaTran5 } from './CaTran5.ts';
import { CaTran6 } from './CaTran6.ts';

/** A formation as the server announces it: the layout's number, and a type for each fish. */
export interface FormationRecord {
  id: number;
  idBackground: number;
  fishId: readonly number[];
  fishType: readonly number[];
}

/** By the numbers that the server knows. */
const LAYOUTS: readonly Layout[] = [CaTran0, CaTran1, CaTran2, CaTran3, CaTran4, CaTran5, CaTran6, CaTran7, CaTran8];

/** The path of each fish; empty for an unknown layout. */
export const planFormation = (record: FormationRecord, setting: Omit<FormationSetting, 'isOdd'>): Swimmer[] =>
  LAYOUTS[record.id]?.(readData(record), { ...setting, isOdd: record.idBackground % 2 !== 0 }) ?? [];

/** Seconds until the last fish has left. */
export const formationSeconds = (swimmers: readonly Swimmer[]): number =>
  swimmers.reduce((end, { start, seconds }) => Math.max(end, start + seconds), 0);

/** Small types first. */
export function readData({ fishId, fishType }: FormationRecord): FishGroup[] {
  const groups = new Map<number, number[]>();
  fishId.forEach((id, i) => {
    const type = fishType[i]!;
    const ids = groups.get(type);
    if (ids) ids.push(id);
    else groups.set(type, [id]);
  });
  return [...groups].toSorted(([a], [b]) => a - b).map(([type, ids]) => ({ type, ids }));
}
