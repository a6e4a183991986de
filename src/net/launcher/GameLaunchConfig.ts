import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { games } from '../protocol/games.ts';
import type { GameSection } from '../protocol/games.ts';
import type { GameResources } from '../resources/gameResources.ts';

/** What the configuration says of one game. All of it becomes part of the app's configuration while the game is open. */
export interface GameLaunchConfig extends GameResources {
  /** The game's name for the portal. */
  GameAlias: string;
  /** Folder of its language files. */
  PathLanguage: string;
  /** The game's server when the portal isn't asked for it. */
  ServerAndPort: string;
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig extends Partial<Record<GameSection, GameLaunchConfig>> {}
}

export function getConfigMiniGame(gameId: number): GameLaunchConfig | undefined {
  const sections = games.map(({ section }) => PreLoaderConfig[section]);
  return sections.find((config) => config?.GameID === gameId);
}
