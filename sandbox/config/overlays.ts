import type { ConfigPart } from './ConfigPart.ts';

/** What lies over every screen. */
export const overlaysConfig: ConfigPart = {
  // The last two are heard when a jackpot bursts.
  ResourceGeneral: { Sounds: ['LevelUp.mp3', 'DefLobby.mp3', 'OpenExplosive.mp3', 'CoinExplosive.mp3'] },
  ResourcesExternal: {
    Atlas: ['AtlasMissionLobby.json', 'AtlasLobbyBrisa.json', 'AtlasTournament.json'],
  },
  /** Level-ups and the tournament in a fish room. */
  ResourceGeneralExternal: {
    ResourceInfo: { Atlas: ['AtlasLevel.json', 'AtlasEffects.json'], Spine: ['AtlasFlagTouBones.json'] },
  },
  TournamentConfig: { enableRoom: { RoomThuong: true, RoomVip: true } },
  // The winner of a tournament.
  ReadMasterAwards: true,
  TimeShowToast: 3,
  IsShowBroadCastInGame: true,
};
