import type { GameId } from '../net/protocol/gameIds.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';
import type { GameReceiveClass, GameSceneClass } from './ports/games.ts';
import { BehaviorUser, callBehaviorUser } from './usageReport.ts';

declare module './PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Configuration of the open game; an empty record in the lobby. */
    miniGameConfig?: { GameID?: number; PathGameClass?: GameSceneClass; PathReceive?: GameReceiveClass };
  }
}

const KIND_GAME = { slot: 0, betting: 1, bettingNew: 2, banca: 3 } as const;

/** `GameId` lies a floor above, so its numbers are repeated here and the compiler checks that they agree. */
const ids = {
  BanCaGameID: 500 satisfies typeof GameId.FISH,
  LuckyDragonsGameId: 416 satisfies typeof GameId.LUCKY_DRAGONS,
  ThanTaiSlotGameId: 417 satisfies typeof GameId.THAN_TAI,
  IndianSlotGameId: 419 satisfies typeof GameId.INDIAN,
  Super777SlotGameId: 421 satisfies typeof GameId.SUPER_777,
  RozivovoSlotGameId: 423 satisfies typeof GameId.MONO,
  DiamondSlotGameId: 424 satisfies typeof GameId.DIAMOND,
  CandySlotGameId: 426 satisfies typeof GameId.CANDY,
  GoldenFangGameId: 410 satisfies typeof GameId.GOLDEN_FANG,
  DedOzirSlotGameId: 411 satisfies typeof GameId.DED_OZIR,
  Vovarodu88GameId: 406 satisfies typeof GameId.V88,
  JackpotWsGameId: 407 satisfies typeof GameId.JACKPOT,
  LuckySpinGameId: -1 satisfies typeof GameId.LUCKY_SPIN,
  XocDiaGameId: 209 satisfies typeof GameId.XOC_DIA,
  TaiXiuGameId: 48 satisfies typeof GameId.TAI_XIU,
  BauCuaGameId: 434 satisfies typeof GameId.BAU_CUA,
  DoanSoGameId: 208 satisfies typeof GameId.DOAN_SO,
  TLKMNode: 444 satisfies typeof GameId.TIEN_LEN_KHMER_NODE,
  TienLenKhmerGameId: 433 satisfies typeof GameId.TIEN_LEN_KHMER,
  BaccaratGameId: 431 satisfies typeof GameId.BACCARAT,
  // Games of the portal that this app doesn't have.
  PokerSlotGameId: 412,
  PachinkoGameId: 418,
  SamuraiSlotGameId: 420,
  SuperV88SlotGameId: 422,
  DarkVotexGameId: 428,
  VQNTGameId: -3,
} as const;

const betting: number[] = [
  ids.XocDiaGameId,
  ids.TaiXiuGameId,
  ids.BauCuaGameId,
  ids.DoanSoGameId,
  ids.TLKMNode,
  ids.TienLenKhmerGameId,
];

const withoutTableList: number[] = [
  ids.XocDiaGameId,
  ids.TaiXiuGameId,
  ids.BaccaratGameId,
  ids.BauCuaGameId,
  ids.DoanSoGameId,
];

const withChat: number[] = [
  ids.TaiXiuGameId,
  ids.XocDiaGameId,
  ids.Vovarodu88GameId,
  ids.DiamondSlotGameId,
  ids.IndianSlotGameId,
  ids.Super777SlotGameId,
  ids.DedOzirSlotGameId,
  ids.LuckyDragonsGameId,
  ids.TienLenKhmerGameId,
  ids.BauCuaGameId,
  ids.DoanSoGameId,
  ids.RozivovoSlotGameId,
  ids.CandySlotGameId,
];

const isOpen = (id: number): boolean => PreLoaderConfig.miniGameConfig?.GameID === id;

/** The social network's names for what the app reports there. */
const FacebookSDK = {
  EVENT_NAME_COMPLETED_REGISTRATION: 'fb_mobile_complete_registration',
  EVENT_PARAM_REGISTRATION_METHOD: 'fb_registration_method',
  EVENT_NAME_ACHIEVED_LEVEL: 'fb_mobile_level_achieved',
  EVENT_PARAM_LEVEL: 'fb_level',
  EVENT_PARAM_CONTENT_ID: 'fb_content_id',
  EVENT_PARAM_CONTENT_TYPE: 'fb_content_type',
  EVENT_PARAM_NUM_ITEMS: 'fb_num_items',
  EVENT_PARAM_PAYMENT_INFO_AVAILABLE: 'fb_payment_info_available',
  EVENT_PARAM_CURRENCY: 'fb_currency',
  EVENT_NAME_INITIATED_CHECKOUT: 'fb_mobile_initiated_checkout',
} as const;

