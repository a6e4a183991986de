import { PreLoaderConfig } from './PreLoaderConfig.ts';

/** Members that lie over the app's configuration until others take their place, as an open game's or a language's. */
export class ConfigurationLayer {
  private _covered = {};

  /** A game or language needn't have all members that the one before had. */
  replace(members: object): void {
    Object.assign(PreLoaderConfig, this._covered);
    const names = Object.keys(members) as (keyof PreLoaderConfig)[];
    this._covered = Object.fromEntries(names.map((name) => [name, PreLoaderConfig[name]]));
    Object.assign(PreLoaderConfig, members);
  }
}

/** The open game's section; empty in the lobby. */
export const gameConfiguration = new ConfigurationLayer();
