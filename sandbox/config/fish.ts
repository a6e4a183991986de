import type { ConfigPart } from './ConfigPart.ts';

const none = { ResourceInfo: { Atlas: [], Spine: [] } };

/** The rooms of the fish game and what they load. */
export const fishConfig: ConfigPart = {
  RoomConfig: { RoomThuong: true, RoomVip: true, RoomDaiDuong: true, Room3D: false },
  RoomThuong: { kindId: 1, minCoinPlay: 1000, ...none },
  RoomVip: { kindId: 4, minCoinPlay: 100_000, ...none },
  RoomOcean: { minCoinPlay: 50_000 },
  RoomMedusa: { bossID: 101, kindId: 7, ...none },
  RoomCentaur: { bossID: 102, kindId: 8, ...none },
  RoomLifeOfPi: { bossID: 103, kindId: 9, ...none },
  RoomCerberus: { bossID: 105, kindId: 11, ...none },
  /** One boss room after the other, an hour each. */
  TimeGetRoomInfo: { enable: true, timeSpace: 60, RoomName: ['RoomMedusa', 'RoomCentaur', 'RoomCerberus'] },
  PathToBC3DPage: '',

  FolderResourcesApp: 'banca',
  FolderResourcesExternal: 'banca',
  ResourceGeneralExternal: none,
  ResourceGeneralRoom: none,
  ResourceGeneralInGame: none,
  ResourceGeneralRoomBoss: none,
  ResourceGameApp: { Font: [], Sounds: [] },
};
