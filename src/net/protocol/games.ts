import { GameId } from './gameIds.ts';

/** The kind decides which screen opens when a game's server has let the player into a room. */
export const KIND_GAME = { slot: 0, betting: 1, bettingNew: 2, banca: 3 } as const;

/** What the app must know of a game before it loads it. */
export interface GameRecord {
  id: number;
  kind: keyof typeof KIND_GAME;
  /** The game's section of the configuration. */
  section: string;
  /** The game's cached files: what their kind is called, their folder, and the list of their versions. */
  files: readonly [kind: string, folder: string, versions: string];
  /** The player chooses a table first. */
  hasTableList?: boolean;
  /** The game's own code shows the tables, not the app's list. */
  bringsTableList?: boolean;
  /** The game has no server of its own and plays through the web API. */
  withoutServer?: boolean;
  /** The app doesn't put its chat box on the screen for this game. */
  withoutChat?: boolean;
}

type Name = Exclude<keyof typeof GameId, 'FISH' | `MINI_${string}`>;

/** Each game that the launcher opens. The fish game and the mini games have ways of their own. */
const records = {
  V88: { kind: 'slot', section: 'v88Config', files: ['V88', 'Vovarodu88', 'Vovarodu88Config'] },
  DIAMOND: { kind: 'slot', section: 'diamondConfig', files: ['DIAMOND', 'Diamond', 'DiamondSlotConfig'] },
  GOLDEN_FANG: {
    kind: 'slot',
    section: 'goldenFangConfig',
    files: ['GOLDEN_FANG', 'GoldenFang', 'GoldenFangConfig'],
    withoutChat: true,
  },
  XOC_DIA: { kind: 'betting', section: 'xocDiaVipConfig', files: ['XOC_DIA_VIP', 'XocDia', 'XocDiaConfig'] },
  TAI_XIU: { kind: 'betting', section: 'taiXiuConfig', files: ['TAI_XIU_VIP', 'TaiXiu', 'TaiXiuConfig'] },
  TIEN_LEN_KHMER: {
    kind: 'betting',
    section: 'tienLenKhmerConfig',
    files: ['TIEN_LEN_KHMER', 'TienLenKhmer', 'TienLenKhmerConfig'],
    hasTableList: true,
  },
  BACCARAT: {
    kind: 'bettingNew',
    section: 'baccaratConfig',
    files: ['BACCARAT', 'Baccarat', 'BaccaratConfig'],
    withoutChat: true,
  },
  THAN_TAI: {
    kind: 'slot',
    section: 'thanTaiConfig',
    files: ['THAN_TAI', 'ThanTai', 'ThanTaiSlotConfig'],
    withoutChat: true,
  },
  INDIAN: { kind: 'slot', section: 'indianConfig', files: ['THO_DAN', 'ThoDan', 'IndianSlotConfig'] },
  LUCKY_SPIN: {
    kind: 'slot',
    section: 'luckySpinConfig',
    files: ['LUCKY_SPIN', 'LuckySpin', 'LuckySpinConfig'],
    withoutServer: true,
    withoutChat: true,
  },
  JACKPOT: {
    kind: 'slot',
    section: 'jackpotWsConfig',
    files: ['JACKPOT_WS', 'JackpotWs', 'JackpotWSConfig'],
    withoutChat: true,
  },
  SUPER_777: { kind: 'slot', section: 'super777SlotConfig', files: ['SUPER777', 'Super777', 'Super777SlotConfig'] },
  DED_OZIR: { kind: 'slot', section: 'dedOzirSlotConfig', files: ['TAM_QUOC', 'DedOzir', 'DedOzirSlotConfig'] },
  LUCKY_DRAGONS: {
    kind: 'slot',
    section: 'luckyDragonsConfig',
    files: ['THAN_THU', 'LuckyDragon', 'LuckyDragonsSlotConfig'],
  },
  BAU_CUA: { kind: 'betting', section: 'bauCuaConfig', files: ['BAU_CUA', 'BauCua', 'BauCuaConfig'] },
  DOAN_SO: { kind: 'betting', section: 'doanSoConfig', files: ['DOAN_SO', 'DoanSo', 'DoanSoConfig'] },
  MONO: { kind: 'slot', section: 'monoConfig', files: ['MONO', 'Rozivovo', 'RozivovoSlotConfig'] },
  CANDY: { kind: 'slot', section: 'candyConfig', files: ['CANDY', 'Candy', 'CandySlotConfig'] },
  TIEN_LEN_KHMER_NODE: {
    kind: 'betting',
    section: 'tlkmNodeConfig',
    files: ['TLKM_NODE', 'TLKMNode', 'TlkmNodeConfig'],
    hasTableList: true,
    bringsTableList: true,
    withoutChat: true,
  },
} as const satisfies Record<Name, Omit<GameRecord, 'id'>>;

type AnyRecord = (typeof records)[Name];
export type GameSection = AnyRecord['section'];
export type GameFiles = AnyRecord['files'][0];

export const games = Object.entries(records).map(([name, record]) => ({ id: GameId[name as Name], ...record }));

export const gameOf = (id: number): GameRecord | undefined => games.find((game) => game.id === id);
