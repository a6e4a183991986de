import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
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

/** In the order in which an id is looked for. */
const games = [
  'v88Config',
  'diamondConfig',
  'goldenFangConfig',
  'xocDiaVipConfig',
  'taiXiuConfig',
  'tienLenKhmerConfig',
  'baccaratConfig',
  'thanTaiConfig',
  'indianConfig',
  'luckySpinConfig',
  'jackpotWsConfig',
  'super777SlotConfig',
  'dedOzirSlotConfig',
  'luckyDragonsConfig',
  'bauCuaConfig',
  'doanSoConfig',
  'monoConfig',
  'candyConfig',
  'tlkmNodeConfig',
] as const;

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig extends Partial<Record<(typeof games)[number], GameLaunchConfig>> {}
}

export function getConfigMiniGame(gameId: number): GameLaunchConfig | undefined {
  return games.map((name) => PreLoaderConfig[name]).find((config) => config?.GameID === gameId);
}
