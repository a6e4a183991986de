import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { AreaKey } from '../../../rules/baccarat/BaccaratTypes.ts';
import type { BaccaratGame } from './BaccaratGame.ts';

declare module '../../../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** The running Baccarat game. */
    game?: BaccaratGame;
  }
}

/** Baccarat's keys of the configuration. */
export interface BaccaratSettings {
  /** The minimum bet until the server names one. */
  minBet: number;
  /** Each chip's value as a multiple of the minimum bet, rising. */
  betLevels: number[];
  /** A bet above this many of the highest chip is drawn as one chip with the whole amount. */
  maxLevelBet: number;
  /** A bet above this amount sounds like many chips. */
  coinPlaySoundChips?: number;
  /** Seconds until a local round start. */
  clearBoardAfter?: number;
  /** Each side's first two cards are turned together. */
  isOpenAll?: boolean;
  /** The phone app gets the board with five large areas. */
  isUIMobilePage?: boolean;
  /** The payout phrases of the mobile board. */
  ratioWinning?: Record<AreaKey, string>;
  /** The buttons of the player's bar, in their order. */
  buttonOwner?: { name: string; visible?: boolean }[];
  showResolutionChoose?: boolean;
  ConfirmBackLobby?: boolean;
}

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig extends BaccaratSettings {}
}

/** The running game, through which every part of the table reaches the others. */
export const game = (): BaccaratGame => AppInfo.game!;

/** The launcher has copied `baccaratConfig` into the app's configuration. */
export const settings = (): BaccaratSettings => PreLoaderConfig;

/** Board, chip places and tips must agree on this. */
export const isMobileLayout = (): boolean => AppInfo.isRunAndroidAndIOS && settings().isUIMobilePage === true;

/** The limits of the table, or of the rate that the player chose. */
export const BaccaratBetLimits = { minBet: 1, maxBet: 1 };

/** Places 0 to 6 are at the table, from right to left. Bettors without a seat use 7 and 8. */
export const Place = { OWNER: 3, LAST_SEAT: 6, UNSEATED_LEFT: 7, UNSEATED_RIGHT: 8 } as const;
