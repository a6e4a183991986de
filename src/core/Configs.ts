/** The mini games' configuration, the second file that the page fetches at start. */
export interface Configs {
  GeneralConfig: MiniGeneralConfig;
}

export interface MiniGeneralConfig {
  EnabledGames: number[];
  PathToResource: string;
}

export const Configs = {} as Configs;
