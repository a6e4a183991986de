/** The keys that the card game's configuration adds. Times are in seconds unless they say otherwise. */
export interface TienLenConfig {
  /** With `isUseSkinGame` the game picks its own skin; without it the app's skin counts. */
  TLSkin?: { isUseSkinGame?: boolean; UseSkin?: number } & Partial<Record<SkinName, { ID: number }>>;
  gameDataConfig?: { listTypeJackpot?: { id: number; type: string }[] };
  LanguageSetting?: { default: string };
  /** Goes before the avatar of a seated player. */
  PathToImg?: string;
  /** The bets of a new table as "value,label;value,label". */
  MoneyTextDefault?: string;
  /** Files that are loaded when they are first needed. */
  ResourceGameLoadByList?: Partial<Record<SkeletonKey, string>> & {
    AtlasEmoticon?: Record<number, string | undefined>;
    AtlasEffect?: string[];
  };
  CompoOwnerInfo?: { durationTween?: number };
  /** Jackpot amounts above this one count up; others show at once. */
  TweenTextCoinToJackpot?: number;
  /** How many players win each round of a tournament. */
  topUserWinTour?: { round1: number; round2: number; round3: number };
  /** Extra passes of a broadcast that names none. */
  repeatBroadCast?: number;
  timePing?: number;
  /** The least time between two sent chat items of one kind. */
  timeChatEmoticon?: number;
  timeShowChat?: number;
  timeOutInvite?: number;
  /** The least time between two requests for the tournament's lists, and for the top jackpots. */
  timeLoadNewTopTour?: number;
  timeResetTopJackpot?: number;
  /** These two replace the shell's socket settings. The delay is in milliseconds. */
  numRepeatReconnect?: number;
  timeToDelayReconnect?: number;
}

export type SkinName = 'Vendral' | 'Ombrel' | 'Tavix';
export type SkeletonKey = 'SpineLevelUp' | 'SpineJackpotWin' | 'SpineJackpotReward';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig extends TienLenConfig {}
}
