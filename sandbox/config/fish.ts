/*
 * Gathers the fish game's configuration as plain data: its rooms, their rules and the files to
 * load. Two shared records are spread in between the keys, and their place matters, because a
 * later key replaces an earlier one of the same name. So `fishRooms` can replace `RoomConfig`, but
 * `fishRoomConfig` can't replace the folders and resources below it.
 */
import { fishRoomConfig } from '../fish/fishRoomConfig.ts';
import { fishRooms } from '../fish/fishRooms.ts';
import type { ConfigPart } from './ConfigPart.ts';

/**
 * Without names it still gives both lists, empty, so each group keeps the same shape.
 */
const atlases = (...names: string[]) => ({ ResourceInfo: { Atlas: names.map((name) => `${name}.json`), Spine: [] } });

/** The rooms of the fish game, how they play and what they load. */
export const fishConfig: ConfigPart = {
  RoomConfig: { RoomThuong: true, RoomVip: true, RoomDaiDuong: true, Room3D: false },
  ...fishRooms,
  RoomOcean: { minCoinPlay: 50_000 },
  /** One boss room after the other, an hour each. */
  TimeGetRoomInfo: { enable: true, timeSpace: 60, RoomName: ['RoomMedusa', 'RoomCentaur', 'RoomCerberus'] },
  PathToBC3DPage: '',
  ...fishRoomConfig,

  FolderResourcesApp: 'banca',
  FolderResourcesExternal: 'banca',
  ResourceGeneralExternal: atlases(
    'AtlasFish',
    'AtlasGun',
    'AtlasGun0',
    'AtlasGun1',
    'AtlasGun2',
    'AtlasGun3',
    'AtlasGun4',
    'AtlasBulletExplode',
    'AtlasBackgroundBanCa',
    'AtlasWaves',
    'AtlasBaseStation',
  ),
  ResourceGeneralRoom: atlases(),
  ResourceGeneralInGame: atlases(),
  ResourceGeneralRoomBoss: atlases(),
  ResourceGameApp: {
    Font: [],
    Sounds: [
      'SungBan.mp3',
      'DoiSung.mp3',
      'TrungCa.mp3',
      'BanTrungCaThuong.mp3',
      'BanTrungCaLon.mp3',
      'CoinWin1.mp3',
      'CoinBayVe1.mp3',
    ],
  },
  ResourceGeneral: { BitmapFonts: ['CoinWinOwner.fnt', 'CoinWinOther.fnt'] },
};
