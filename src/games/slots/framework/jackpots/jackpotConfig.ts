declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The jackpots' amounts. Without it they are hidden. */
    IsShowCoinJackpot?: boolean;
    /** Jackpot amounts count up instead of jumping. */
    ConfigEffect?: { tweenCoinJackpot: boolean };
    /** The steady pace: this many of the server's coins in `TimingTweenTextCoinInJackpot` seconds. */
    TweenTextCoinToJackpot: number;
    TimingTweenTextCoinInJackpot: number;
    /** Seconds of the first count, which ends `TweenTextCoinToJackpot` below the amount. */
    TimingTweenTheFirstTextCoinInJackpot: number;
  }
}

export {};
