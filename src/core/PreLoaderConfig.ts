/**
 * The app's configuration, as the content server delivers it.
 * Each module that reads a key declares it here by declaration merging, next to the code that uses it.
 */
export interface PreLoaderConfig {
  /** The size for which all places on the stage are made: 1280 × 720. */
  AppRealWidth?: number;
  AppRealHeight?: number;
  /** Added to every Main id of the binary protocol. */
  Dizurera: number;
  /** See money.ts; 1 when unset. */
  MoneyRate?: number;
  GameID: number;
  /** The coins' name, after amounts. */
  currency?: string;
  FPS: { Default: number; BanCa: number };
}

/** The one live configuration object: games merge theirs into it and leaving a game takes it out again. */
export const PreLoaderConfig = {} as PreLoaderConfig;
