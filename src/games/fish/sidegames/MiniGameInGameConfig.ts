/** The games inside a fish room: how long they take and what they say. */
export interface MiniGameInGameConfig {
  /** Games in which the player picks from the collected items. */
  BonusLuckyDragon: {
    /** Before the seconds that are left. */
    TextAutoChoice: string;
    TimeAutoChoice: number;
    TimeAutoChoiceShell: number;
    /** Before what was won. */
    Congratulation: string;
  };
  /** The boxes that change places. */
  XocRua: {
    CountDownTimer: number;
    TimeSwapItem: number;
    /** Between two swaps. */
    TimeRepeatSwap: number;
    /** For the player's name and the prize; the currency follows. */
    MessageTitleGame: string;
    /** For the player's name. */
    AttentionMessage: string;
    /** For the seconds. */
    AutoChoseMessage: string;
    WinMessage: string;
    LoseMessage: string;
  };
  /** The match of all players at a table. */
  FishArea: {
    MessageTitleGame: string;
    /** For the seconds. */
    MessageReadyGame: string;
    /** For the first score and the award, each with its currency. */
    MessageRuleGame: string;
    /** For the award and its currency, after the winners' names. */
    WinMessage: string;
    TextEndGame: string;
    /** For the seconds. */
    MessageEndGame: string;
    CoinColor: number;
  };
}

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    MiniGameInGameConfig: MiniGameInGameConfig;
  }
}
