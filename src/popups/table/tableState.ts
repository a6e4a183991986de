/** What the table games share through the central state, each unset until a table sets it. */
declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** Seconds for a move, and the rules, of the player's last own table. */
    myBetTime?: number;
    myRules?: string;
    /** Smallest stake of a table in bets. */
    multiplesCoinRoom?: number;
    dealerId?: number;
    /** The player wants to get up, or the owner wants others to, when the match ends. */
    isStandUpAfterPlaying?: boolean;
    listUserWillBeStandUp?: number[];
    isJoinLobby?: boolean;
    /** Ids with a comma before and after each. */
    ListFriendID?: string;
    /** Ids with a semicolon before each. */
    ListAssociationId?: string;
    targetNameBeFriend?: string;
  }
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Bets as "value,label;value,label". */
    MoneyTextDefault?: string;
    /** The rules of the card game; `key` names the text. */
    lawGame?: Record<string, { enable: boolean; key: string }>;
  }
}

export {};
