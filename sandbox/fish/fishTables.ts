import type { Portal } from '../Portal.ts';
import { fishRooms } from './fishRooms.ts';
import { FishTable } from './FishTable.ts';

/** The master server calls a room 1000 and its kind. */
const FIRST_NAME = 1000;

const tablesOf = new WeakMap<Portal, Map<number, FishTable>>();

const roomOf = (nameId: number) => Object.values(fishRooms).find(({ kindId }) => kindId === nameId - FIRST_NAME);

/** One table for each kind of room. */
export function findTable(portal: Portal, nameId: number): FishTable | undefined {
  const room = roomOf(nameId);
  if (!room) return undefined;
  const tables = tablesOf.get(portal) ?? new Map<number, FishTable>();
  tablesOf.set(portal, tables);
  const table =
    tables.get(nameId) ??
    new FishTable(
      portal,
      1,
      room.ListGunConfig.map(({ power }) => power[0]!),
    );
  tables.set(nameId, table);
  return table;
}

export const smallestBalance = (nameId: number): number => roomOf(nameId)?.minCoinPlay ?? 0;