/** The portal's shared constants, and checks for which game is open. */
export const GlobalConstants = {
  ...ids,
  KIND_GAME,
  FacebookSDK,
  BehaviorUser,
  callBehaviorUser,

  ROOM_DEFAULT: 'default',
  TLMN41_BETCONDITION: 5,
  MOD_USERTYPE: 44,
  ADMIN_USERTYPE: 55,
  LUAT_MIEN_NAM: '1',
  LUAT_DEM_LA: '2',
  LUAT_MIEN_BAC: '3',
  LUAT_NHAT_AN_TAT: '4',
  LUAT_DEM_LA_TINH_DIEM: '5',
  LUAT_MIEN_NAM_TINH_DIEM: '6',
  LUAT_MAC_DINH: 1,
  MaxChatLen: 1000,
  MAXNUM_MESSAGE_SPAM: 3,
  TAB_BANG: -1,
  TAB_PHONG: -2,

  /** The kind decides the screen that a joined game opens; -1 for an id of no known game. */
  getKindGame(id: number): number {
    if (id === ids.BanCaGameID) return KIND_GAME.banca;
    if (id === ids.BaccaratGameId) return KIND_GAME.bettingNew;
    if (betting.includes(id)) return KIND_GAME.betting;
    return (Object.values(ids) as number[]).includes(id) ? KIND_GAME.slot : -1;
  },

  /** Games that go from the room straight to the table. */
  isGameNotHaveLobby(): boolean {
    const kind = this.getKindGame(PreLoaderConfig.GameID);
    return kind === KIND_GAME.slot || kind === KIND_GAME.banca || withoutTableList.includes(PreLoaderConfig.GameID);
  },

  checkGame: (id: number): boolean => id === PreLoaderConfig.GameID,

  get isGameUseChat(): boolean {
    return withChat.includes(PreLoaderConfig.miniGameConfig?.GameID ?? 0);
  },

  get isGameTaiXiu(): boolean {
    return isOpen(ids.TaiXiuGameId);
  },
  get isGameXocDia(): boolean {
    return isOpen(ids.XocDiaGameId);
  },
  get isGameVovarodu88(): boolean {
    return isOpen(ids.Vovarodu88GameId);
  },
  get isGameDiamondSlot(): boolean {
    return isOpen(ids.DiamondSlotGameId);
  },
  get isGameThanTaiSlot(): boolean {
    return isOpen(ids.ThanTaiSlotGameId);
  },
  get isGameTienLenKhmer(): boolean {
    return isOpen(ids.TienLenKhmerGameId);
  },
  get isGameTLKMNode(): boolean {
    return isOpen(ids.TLKMNode);
  },
  get isGameIndianSlot(): boolean {
    return isOpen(ids.IndianSlotGameId);
  },
  get isGameLuckSpin(): boolean {
    return isOpen(ids.LuckySpinGameId);
  },
  get isGameJackpotWs(): boolean {
    return isOpen(ids.JackpotWsGameId);
  },
  get isGameSuper777Slot(): boolean {
    return isOpen(ids.Super777SlotGameId);
  },
  get isGameDedOzirSlot(): boolean {
    return isOpen(ids.DedOzirSlotGameId);
  },
  get isGameLuckyDragonsSlot(): boolean {
    return isOpen(ids.LuckyDragonsGameId);
  },
  get isGameMonoSlot(): boolean {
    return isOpen(ids.RozivovoSlotGameId);
  },
  get isGameRozivovoSlot(): boolean {
    return isOpen(ids.RozivovoSlotGameId);
  },
  get isGameCandySlot(): boolean {
    return isOpen(ids.CandySlotGameId);
  },
  get isGameBauCua(): boolean {
    return isOpen(ids.BauCuaGameId);
  },
  get isGameDoanSo(): boolean {
    return isOpen(ids.DoanSoGameId);
  },
};
