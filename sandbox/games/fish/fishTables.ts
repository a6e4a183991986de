import { overrideConfig } from '../../config/ConfigPart.ts';
import type { Portal } from '../../Portal.ts';
import { bossAtlases } from './bosses/bossAtlases.ts';
import { fishRooms } from './fishRooms.ts';
import { FishTable } from './FishTable.ts';
import { hasRoomBoss } from './scenes/bosses.ts';
import { scenes } from './scenes/index.ts';

/** The master server numbers a room 1000 + its kind, and the tournament's room 2000 + its kind. */
const FIRST_NAME = 1000;
const FIRST_TOURNAMENT = 2000;

interface Tables {
  /** Ordered for all rooms. */
  scene?: string;
  byName: Map<number, FishTable>;
}

const tablesOf = new WeakMap<Portal, Tables>();

function tablesIn(portal: Portal): Tables {
  const tables = tablesOf.get(portal) ?? { byName: new Map<number, FishTable>() };
  tablesOf.set(portal, tables);
  return tables;
}

const roomOf = (nameId: number) => Object.values(fishRooms).find(({ kindId }) => kindId === nameId % FIRST_NAME);

/** One table for each kind of room. */
export function findTable(portal: Portal, nameId: number): FishTable | undefined {
  const isTournament = nameId > FIRST_TOURNAMENT;
  // In tournaments all have the guns of the normal room.
  const room = roomOf(isTournament ? FIRST_NAME + fishRooms.RoomThuong.kindId : nameId);
  if (!room) return undefined;
  const { byName, scene } = tablesIn(portal);
  const table =
    byName.get(nameId) ??
    new FishTable(
      portal,
      1,
      room.ListGunConfig.map(({ power }) => power[0]!),
      isTournament,
    );
  const home = 'bossID' in room ? `home-${room.bossID}` : 'default';
  table.sceneName = isTournament ? `tournament-${nameId - FIRST_TOURNAMENT}` : (scene ?? home);
  byName.set(nameId, table);
  return table;
}

export const openTables = (portal: Portal): FishTable[] => [...tablesIn(portal).byName.values()];

export const smallestBalance = (nameId: number): number => roomOf(nameId)?.minCoinPlay ?? 0;

/** From the next page load on. */
function loadBossesEverywhere({ overrides }: Portal): void {
  const ResourceInfo = { Atlas: Object.values(bossAtlases).flat() };
  overrideConfig(overrides.app, Object.fromEntries(Object.keys(fishRooms).map((room) => [room, { ResourceInfo }])));
}

/** In the open rooms at once, and in all that open later. Gives the scenes that there are. */
export function chooseScene(portal: Portal, name: string): string[] {
  if (Object.hasOwn(scenes, name)) {
    const tables = tablesIn(portal);
    tables.scene = name;
    if (hasRoomBoss(name)) loadBossesEverywhere(portal);
    for (const table of tables.byName.values()) if (!table.isTournament) table.play(name);
  }
  return Object.keys(scenes);
}
