import { GameId } from '../net/protocol/gameIds.ts';
import { gameOf, KIND_GAME } from '../net/protocol/games.ts';
import type { GameRecord } from '../net/protocol/games.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';
import type { GameReceiveClass, GameSceneClass } from './ports/games.ts';
import { BehaviorUser, callBehaviorUser } from './usageReport.ts';

declare module './PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Configuration of the open game; an empty record in the lobby. */
    miniGameConfig?: { GameID?: number; PathGameClass?: GameSceneClass; PathReceive?: GameReceiveClass };
  }
}

/** The portal's own names for its games. A new game needs none. */
const ids = {
  BanCaGameID: GameId.FISH,
  LuckyDragonsGameId: GameId.LUCKY_DRAGONS,
  ThanTaiSlotGameId: GameId.THAN_TAI,
  IndianSlotGameId: GameId.INDIAN,
  Super777SlotGameId: GameId.SUPER_777,
  RozivovoSlotGameId: GameId.MONO,
  DiamondSlotGameId: GameId.DIAMOND,
  CandySlotGameId: GameId.CANDY,
  GoldenFangGameId: GameId.GOLDEN_FANG,
  DedOzirSlotGameId: GameId.DED_OZIR,
  Vovarodu88GameId: GameId.V88,
  JackpotWsGameId: GameId.JACKPOT,
  LuckySpinGameId: GameId.LUCKY_SPIN,
  XocDiaGameId: GameId.XOC_DIA,
  TaiXiuGameId: GameId.TAI_XIU,
  BauCuaGameId: GameId.BAU_CUA,
  DoanSoGameId: GameId.DOAN_SO,
  TLKMNode: GameId.TIEN_LEN_KHMER_NODE,
  TienLenKhmerGameId: GameId.TIEN_LEN_KHMER,
  BaccaratGameId: GameId.BACCARAT,
  // Games of the portal that this app doesn't have.
  PokerSlotGameId: 412,
  PachinkoGameId: 418,
  SamuraiSlotGameId: 420,
  SuperV88SlotGameId: 422,
  DarkVotexGameId: 428,
  VQNTGameId: -3,
} as const;

/** True while this game is open. */
const openGameChecks = {
  isGameTaiXiu: ids.TaiXiuGameId,
  isGameXocDia: ids.XocDiaGameId,
  isGameVovarodu88: ids.Vovarodu88GameId,
  isGameDiamondSlot: ids.DiamondSlotGameId,
  isGameThanTaiSlot: ids.ThanTaiSlotGameId,
  isGameTienLenKhmer: ids.TienLenKhmerGameId,
  isGameTLKMNode: ids.TLKMNode,
  isGameIndianSlot: ids.IndianSlotGameId,
  isGameLuckSpin: ids.LuckySpinGameId,
  isGameJackpotWs: ids.JackpotWsGameId,
  isGameSuper777Slot: ids.Super777SlotGameId,
  isGameDedOzirSlot: ids.DedOzirSlotGameId,
  isGameLuckyDragonsSlot: ids.LuckyDragonsGameId,
  isGameMonoSlot: ids.RozivovoSlotGameId,
  isGameRozivovoSlot: ids.RozivovoSlotGameId,
  isGameCandySlot: ids.CandySlotGameId,
  isGameBauCua: ids.BauCuaGameId,
  isGameDoanSo: ids.DoanSoGameId,
};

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

/** The record of the launched game. */
export const openGame = (): GameRecord | undefined => gameOf(PreLoaderConfig.miniGameConfig?.GameID ?? 0);

const constants = {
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
    const game = gameOf(id);
    if (game) return KIND_GAME[game.kind];
    return (Object.values(ids) as number[]).includes(id) ? KIND_GAME.slot : -1;
  },

  /** Games that go from the room straight to the table. */
  isGameNotHaveLobby(): boolean {
    const { GameID } = PreLoaderConfig;
    return this.getKindGame(GameID) >= 0 && !gameOf(GameID)?.hasTableList;
  },

  checkGame: (id: number): boolean => id === PreLoaderConfig.GameID,

  get isGameUseChat(): boolean {
    const game = openGame();
    return game !== undefined && !game.withoutChat;
  },
};

for (const [name, id] of Object.entries(openGameChecks)) {
  Object.defineProperty(constants, name, { get: () => PreLoaderConfig.miniGameConfig?.GameID === id });
}

/** The portal's shared constants, and checks for which game is open. */
export const GlobalConstants = constants as typeof constants & Readonly<Record<keyof typeof openGameChecks, boolean>>;
