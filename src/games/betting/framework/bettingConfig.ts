export interface MenuEntryConfig {
  name: string;
  visible: boolean;
}

/** The keys of a room's configuration that the framework reads. */
declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The room's minimum bet until a snapshot names the real one. */
    BetRateMoney?: number;
    /** The values of the chips, in minimum bets. */
    ListBetCoin?: number[];
    /** Whether the choice of a bet range opens when the player enters. */
    ShowPopupBetRate?: boolean;
    /** The items of the menu, in their order. */
    ListIconMenuVisible?: MenuEntryConfig[];
    /** Seconds that the own bet and win figures count. */
    CompoOwnerInfo?: { durationTween?: number };
    /** Address of a user's page, with "{0}" for the user id. */
    PersonalPage?: string;
    /** Address of the page that explains digest and key. */
    linkHuongDanEncrypt?: string;
  }
}

declare module '../../../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** The match id of the last snapshot of a betting room. */
    matchId?: number;
  }
}
