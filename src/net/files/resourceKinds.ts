import { GlobalConstants } from '../../core/GlobalConstants.ts';

/** The owner of cached files. Each kind has its own folder on the phone and its own version list. */
export interface ResourceKind {
  /** Below the cache's root folder. */
  folder: string;
  /** Name of the version list, on the content server and in the folder. */
  listFile: string;
  /** The game whose own files these are. */
  gameId?: number;
}

const kind = (folder: string, list: string, gameId?: number): ResourceKind => ({
  folder,
  listFile: `${list}.json`,
  gameId,
});

export const KIND_LOBBY = kind('Lobby', 'LobbyConfig');

export const KIND_GAME = {
  BANCA: {
    /** Shared by the fish rooms. */
    NORMAL: kind('Banca/Room', 'BanCaRoomConfig'),
    OCEAN: { LIFEOFPI: kind('Banca/LifeOfPi', 'BanCaLOPConfig') },
  },
  FUNNY: {
    /** What the games opened by the launcher share. */
    GENERAL: kind('Funny', 'FunnyConfig'),
    V88: kind('Funny/Vovarodu88', 'Vovarodu88Config', GlobalConstants.Vovarodu88GameId),
    DIAMOND: kind('Funny/Diamond', 'DiamondSlotConfig', GlobalConstants.DiamondSlotGameId),
    GOLDEN_FANG: kind('Funny/GoldenFang', 'GoldenFangConfig', GlobalConstants.GoldenFangGameId),
    XOC_DIA_VIP: kind('Funny/XocDia', 'XocDiaConfig', GlobalConstants.XocDiaGameId),
    TAI_XIU_VIP: kind('Funny/TaiXiu', 'TaiXiuConfig', GlobalConstants.TaiXiuGameId),
    TIEN_LEN_KHMER: kind('Funny/TienLenKhmer', 'TienLenKhmerConfig', GlobalConstants.TienLenKhmerGameId),
    BACCARAT: kind('Funny/Baccarat', 'BaccaratConfig', GlobalConstants.BaccaratGameId),
    THAN_TAI: kind('Funny/ThanTai', 'ThanTaiSlotConfig', GlobalConstants.ThanTaiSlotGameId),
    THO_DAN: kind('Funny/ThoDan', 'IndianSlotConfig', GlobalConstants.IndianSlotGameId),
    LUCKY_SPIN: kind('Funny/LuckySpin', 'LuckySpinConfig', GlobalConstants.LuckySpinGameId),
    JACKPOT_WS: kind('Funny/JackpotWs', 'JackpotWSConfig', GlobalConstants.JackpotWsGameId),
    SUPER777: kind('Funny/Super777', 'Super777SlotConfig', GlobalConstants.Super777SlotGameId),
    TAM_QUOC: kind('Funny/DedOzir', 'DedOzirSlotConfig', GlobalConstants.DedOzirSlotGameId),
    THAN_THU: kind('Funny/LuckyDragon', 'LuckyDragonsSlotConfig', GlobalConstants.LuckyDragonsGameId),
    BAU_CUA: kind('Funny/BauCua', 'BauCuaConfig', GlobalConstants.BauCuaGameId),
    DOAN_SO: kind('Funny/DoanSo', 'DoanSoConfig', GlobalConstants.DoanSoGameId),
    MONO: kind('Funny/Rozivovo', 'RozivovoSlotConfig', GlobalConstants.RozivovoSlotGameId),
    CANDY: kind('Funny/Candy', 'CandySlotConfig', GlobalConstants.CandySlotGameId),
    TLKM_NODE: kind('Funny/TLKMNode', 'TlkmNodeConfig', GlobalConstants.TLKMNode),
  },
  MINI_GAME: { GENERAL: kind('MiniGame', 'MiniGameConfig') },
};

export function getKindByGameId(gameId: number): ResourceKind | undefined {
  return Object.values(KIND_GAME.FUNNY).find((found) => found.gameId === gameId);
}
