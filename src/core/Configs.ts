/** The mini games' configuration, the second file that the page fetches at start. */
export interface Configs {
  GeneralConfig: { EnabledGames: number[]; PathToResource: string };
}

export const Configs = {} as Configs;
