import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';

type SwitchName = 'RoomThuong' | 'RoomVip' | 'RoomDaiDuong' | 'Room3D';
type BossRoomName = 'RoomMedusa' | 'RoomCentaur' | 'RoomLifeOfPi' | 'RoomCerberus';

interface RoomSettings {
  /** The kind that the master server knows. */
  kindId: number;
  minCoinPlay: number;
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig extends Partial<Record<BossRoomName, { bossID: number }>> {
    /** Which rooms of the fish game the lobby shows. */
    RoomConfig?: Partial<Record<SwitchName, boolean>>;
    RoomThuong?: RoomSettings;
    RoomVip?: RoomSettings;
    /** For all boss rooms. */
    RoomOcean?: { minCoinPlay: number };
    /** The boss rooms take turns, each open for a number of minutes. */
    TimeGetRoomInfo?: { enable: boolean; timeSpace: number; RoomName: BossRoomName[] };
    /** The page of the separate 3D game. */
    PathToBC3DPage?: string;
  }
}

export interface FishRoom {
  /** As the portal's lock list calls the room. */
  key: 'RoomNormal' | 'RoomVip' | 'RoomOcean' | 'GameBC3D';
  name: string;
  isOn: SwitchName;
  /** Its entry in `TrackingUserAction.actionJoin`. */
  tracking?: string;
  /** Picture in the lobby's atlas, and key of the title. */
  texture: string;
  title: string;
}

/** In the order of their cards. */
export const fishRooms: FishRoom[] = [
  {
    key: 'RoomNormal',
    name: 'btnRoomThuong',
    isOn: 'RoomThuong',
    tracking: 'roomNormal',
    texture: 'roomNormal',
    title: 'key_lobby_BINHDAN',
  },
  {
    key: 'RoomVip',
    name: 'btnRoomVip',
    isOn: 'RoomVip',
    tracking: 'roomVip',
    texture: 'roomVip',
    title: 'key_lobby_DAIGIA',
  },
  {
    key: 'RoomOcean',
    name: 'btn7DaiDuong',
    isOn: 'RoomDaiDuong',
    tracking: 'roomSevenSea',
    texture: 'roomOcean',
    title: 'key_room_ocean',
  },
  { key: 'GameBC3D', name: 'btnBC3D', isOn: 'Room3D', texture: 'room3D', title: 'key_room_3d' },
];

/** The minimum balance, in server units. */
export function smallestBalance(key: FishRoom['key']): number {
  const { RoomThuong, RoomVip, RoomOcean } = PreLoaderConfig;
  const settings = { RoomNormal: RoomThuong, RoomVip, RoomOcean, GameBC3D: undefined }[key];
  return settings?.minCoinPlay ?? 0;
}

/** The boss room that is open at this time of the day; nothing when the player chooses on the map. */
export function bossRoomAt(time: Date): BossRoomName | undefined {
  const { enable, timeSpace, RoomName } = PreLoaderConfig.TimeGetRoomInfo ?? { enable: false };
  if (!enable || !RoomName?.length || !timeSpace) return undefined;
  const minutes = 60 * time.getHours() + time.getMinutes();
  return RoomName[Math.floor(minutes / timeSpace) % RoomName.length];
}

export const bossRooms: BossRoomName[] = ['RoomMedusa', 'RoomCentaur', 'RoomLifeOfPi', 'RoomCerberus'];

export function bossIdOf(room: string): number | undefined {
  return bossRooms.includes(room as BossRoomName) ? PreLoaderConfig[room as BossRoomName]?.bossID : undefined;
}
