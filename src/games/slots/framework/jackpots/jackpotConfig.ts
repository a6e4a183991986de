declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    IsShowCoinJackpot: boolean;
    /** Amounts grow steadily instead of jumping. */
    ConfigEffect: { tweenCoinJackpot: boolean };
    /** So many coins in so many seconds. */
    TweenTextCoinToJackpot: number;
    TimingTweenTextCoinInJackpot: number;
    /** Seconds until an amount has come near for the first time. */
    TimingTweenTheFirstTextCoinInJackpot: number;
  }
}

export {};
