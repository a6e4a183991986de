import { GlobalConstants } from '../../core/GlobalConstants.ts';

/** Whose files they are: a kind has its own folder on the phone and its own list of versions. */
export interface ResourceKind {
  /** Below the cache's root folder. */
  folder: string;
  /** Name of the version list, on the content server and in the folder. */
  listFile: string;
}

const kind = (folder: string, list: string): ResourceKind => ({ folder, listFile: `${list}.json` });

export const KIND_LOBBY = kind('Lobby', 'LobbyConfig');
export const KIND_FISH_ROOM = kind('Banca/Room', 'BanCaRoomConfig');
export const KIND_FISH_BOSS = kind('Banca/LifeOfPi', 'BanCaLOPConfig');
/** What the games opened by the launcher share. */
export const KIND_GAMES = kind('Funny', 'FunnyConfig');
export const KIND_MINI_GAMES = kind('MiniGame', 'MiniGameConfig');

const games: Record<number, ResourceKind> = {
  [GlobalConstants.Vovarodu88GameId]: kind('Funny/Vovarodu88', 'Vovarodu88Config'),
  [GlobalConstants.DiamondSlotGameId]: kind('Funny/Diamond', 'DiamondSlotConfig'),
  [GlobalConstants.GoldenFangGameId]: kind('Funny/GoldenFang', 'GoldenFangConfig'),
  [GlobalConstants.XocDiaGameId]: kind('Funny/XocDia', 'XocDiaConfig'),
  [GlobalConstants.TaiXiuGameId]: kind('Funny/TaiXiu', 'TaiXiuConfig'),
  [GlobalConstants.TienLenKhmerGameId]: kind('Funny/TienLenKhmer', 'TienLenKhmerConfig'),
  [GlobalConstants.BaccaratGameId]: kind('Funny/Baccarat', 'BaccaratConfig'),
  [GlobalConstants.ThanTaiSlotGameId]: kind('Funny/ThanTai', 'ThanTaiSlotConfig'),
  [GlobalConstants.IndianSlotGameId]: kind('Funny/ThoDan', 'IndianSlotConfig'),
  [GlobalConstants.LuckySpinGameId]: kind('Funny/LuckySpin', 'LuckySpinConfig'),
  [GlobalConstants.JackpotWsGameId]: kind('Funny/JackpotWs', 'JackpotWSConfig'),
  [GlobalConstants.Super777SlotGameId]: kind('Funny/Super777', 'Super777SlotConfig'),
  [GlobalConstants.DedOzirSlotGameId]: kind('Funny/DedOzir', 'DedOzirSlotConfig'),
  [GlobalConstants.LuckyDragonsGameId]: kind('Funny/LuckyDragon', 'LuckyDragonsSlotConfig'),
  [GlobalConstants.BauCuaGameId]: kind('Funny/BauCua', 'BauCuaConfig'),
  [GlobalConstants.DoanSoGameId]: kind('Funny/DoanSo', 'DoanSoConfig'),
  [GlobalConstants.RozivovoSlotGameId]: kind('Funny/Rozivovo', 'RozivovoSlotConfig'),
  [GlobalConstants.CandySlotGameId]: kind('Funny/Candy', 'CandySlotConfig'),
  [GlobalConstants.TLKMNode]: kind('Funny/TLKMNode', 'TlkmNodeConfig'),
};

export function getKindByGameId(gameId: number): ResourceKind | undefined {
  return games[gameId];
}
